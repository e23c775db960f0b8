import {getOnboardingStepAction} from '#/actions/requests';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {OnboardingSteps} from '#/constants/onboardingSteps';
import {isAggregatorBusySelector} from '#/selectors/institutions';
import {isLoadingAccountsSelector, linkedAccountsSelector} from '#/selectors/linkedAccounts';
import {operationErrorSelector} from '#/selectors/operations';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {trackedPress} from '#/view/components/press/trackedPress';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useAutoPayModal} from '#/view/hooks/useAutoPayModal';
import {useBankLinking} from '#/view/hooks/useBankLinking';
import {useLimitDecision} from '#/view/hooks/useLimitDecision';
import {getContentForStep, getExtraClickTrackingData} from './getContentForStep';

/** What the frame shows around a step, and what its controls do. */
export function useSetupOnboardingStep({step}: {step: OnboardingSteps}) {
  const dispatch = useAppDispatch();
  const upgrade = useAppSelector(creditLineUpgradeSelector);
  const hasLinkedAccount = useAppSelector(linkedAccountsSelector).length > 0;
  const hasStepFailed = useAppSelector(operationErrorSelector('getOnboardingStep')) !== null;
  const isLoadingAccounts = useAppSelector(isLoadingAccountsSelector);
  const isLinkUnknown = step === OnboardingSteps.LINE_UPGRADE_OFFER && isLoadingAccounts && !hasLinkedAccount;
  const isBankBusy = useAppSelector(isAggregatorBusySelector) || isLinkUnknown;
  const linkBank = useBankLinking();
  const {openAutoPayModal} = useAutoPayModal({
    entryPoint: 'onboarding-cta',
    isAutoPayEnabled: false,
    skipIntro: true,
  });
  const decision = useLimitDecision();

  const leaveStep = () => dispatch(getOnboardingStepAction({currentStep: step}));
  const {
    trackingLocation,
    trackingTrigger = 'cta',
    ...content
  } = getContentForStep(step, {
    dispatch,
    hasLinkedAccount,
    leaveStep,
    linkBank,
    openAutoPayModal,
    startEvaluation: decision.start,
    upgradeStatus: decision.isUnderWay ? CreditLineUpgradeStatus.EVALUATION_IN_PROGRESS : upgrade?.status,
  });
  return {
    ...content,
    hasFailed: hasStepFailed || (step === OnboardingSteps.LINE_UPGRADE_OFFER && decision.hasFailed),
    isBankBusy,
    onSkipPress: trackedPress({location: trackingLocation, trigger: 'skip'}, leaveStep),
    tracking: {
      location: trackingLocation,
      trigger: trackingTrigger,
      ...getExtraClickTrackingData(step, upgrade),
    },
  };
}
