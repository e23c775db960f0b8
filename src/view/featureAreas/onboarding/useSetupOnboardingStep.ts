import {getOnboardingStepAction, startCreditLineUpgradeEvaluation} from '#/actions/requests';
import {OnboardingSteps} from '#/constants/onboardingSteps';
import {isAggregatorBusySelector} from '#/selectors/institutions';
import {linkedAccountsSelector} from '#/selectors/linkedAccounts';
import {operationErrorSelector} from '#/selectors/operations';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {trackedPress} from '#/view/components/atoms/trackedPress';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useAggregatorWidget} from '#/view/hooks/useAggregatorWidget';
import {useAutoPayModal} from '#/view/hooks/useAutoPayModal';
import {useRequest} from '#/view/hooks/useRequest';
import {getContentForStep, getExtraClickTrackingData} from './getContentForStep';

/** What the frame shows around a step, and what its controls do. */
export function useSetupOnboardingStep({step}: {step: OnboardingSteps}) {
  const dispatch = useAppDispatch();
  const upgrade = useAppSelector(creditLineUpgradeSelector);
  const hasLinkedAccount = useAppSelector(linkedAccountsSelector).length > 0;
  const hasStepFailed = useAppSelector(operationErrorSelector('getOnboardingStep')) !== null;
  const isBankBusy = useAppSelector(isAggregatorBusySelector);
  const {handleOpenAggregatorWidget} = useAggregatorWidget();
  const {openAutoPayModal} = useAutoPayModal({
    entryPoint: 'onboarding-cta',
    isAutoPayEnabled: false,
    skipIntro: true,
  });
  const evaluation = useRequest();

  const leaveStep = () => dispatch(getOnboardingStepAction({currentStep: step}));
  const {
    trackingLocation,
    trackingTrigger = 'cta',
    ...content
  } = getContentForStep(step, {
    dispatch,
    handleOpenAggregatorWidget,
    hasLinkedAccount,
    leaveStep,
    openAutoPayModal,
    startEvaluation: () => evaluation.send(startCreditLineUpgradeEvaluation()),
    upgradeStatus: upgrade?.status,
  });
  return {
    ...content,
    hasFailed: hasStepFailed || (step === OnboardingSteps.LINE_UPGRADE_OFFER && evaluation.hasFailed),
    isBankBusy,
    onSkipPress: trackedPress({location: trackingLocation, trigger: 'skip'}, leaveStep),
    tracking: {
      location: trackingLocation,
      trigger: trackingTrigger,
      ...getExtraClickTrackingData(step, upgrade),
    },
    trackingLocation,
  };
}
