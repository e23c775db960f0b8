import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {PaymentStreak} from '#/reducers/root/zent';
import {Touchable} from '#/view/components/buttons/Touchable';
import {pointerOnly} from '#/view/components/press/pointerOnly';
import {trackedPress} from '#/view/components/press/trackedPress';
import {ModalBody, ModalHeader, ModalRow, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {MonthStreak} from './MonthStreak';
import {mapMonthStreakItems, monthPressTracking} from './monthStreak';
import {PaymentBarChart} from './PaymentBarChart';
import {PaymentReminder} from './PaymentReminder';
import {PaymentStreakNotification} from './PaymentStreakNotification';

interface PaymentSummaryModalProps {
  cancelAction: () => void;
  paymentStreak: PaymentStreak;
  trackingLocation: string;
}

const texts = copy.zent.paymentSummary;

/** The details of the streak: which months count, and what share of its balance was paid in each. */
export const PaymentSummaryModal = ({
  cancelAction,
  paymentStreak,
  trackingLocation,
}: PaymentSummaryModalProps) => (
  <ModalSheet>
    <ModalHeader
      left={<View style={styles.counterweight} />}
      right={
        <ModalHeader.Icon
          iconName="ic_x"
          onPress={cancelAction}
          // The reports know the sheet by the place from which it was copied.
          tracking={{location: 'credit-score-factors', trigger: 'close'}}
        />
      }
      title={texts.title}
    />
    <ModalBody>
      <ModalRow style={styles.row} thin verticalizeContent>
        <Text>{texts.qualifiedPayments}</Text>
        {/* There is nothing more to open. A press is only recorded. */}
        <Touchable
          {...pointerOnly}
          onPress={trackedPress(monthPressTracking)}
          style={styles.months}
          underlayColor="transparent"
        >
          <MonthStreak items={mapMonthStreakItems(paymentStreak)} />
        </Touchable>
      </ModalRow>
      <ModalRow borderBottomWidth="0px" style={styles.row} thin verticalizeContent>
        <Text>{texts.monthlyPaydown}</Text>
        <PaymentBarChart paymentStreak={paymentStreak} />
      </ModalRow>
      <View style={styles.notice}>
        <PaymentStreakNotification paymentStreak={paymentStreak} />
      </View>
    </ModalBody>
    <PaymentReminder streak={paymentStreak} trackingLocation={trackingLocation} />
  </ModalSheet>
);

const styles = StyleSheet.create({
  /** As wide as the icon at the right, so that the title stands in the middle. */
  counterweight: {width: 24},
  months: {cursor: 'auto'},
  notice: {paddingBottom: 16, paddingHorizontal: 8},
  row: {alignItems: 'stretch', gap: 8},
});
