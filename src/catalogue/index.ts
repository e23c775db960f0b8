import {typedSearchParams} from '#/mocks/chosenPersona';
import {firstScreen} from '#/services/firstScreen';
import {settings} from '#/services/settings';
import {onDemand} from '#/view/components/loading/onDemand';

/**
 * Stands in for the application, in a build made for it and in any test build whose address has `?catalogue`; else
 * there is none. Builds for members have no trace of it.
 */
export const ComponentCatalogue =
  process.env.EXPO_PUBLIC_APP_ENV !== 'production' &&
  (settings.COMPONENT_CATALOGUE || typedSearchParams.catalogue !== undefined)
    ? onDemand(async () => {
        await firstScreen;
        return (await import('./ComponentCatalogue')).ComponentCatalogue;
      })
    : null;
