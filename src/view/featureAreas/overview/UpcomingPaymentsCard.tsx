import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import type {ScheduledPayment} from '#/reducers/root/scheduledPayments';
import {scheduledPaymentsArraySelector} from '#/selectors/scheduledPayments';
import {LoadingItem} from '#/view/components/loading/LoadingItem';
import {ScheduledPaymentSheets} from '#/view/components/modals/ScheduledPaymentReport/ScheduledPaymentSheets';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {FeedItem} from '#/view/components/rows/FeedItem';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import {useToday} from '#/view/hooks/useToday';
import theme from '#/view/styles/theme';
import {mapScheduledPaymentToItem, type ScheduledPaymentRow} from './scheduledPaymentRow';

/** The payments to come. Their details also let the member cancel one. */
export function UpcomingPaymentsCard({loading}: {loading: boolean}) {
  const today = useToday();
  const payments = useAppSelector(scheduledPaymentsArraySelector);
  const [chosenPayment, setChosenPayment] = useState<ScheduledPayment | null>(null);
  const details = useModal();

  const openDetails = ({payment}: ScheduledPaymentRow) => {
    analyticsEvents.ON_PRESS.record({
      amount: payment.amount,
      date: payment.paymentDatetime,
      isAutopay: Boolean(payment.autoPay),
      location: 'dashboard',
      trigger: 'upcoming-payment',
    });
    setChosenPayment(payment);
    details.showModal();
  };
  // The sheets outlive the list: canceling the last payment empties it before they have closed.
  return (
    <>
      {payments.length > 0 && (
        <Card>
          <View style={styles.heading}>
            <CardRow loading={loading} padding={[1]}>
              <Text accessibilityRole="header" align="center" size="small" weight="thick" width="100%">
                {copy.scheduledPayments}
              </Text>
            </CardRow>
          </View>
          <FeedItems
            items={payments.map(payment => mapScheduledPaymentToItem(payment, today))}
            loading={loading}
            onItemPress={openDetails}
          />
        </Card>
      )}
      <ScheduledPaymentSheets details={details} payment={chosenPayment} />
    </>
  );
}

interface FeedItemsProps {
  items: ScheduledPaymentRow[];
  loading: boolean;
  onItemPress: (item: ScheduledPaymentRow) => void;
}

const FeedItems = ({items, loading, onItemPress}: FeedItemsProps) =>
  loading ? (
    <LoadingItem isLast />
  ) : (
    items.map((item, index) => (
      <FeedItem
        handleClick={onItemPress}
        item={item}
        key={item.id}
        shouldShowBottomBorder={index < items.length - 1}
      />
    ))
  );

const styles = StyleSheet.create({
  heading: {borderBottomWidth: 2, borderColor: theme.colors.lightestGray, width: '100%'},
});
