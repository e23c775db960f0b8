import {format} from 'date-fns/format';
import {StyleSheet, View} from 'react-native';
import {MONTH_DAY_YEAR_FORMAT} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import {getPaymentSourceLabel} from '#/selectors/getPaymentSourceLabel';
import {paymentSourcesSelector} from '#/selectors/paymentSources';
import {formatDollarsDisplay} from '#/services/format';
import {Tag} from '#/view/components/rows/Tag';
import {ActivityFeedItemDescriptionRow} from '#/view/components/sheetParts/ActivityFeedItemDescriptionRow';
import {DetailSheet} from '#/view/components/sheetParts/DetailSheet';
import {ModalRow, ModalTitle} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {BASE_SPACING_UNIT} from '#/view/styles/theme';
import {PaymentState} from './PaymentState';
import {describeCredit, getHeader, type PaymentOrCredit} from './paymentOrCreditTexts';

interface PaymentOrCreditDetailProps {
  cancelAction: () => void;
  item: PaymentOrCredit;
}

/** A payment, a credit or a charge of interest. */
export function PaymentOrCreditDetail({cancelAction, item}: PaymentOrCreditDetailProps) {
  const {amount, date, isCanceled, isFinishedPayment, isPaymentFailed} = item;
  const description = describeCredit(item);
  const isCharge = amount < 0 || isCanceled || isPaymentFailed;
  return (
    <DetailSheet
      cancelAction={cancelAction}
      testID="paymentOrCreditDetailModal"
      trackingLocation="payment-or-credit-detail-modal"
    >
      <ModalRow thin>
        <ModalTitle>{getHeader(item)}</ModalTitle>
      </ModalRow>
      <ModalRow thin>
        <Text color={isCharge ? 'darkGray' : 'green'} size="xxl" weight="thin">
          {formatDollarsDisplay(-amount)}
        </Text>
      </ModalRow>
      {description && <ActivityFeedItemDescriptionRow {...description} />}
      {item.paymentSourceId != null && <AccountRow id={item.paymentSourceId} />}
      <PaymentState payment={item} />
      {isFinishedPayment && date && (
        <ActivityFeedItemDescriptionRow
          body={`${copy.transaction.datePrefix.postedOn} ${format(date, MONTH_DAY_YEAR_FORMAT)}`}
        />
      )}
    </DetailSheet>
  );
}

/** The bank account that the payment came from, unless it has been removed since. */
function AccountRow({id}: {id: number}) {
  const account = useAppSelector(paymentSourcesSelector)[id];
  if (!account) return null;
  const {depositoryType, lastAuthCode} = account;
  return (
    <ModalRow thin verticalizeContent>
      <Text color="darkGray" weight="thick">
        {copy.from} {getPaymentSourceLabel(account)}
      </Text>
      {(depositoryType || lastAuthCode) && (
        <View style={styles.tags}>
          {depositoryType && <Tag color="gray" text={depositoryType} />}
          {lastAuthCode && <Tag color="red" text={copy.invalid} />}
        </View>
      )}
    </ModalRow>
  );
}

const styles = StyleSheet.create({
  tags: {flexDirection: 'row', gap: BASE_SPACING_UNIT, marginTop: BASE_SPACING_UNIT},
});
