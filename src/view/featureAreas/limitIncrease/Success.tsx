import {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {copy} from '#/copy/copy';
import type {CreditLineUpgrade} from '#/reducers/root/user';
import {formatDollarsDisplay} from '#/services/format';
import {FeedbackWidget} from '#/view/components/widgets/FeedbackWidget';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {Outcome} from './Outcome';
import {offerTracking} from './offerTracking';

const texts = copy.limitIncrease.success;

export const Success = ({upgrade}: {upgrade: CreditLineUpgrade}) => (
  <>
    <Outcome
      amount={newLimitOf(upgrade)}
      notes={[texts.originally(formatDollarsDisplay(upgrade.originalLimit)), texts.email]}
      picture={IMAGE_SOURCES.creditLimitIncrease}
      title={texts.excited}
      tracking={offerTracking(upgrade, TRACKING_LOCATION)}
    />
    <FeedbackWidget
      source={AppFeedbackSource.CREDIT_LIMIT_INCREASE}
      subtitle={texts.feedback.howDoYouFeel}
      title={copy.limitIncrease.feedbackModalTitle}
      trackingLocation={TRACKING_LOCATION}
    />
  </>
);

const newLimitOf = ({upgradedLimit}: CreditLineUpgrade) =>
  Number.isFinite(upgradedLimit) ? `${formatDollarsDisplay(upgradedLimit)}!` : texts.unknownLimit;

const TRACKING_LOCATION = 'line_upgrade_success_view';
