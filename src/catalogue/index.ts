import {settings} from '#/services/settings';
import {onDemand} from '#/view/components/onDemand';

/** Stands in for the application while the build's switch is on. Live applications have no trace of it. */
export const ComponentCatalogue =
  process.env.EXPO_PUBLIC_APP_ENV !== 'production' && settings.COMPONENT_CATALOGUE
    ? onDemand(async () => (await import('./ComponentCatalogue')).ComponentCatalogue)
    : null;
