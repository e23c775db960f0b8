/*
 * Shows a loading placeholder, nothing at all, or the streak, depending on how the fetch stands.
 * Both forms of the card pass the same streak to the row of months, the notice and the payment
 * button. The full card also holds the state of a modal with the details, which its header and its
 * months open. The form for a sheet has no such modal, so its months can't be pressed.
 */
import {StyleSheet, View} from 'react-native';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import type {PaymentStreak} from '#/reducers/root/zent';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Card} from '#/view/components/rows/Card';
import {Modal} from '#/view/components/sheetParts/Modal';
import {Text} from '#/view/components/text/Text';
import {useModal} from '#/view/hooks/useModal';
import {PressableCardHeader} from '../PressableCardHeader';
import {MonthStreak} from './MonthStreak';
import {mapMonthStreakItems, monthPressTracking} from './monthStreak';
import {PaymentStreakNotification} from './PaymentStreakNotification';
import {PaymentStreakSubmitButton} from './PaymentStreakSubmitButton';
import {PaymentSummaryModal} from './PaymentSummaryModal';

interface PaymentStreakCardProps {
  status: FETCH_STATUS;
  streak: PaymentStreak | null;
  trackingLocation: string;
  /** "2" is the form for a sheet, without details behind it. */
  version?: '2';
}

/** How far the member has come with paying on time, and what is still to be paid. */
export function PaymentStreakCard({status, streak, trackingLocation, version}: PaymentStreakCardProps) {
  // The status is looked at first, so the placeholder shows during a fetch even when a streak is
  // already at hand.
  if (status === FETCH_STATUS.FETCHING) return <LoadingCard height={300} />;
  if (status === FETCH_STATUS.FAIL || !streak) return null;
  // Both forms are declared at module level, so the element type stays the same between renders. A
  // component created in here would be mounted anew each time, and an open modal would close.
  const Content = version === '2' ? PaymentStreakCardV2 : PaymentStreakCardV1;
  return <Content streak={streak} trackingLocation={trackingLocation} />;
}

interface ContentProps {
  streak: PaymentStreak;
  trackingLocation: string;
}

/**
 * Header and months open the same modal but are reported with different triggers,
 * payment_streak_card and month_streak_press. Both the modal and the cross inside it close through
 * hideModal.
 */
function PaymentStreakCardV1({streak, trackingLocation}: ContentProps) {
  const summary = useModal();
  const {header, instructions} = copy.zent.paymentStreak;
  return (
    <>
      <Card>
        <PressableCardHeader
          onPress={trackedPress(
            {location: trackingLocation, trigger: 'payment_streak_card'},
            summary.showModal,
          )}
          text={header}
        />
        <View style={styles.content}>
          <Text color="gray" size="small">
            {instructions}
          </Text>
          <MonthStreak
            items={mapMonthStreakItems(streak)}
            onPress={trackedPress(monthPressTracking, summary.showModal)}
          />
          <PaymentStreakNotification paymentStreak={streak} />
          <PaymentStreakSubmitButton streak={streak} trackingLocation={trackingLocation} />
        </View>
      </Card>
      <Modal closeModal={summary.hideModal} modalName="payment-summary-modal" visible={summary.visible}>
        <PaymentSummaryModal
          cancelAction={summary.hideModal}
          paymentStreak={streak}
          trackingLocation={trackingLocation}
        />
      </Modal>
    </>
  );
}

/**
 * Without onPress, MonthStreak draws one labelled image instead of a control.
 */
function PaymentStreakCardV2({streak, trackingLocation}: ContentProps) {
  const {description, subtitle} = copy.zentv2.creditLimitIncreaseChallengeModal;
  return (
    <View style={styles.sheetContent}>
      <Text align="center" weight="thick">
        {subtitle}
      </Text>
      <Text align="center" color="gray" size="small">
        {description}
      </Text>
      <MonthStreak items={mapMonthStreakItems(streak)} />
      <PaymentStreakNotification paymentStreak={streak} />
      <PaymentStreakSubmitButton streak={streak} trackingLocation={trackingLocation} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: 16, paddingBottom: 24, paddingHorizontal: 26, paddingTop: 16},
  sheetContent: {gap: 12, paddingBottom: 8},
});
