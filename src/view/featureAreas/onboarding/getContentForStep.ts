import {actionTypes} from '#/actions/actionTypes';
import {activateModal} from '#/actions/creators';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {ModalName} from '#/constants/modalNames';
import {OnboardingSteps} from '#/constants/onboardingSteps';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import type {CreditLineUpgrade} from '#/reducers/root/user';
import {setAggregatorState} from '#/services/linkWidget/storage';
import type {useAppDispatch} from '#/view/hooks/store';

/** What differs from step to step around its content. */
interface OnboardingStepContent {
  /** Centres the content between the bands. */
  centerContent: boolean;
  /** The button at the foot. */
  cta: string;
  onPress?: () => void;
  /** The button changes more than the step. */
  sends?: boolean;
  trackingLocation: string;
  trackingTrigger?: string;
}

/** What steps can do, and what they depend on. */
interface StepContext {
  dispatch: ReturnType<typeof useAppDispatch>;
  hasLinkedAccount: boolean;
  linkBank: () => void;
  /** Asks for the next step. */
  leaveStep: () => void;
  openAutoPayModal: () => void;
  startEvaluation: () => void;
  upgradeStatus?: CreditLineUpgradeStatus;
}

const texts = copy.onboarding;

/** A bank's own sign-in leads away from the page, and then back to the wizard. */
const returnHere = () => setAggregatorState({route: routerPaths.onboarding});

export function getContentForStep(step: OnboardingSteps, context: StepContext): OnboardingStepContent {
  const {dispatch, leaveStep, openAutoPayModal} = context;
  switch (step) {
    case OnboardingSteps.LINK_ACCOUNTS:
      return {
        centerContent: true,
        cta: texts.linkAccounts.cta,
        onPress: () => {
          returnHere();
          dispatch(activateModal({data: {isOnboarding: true}, modalName: ModalName.addBankAccount}));
        },
        trackingLocation: 'onboarding-add-bank',
      };
    case OnboardingSteps.AUTOPAY:
      return {
        centerContent: true,
        cta: texts.autopay.cta,
        onPress: () => {
          returnHere();
          openAutoPayModal();
        },
        trackingLocation: 'onboarding-autopay',
      };
    case OnboardingSteps.PUSH_ALERTS:
      return {
        centerContent: true,
        cta: texts.pushAlerts.cta,
        onPress: () => {
          dispatch({type: actionTypes.USER_OPTED_IN_TO_PUSH});
          leaveStep();
        },
        sends: true,
        trackingLocation: 'onboarding-push-notifications',
      };
    case OnboardingSteps.ACTIVATE_CARD:
      return {
        centerContent: false,
        cta: texts.activateCard.cta,
        onPress: leaveStep,
        trackingLocation: 'onboarding-activate-card',
        trackingTrigger: 'no-card',
      };
    case OnboardingSteps.ADD_TO_MOBILE_WALLET:
      return {
        centerContent: true,
        cta: texts.mobileWallet.cta,
        onPress: leaveStep,
        trackingLocation: 'onboarding-add-to-mobile-wallet',
        trackingTrigger: 'add-to-mobile-wallet',
      };
    case OnboardingSteps.CREDIT_DETAILS:
      return {
        centerContent: false,
        cta: texts.creditDetails.cta,
        onPress: leaveStep,
        trackingLocation: 'onboarding-credit-details',
      };
    case OnboardingSteps.LINE_UPGRADE_OFFER:
      return {centerContent: false, ...getContentForCreditLineIncrease(context)};
    default:
      return {
        centerContent: true,
        cta: texts.welcome.cta,
        onPress: leaveStep,
        trackingLocation: 'onboarding-welcome',
      };
  }
}

/** The offer of a higher limit goes on by itself: a bank is linked, then the limit is worked out, then it shows. */
function getContentForCreditLineIncrease({
  hasLinkedAccount,
  leaveStep,
  linkBank,
  startEvaluation,
  upgradeStatus,
}: StepContext): Omit<OnboardingStepContent, 'centerContent'> {
  const {ctaLanding, ctaLinked, ctaReveal} = texts.creditLineUpgrade;
  switch (upgradeStatus) {
    case CreditLineUpgradeStatus.EVALUATION_IN_PROGRESS:
      return {cta: copy.loading, trackingLocation: 'line_upgrade_linked_accounts_view'};
    case CreditLineUpgradeStatus.COMPLETE:
      return {cta: ctaReveal, onPress: leaveStep, trackingLocation: 'line_upgrade_success_view'};
    case CreditLineUpgradeStatus.TECHNICAL_ISSUES:
      return {cta: ctaReveal, onPress: leaveStep, trackingLocation: 'line_upgrade_pending_view'};
    default:
      return hasLinkedAccount
        ? {
            cta: ctaLinked,
            onPress: startEvaluation,
            sends: true,
            trackingLocation: 'line_upgrade_linked_accounts_view',
          }
        : {
            cta: ctaLanding,
            onPress: linkBank,
            trackingLocation: 'line_upgrade_teaser_view',
          };
  }
}

/** Which offer the member took, for the reports. */
export const getExtraClickTrackingData = (step: OnboardingSteps, upgrade: CreditLineUpgrade | null) =>
  step === OnboardingSteps.LINE_UPGRADE_OFFER
    ? {
        currentLine: upgrade?.originalLimit,
        offeredLineMax: upgrade?.offeredLimitMax,
        offeredLineMin: upgrade?.offeredLimitMin,
        scope: 'onboarding',
      }
    : {};
