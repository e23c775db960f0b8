import {retry} from 'es-toolkit/function';
import {type ComponentType, lazy} from 'react';

/**
 * A component whose code is fetched when it first shows. Tries again for a while: a tunnel or a lift must not
 * cost the member the page until the next reload.
 */
export const onDemand = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({default: await retry(load, {delay: 1000, retries: 5})}));
