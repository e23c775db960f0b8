import type {RootState} from '#/reducers/root/types';

const authSelector = (state: RootState) => state.meta.auth;

export const biometricsSelector = (state: RootState) => authSelector(state).biometrics;

export const biometricsAreUnrolledOrDisabledSelector = (state: RootState) => {
  const {enabled, enrolled} = biometricsSelector(state);
  return !(enabled && enrolled);
};

export const hasLoggedOutSelector = (state: RootState) => authSelector(state).hasLoggedOut;

export const hasMoreLoginAttemptsSelector = (state: RootState) => authSelector(state).hasMoreLoginAttempts;

/** A staff member is signed in as the member. */
export const isImpersonatingSelector = (state: RootState) => authSelector(state).impersonatorName !== null;

export const loggedOutFromEmailUpdateSelector = (state: RootState) =>
  authSelector(state).loggedOutFromEmailUpdate;

export const loggedOutFromExpiredTokenSelector = (state: RootState) =>
  authSelector(state).loggedOutFromExpiredToken;

export const loggedOutFromIdleSelector = (state: RootState) => authSelector(state).loggedOutFromIdle;

/** The last sign-out was the member's own wish, rather than the end of the session's time. */
export const hasChosenToLogOutSelector = (state: RootState) =>
  hasLoggedOutSelector(state) &&
  !loggedOutFromEmailUpdateSelector(state) &&
  !loggedOutFromExpiredTokenSelector(state) &&
  !loggedOutFromIdleSelector(state);

export const loginErrorSelector = (state: RootState) => authSelector(state).loginError;

export const rememberedEmailSelector = (state: RootState) => authSelector(state).rememberedEmail;

export const suppressVerificationModalSelector = (state: RootState) =>
  authSelector(state).suppressVerificationModal;

export const metaAutoPayStatusIsMessageExpandedSelector = (state: RootState) =>
  state.meta.autoPayStatus.isMessageExpanded;

export const fullPageAnimationTypeSelector = (state: RootState) =>
  state.meta.fullPageAnimations.animationType;

export const notificationToastDataSelector = (state: RootState) => state.meta.notifications.data;

/** A message for all members, such as a disturbance of the service. */
export const serviceStatusSelector = (state: RootState) => state.meta.notifications.serviceStatus;
