/*
 * Shows introductory steps built around the score threshold, and records their completion when
 * they are finished. The record that is written and the selector that asks whether it is due share
 * one name and type, so the two must change together.
 */
import {createProductInteraction} from '#/actions/requests';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {isImpersonatingSelector} from '#/selectors/meta';
import {isInteractionDueSelector} from '#/selectors/productInteractions';
import {vantageScoreSelector} from '#/selectors/zent';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {FeatureOnboarding} from './FeatureOnboarding';
import {getZentFeatureOnboardingSteps} from './onboardingSteps';

/** Introduces the programme on the first visit, once it is known how far the member's score may fall. */
export function ZentFeatureOnboarding({trackingLocation}: {trackingLocation: string}) {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(isDueSelector);
  const isImpersonating = useAppSelector(isImpersonatingSelector);
  // A missing score and a threshold of 0 are treated alike: no steps are built and nothing is
  // visible.
  const threshold = useAppSelector(vantageScoreSelector)?.threshold;
  return (
    <FeatureOnboarding
      onFinish={() => dispatch(createProductInteraction(completion))}
      steps={threshold ? getZentFeatureOnboardingSteps(threshold) : []}
      tracking={{feature: 'feature-onboarding', location: trackingLocation}}
      visible={isDue && !isImpersonating && Boolean(threshold)}
    />
  );
}

const completion = {
  lastInteractionType: productInteractionTypes.COMPLETED,
  name: productInteractionNames.ZENT_FEATURE_ONBOARDING_COMPLETED,
};

/**
 * Built once at module load, after the completion record that it reads; the component uses it only
 * when rendering.
 */
const isDueSelector = isInteractionDueSelector(completion.name, completion.lastInteractionType);
