import {runtimeFlags} from '../runtimeFlags';
import {history} from '.';

/**
 * The address under which the browser shows a path. The parameters of a developer's page, such as the persona, travel
 * along; those of a live page end with it.
 */
export function addressOf(path: string): string {
  const {search} = history.location;
  return runtimeFlags.PROD || path.endsWith(search) ? path : path + search;
}
