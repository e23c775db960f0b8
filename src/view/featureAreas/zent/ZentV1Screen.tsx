/*
 * Lays out the onboarding, the member's progress and a feedback widget one below the other. The
 * middle part picks one of three states from the store: an offer, a pending card, or the set of
 * cards that show streak and score. The fetch statuses go along with the data to those cards,
 * which receive them even while the data is missing.
 */
import {View} from 'react-native';
import {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {TRACKING_LOCATION} from '#/constants/zent';
import {copy} from '#/copy/copy';
import {
  vantageScoreSelector,
  zentLineIncreaseOfferSelector,
  zentPaymentStreakSelector,
} from '#/selectors/zent';
import {FeedbackWidget} from '#/view/components/widgets/FeedbackWidget';
import {useAppSelector} from '#/view/hooks/store';
import {useCardProgram} from '#/view/hooks/useCardProgram';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {CreditIncreaseCard} from './CreditIncreaseCard';
import {CreditLimitIncreasePendingCard} from './CreditLimitIncreasePendingCard';
import {LineIncreaseOfferCard} from './offer/LineIncreaseOfferCard';
import {VantageScoreCardContainer} from './score/VantageScoreCardContainer';
import {PaymentStreakCard} from './streak/PaymentStreakCard';
import {Tovra2UpgradeCard} from './Tovra2UpgradeCard';
import {ZentFeatureOnboarding} from './ZentFeatureOnboarding';

const {subtitle, title} = copy.zent.feedback;

/** The first version of the programme: an offer, the way to one, or the time between. */
export const ZentV1Screen = () => (
  <View testID="zentIndexScreen">
    <ZentFeatureOnboarding trackingLocation={TRACKING_LOCATION} />
    <Progress />
    <FeedbackWidget
      source={AppFeedbackSource.ZENT}
      subtitle={subtitle}
      title={title}
      trackingLocation="feedback-widget-zent"
    />
  </View>
);

function Progress() {
  // These hooks all run before the first return, because React needs the same hooks in the same
  // order on every render, whichever card is chosen.
  const offer = useAppSelector(zentLineIncreaseOfferSelector);
  const streak = useAppSelector(zentPaymentStreakSelector);
  const vantageScore = useAppSelector(vantageScoreSelector);
  const streakStatus = useFetchStatus('getZentPaymentStreak');
  const scoreStatus = useFetchStatus('getVantageScore');
  const isAutoAccepting = useFeatureFlag('ZENT_AUTO_ACCEPT');
  const isUpgradeHidden = useFeatureFlag('HIDE_ZENT_TOVRA2_UPGRADE_CARD');
  const {isCardProgramT1, isCardProgramT1Ardo} = useCardProgram();

  // Checked first, so an offer wins even when streak and score are both valid.
  if (offer) return <LineIncreaseOfferCard lineIncreaseOffer={offer} trackingLocation={TRACKING_LOCATION} />;
  // Both parts must be valid: a valid streak with a missing score falls through to the progress
  // cards. With automatic acceptance on, this card is skipped even when both are valid.
  if (!isAutoAccepting && streak?.isValid && vantageScore?.isValid) return <CreditLimitIncreasePendingCard />;
  return (
    <>
      <CreditIncreaseCard />
      <PaymentStreakCard status={streakStatus} streak={streak} trackingLocation={TRACKING_LOCATION} />
      <VantageScoreCardContainer
        status={scoreStatus}
        trackingLocation={TRACKING_LOCATION}
        vantageScore={vantageScore}
      />
      {(isCardProgramT1 || isCardProgramT1Ardo) && !isUpgradeHidden && <Tovra2UpgradeCard />}
    </>
  );
}
