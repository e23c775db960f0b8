import {type ComponentType, useEffect} from 'react';
import {setRoute} from '#/actions/creators';
import {OnboardingSteps} from '#/constants/onboardingSteps';
import {routerPaths} from '#/constants/routerPaths';
import type {RootState} from '#/reducers/root/types';
import {isOperationFinishedSelector, isOperationInFlightSelectorV2} from '#/selectors/operations';
import {isUserOnboardedSelector, onboardingStepSelector} from '#/selectors/user';
import {FullSizeCenteredView} from '#/view/components/layout/FullSizeCenteredView';
import {LoadingSpinner} from '#/view/components/loading/LoadingSpinner';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {OnboardingStepLayout} from './OnboardingStepLayout';
import {ActivateCardStep} from './steps/ActivateCardStep';
import {AutoPayStep} from './steps/AutoPayStep';
import {CreditDetailsStep} from './steps/CreditDetailsStep';
import {LineUpgradeOfferStep} from './steps/LineUpgradeOfferStep';
import {LinkAccountsStep} from './steps/LinkAccountsStep';
import {MobileWalletStep} from './steps/MobileWalletStep';
import {PushAlertsStep} from './steps/PushAlertsStep';
import {WelcomeStep} from './steps/WelcomeStep';

const steps: Record<OnboardingSteps, ComponentType> = {
  [OnboardingSteps.ACTIVATE_CARD]: ActivateCardStep,
  [OnboardingSteps.ADD_TO_MOBILE_WALLET]: MobileWalletStep,
  [OnboardingSteps.AUTOPAY]: AutoPayStep,
  [OnboardingSteps.CREDIT_DETAILS]: CreditDetailsStep,
  [OnboardingSteps.LINE_UPGRADE_OFFER]: LineUpgradeOfferStep,
  [OnboardingSteps.LINK_ACCOUNTS]: LinkAccountsStep,
  [OnboardingSteps.PUSH_ALERTS]: PushAlertsStep,
  [OnboardingSteps.WELCOME]: WelcomeStep,
};

/** Leads a new member through the set-up of the account, by the steps that the back-end names. */
export function OnboardingFlow() {
  const step = useAppSelector(onboardingStepSelector);
  const isLoading = useAppSelector(isLoadingSelector);
  const isOver = useAppSelector(isOverSelector);
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The browser's back key leads here again.
    if (isOver) dispatch(setRoute(routerPaths.overview));
  }, [dispatch, isOver]);
  // After a reload the account comes first, and then the step.
  if (!step) return <FirstStepLoader />;
  // The back-end may know steps that this version does not: such a member is welcomed, and can go on.
  const Step = steps[step] ?? WelcomeStep;
  return (
    <OnboardingStepLayout loading={isLoading} stepToRender={step}>
      <Step />
    </OnboardingStepLayout>
  );
}

const isLoadingSelector = isOperationInFlightSelectorV2('getOnboardingStep');

const isOverSelector = (state: RootState) =>
  !onboardingStepSelector(state) &&
  (isUserOnboardedSelector(state) || isOperationFinishedSelector(state, 'getOnboardingStep'));

const FirstStepLoader = () => (
  <FullSizeCenteredView>
    <LoadingSpinner size="large" />
  </FullSizeCenteredView>
);
