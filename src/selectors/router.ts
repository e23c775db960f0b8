import {routerPaths} from '#/constants/routerPaths';
import type {RootState} from '#/reducers/root/types';

export const routerLocationSelector = (state: RootState) => state.router.location;

/** Whether one of the pages shows that need a session, notices and the wizard aside. */
export const isInAppSelector = (state: RootState) =>
  routerLocationSelector(state).startsWith(routerPaths.overview);

export const locationModifierDataSelector = (state: RootState) => state.router.locationModifierData;

export const searchParamsSelector = (state: RootState) => state.router.searchParams;

/** The page that was asked for before the sign-in. */
export const referrerLocationSelector = (state: RootState) =>
  state.router.referrerLocation ?? routerPaths.overview;

/** Only the signed-in pages and the onboarding wizard are worth returning to after a sign-in. */
export const isReferrerADeepLinkSelector = (state: RootState) => {
  const referrer = referrerLocationSelector(state);
  return referrer.startsWith(routerPaths.overview) || referrer.startsWith(routerPaths.onboarding);
};
