/*
 * Shows the two conditions for a higher credit limit inside the shared challenge frame. Streak and
 * score come from the store together with the status of their requests, and go to the same cards
 * as in the first version of the programme, here in their second look. No buttons are passed, so
 * the sheet only informs.
 */
import {FULL_STREAK_LENGTH} from '#/constants/zent';
import {copy} from '#/copy/copy';
import {vantageScoreSelector, zentPaymentStreakSelector} from '#/selectors/zent';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {VantageScoreCardContainer} from '../score/VantageScoreCardContainer';
import {MonthStreak} from '../streak/MonthStreak';
import type {MonthStreakDisplayItem} from '../streak/monthStreak';
import {PaymentStreakCard} from '../streak/PaymentStreakCard';
import {type ChallengeModalProps, ChallengeSheet, CompletedNotice} from './ChallengeSheet';

const {completed, subtitle, title} = copy.zentv2.creditLimitIncreaseChallengeModal;

/** What brings a higher credit limit: payments on time, and a score that stays above its target. */
export function ZentCreditLimitIncreaseChallengeModal(props: ChallengeModalProps) {
  const {challenge, trackingLocation} = props;
  // Read even when the challenge is completed and the streak isn't shown, since hooks can't depend
  // on a condition.
  const streak = useAppSelector(zentPaymentStreakSelector);
  const vantageScore = useAppSelector(vantageScoreSelector);
  const streakStatus = useFetchStatus('getZentPaymentStreak');
  const scoreStatus = useFetchStatus('getVantageScore');
  return (
    <ChallengeSheet {...props} title={title}>
      {challenge.isCompleted ? (
        <PaymentStreakCardComplete />
      ) : (
        <PaymentStreakCard
          status={streakStatus}
          streak={streak}
          trackingLocation={trackingLocation}
          version="2"
        />
      )}
      <VantageScoreCardContainer
        status={scoreStatus}
        trackingLocation={trackingLocation}
        vantageScore={vantageScore}
        version="2"
      />
    </ChallengeSheet>
  );
}

/**
 * Stands in for the live streak once the challenge is done, so it shows full months whatever the
 * store holds by then.
 */
const PaymentStreakCardComplete = () => (
  <>
    <CompletedNotice text={completed} />
    <Text align="center" weight="thick">
      {subtitle}
    </Text>
    <MonthStreak items={allPaid} />
  </>
);

/**
 * One entry for each month of a full streak, built once at load. The months carry no names and
 * none is the current one, because they stand for no real dates.
 */
const allPaid = Array.from<unknown, MonthStreakDisplayItem>({length: FULL_STREAK_LENGTH}, () => ({
  icon: 'ic_circle_check_knockout',
  iconColor: 'green',
  isCurrent: false,
  month: '',
  state: copy.zent.paymentStreak.monthStates.paid,
}));
