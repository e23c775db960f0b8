import type {ComponentType} from 'react';
import type {MatchingRoute} from '#/constants/findMatchingRoute';
import {Authed} from '#/view/Authed';
import {onDemand} from '#/view/components/loading/onDemand';
import type {FirstRoute} from './firstScreens';
import {NotFound} from './NotFound';

/** The screen of each route but those of `firstScreens`. */
const screens: Record<Exclude<MatchingRoute, FirstRoute>, ComponentType> = {
  biometrics: onDemand(
    async () => (await import('#/view/featureAreas/auth/biometrics/Biometrics')).Biometrics,
  ),
  confirmPasswordReset: onDemand(
    async () => (await import('#/view/featureAreas/auth/recovery/ConfirmPasswordReset')).ConfirmPasswordReset,
  ),
  confirmSent: onDemand(
    async () =>
      (await import('#/view/featureAreas/auth/recovery/ConfirmVerificationSent')).ConfirmVerificationSent,
  ),
  forcedUpdate: onDemand(
    async () => (await import('#/view/featureAreas/appUpdate/ForcedUpdateScreen')).ForcedUpdateScreen,
  ),
  memberRepricing: onDemand(
    async () =>
      (await import('#/view/featureAreas/accountNotices/repricing/MemberRepricingFlow')).MemberRepricingFlow,
  ),
  mfa: onDemand(async () => (await import('#/view/featureAreas/auth/mfa/MFAFlow')).MFAFlow),
  onboarding: onDemand(
    async () => (await import('#/view/featureAreas/onboarding/OnboardingFlow')).OnboardingFlow,
  ),
  overview: Authed,
  recoverAccount: onDemand(
    async () => (await import('#/view/featureAreas/auth/recovery/EnterIdentifier')).AccountRecoveryScreen,
  ),
  scheduledPayments: Authed,
  setPassword: onDemand(
    async () => (await import('#/view/featureAreas/auth/newPassword/NewPasswordStep')).NewPasswordStep,
  ),
  settlementOffers: onDemand(
    async () =>
      (await import('#/view/featureAreas/accountNotices/settlementOffer/SettlementOffer')).SettlementOffer,
  ),
  setup: onDemand(
    async () => (await import('#/view/featureAreas/auth/recovery/EnterIdentifier')).AccountSetupScreen,
  ),
  splash: onDemand(async () => (await import('#/view/featureAreas/auth/splash/Splash')).Splash),
  zent: Authed,
};

interface LaterScreenProps {
  location: string;
  route: MatchingRoute | null;
}

/** Shows any screen that the application does not start with. */
export function LaterScreen({location, route}: LaterScreenProps) {
  const Screen = route && route in screens && screens[route as keyof typeof screens];
  return Screen ? <Screen /> : <NotFound unknownLocation={location} />;
}
