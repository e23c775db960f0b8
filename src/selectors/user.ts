import type {RootState} from '#/reducers/root/types';

export const userSelector = (state: RootState) => state.user;
export const authTokenSelector = (state: RootState) => state.user.authToken;
export const canChangeAddressSelector = (state: RootState) => state.user.canChangeAddress ?? false;
export const creditLineUpgradeSelector = (state: RootState) => state.user.creditLineUpgrade;
export const emailSelector = (state: RootState) => state.user.email;
export const firstNameSelector = (state: RootState) => state.user.firstName;
export const hasDeclaredBankruptcySelector = (state: RootState) => state.user.hasDeclaredBankruptcy;
/** A member is signed in: the session token was accepted, and no sign-out has followed. */
export const hasSessionSelector = (state: RootState) => state.user.isAuthTokenValid;
export const isUserOnboardedSelector = (state: RootState) => state.user.isOnboarded;
export const onboardingProgressSelector = (state: RootState) => state.user.onboardingProgress;
export const onboardingStepSelector = (state: RootState) => state.user.onboardingStep;
export const phoneSelector = (state: RootState) => state.user.phone;
export const referralLinkSelector = (state: RootState) => state.user.referralLink;
export const requiresIdentityCheckSelector = (state: RootState) => state.user.requiresIdentityCheck;
export const userConfirmTokenSelector = (state: RootState) => state.user.confirmToken;
export const userDateCreatedSelector = (state: RootState) => state.user.dateCreated;

/** Null until the profile has brought a name. A last name alone keeps the space before it. */
export function userFullNameSelector({user: {firstName, lastName}}: RootState): string | null {
  if (firstName == null && lastName == null) return null;
  return `${firstName ?? ''}${lastName ? ` ${lastName}` : ''}`;
}
