import {typedSearchParams} from '#/mocks/mockSwitch';
import {settings} from '#/services/settings';

/** Shelf, or shelf and component, that the page's address asks for: "?catalogue=Atoms/Tag". */
export const askedTitle = typedSearchParams.catalogue;

/**
 * Whether this run shows the catalogue in place of the application. Any test build does so for an address with
 * `?catalogue`; builds for members never have one.
 */
export const isCatalogueOpen = () =>
  process.env.EXPO_PUBLIC_APP_ENV !== 'production' &&
  (settings.COMPONENT_CATALOGUE || askedTitle !== undefined);
