import {format} from 'date-fns/format';
import {ActivityFeedTypes} from '#/constants/activityFeed';
import {MONTH_DAY_YEAR_FORMAT} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import {calendarDayOf} from '#/reducers/root/businessDates';
import type {ActivityFeedItem} from '#/selectors/activityFeed/types';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {
  ActivityFeedItemDescriptionRow,
  type DescriptionRowProps,
} from '#/view/components/sheetParts/ActivityFeedItemDescriptionRow';
import {DetailSheet} from '#/view/components/sheetParts/DetailSheet';
import {ModalRow, ModalTitle} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useToday} from '#/view/hooks/useToday';
import {rowOf} from '../rows';

interface FeeDetailProps {
  activityFeedItem: ActivityFeedItem;
  cancelAction: () => void;
}

/** Why a fee was charged, changed or taken back. */
export function FeeDetail({activityFeedItem, cancelAction}: FeeDetailProps) {
  const {highlightValueText, title, value} = rowOf(activityFeedItem, useToday());
  const postedDate = activityFeedItem.source === 'transaction' && activityFeedItem.record.postedDate;
  return (
    <DetailSheet cancelAction={cancelAction} trackingLocation="fee-detail-modal">
      <ModalRow thin>
        <ModalTitle>{title}</ModalTitle>
      </ModalRow>
      <ModalRow thin>
        <Text color={highlightValueText ? 'green' : 'darkGray'} size="xxl" weight="thin">
          {value}
        </Text>
      </ModalRow>
      <ActivityFeedItemDescriptionRow {...descriptions[activityFeedItem.type]} />
      {postedDate && (
        <ActivityFeedItemDescriptionRow
          body={`${copy.transaction.datePrefix.postedOn} ${format(calendarDayOf(postedDate), MONTH_DAY_YEAR_FORMAT)}`}
        />
      )}
    </DetailSheet>
  );
}

const {fees} = copy;

const descriptions: Partial<Record<ActivityFeedTypes, DescriptionRowProps>> = {
  [ActivityFeedTypes.ANNUAL_FEE_PLACEHOLDER]: {
    body: fees.annualFeePlaceholder,
    link: EXTERNAL_LINKS.feesT1Ardo,
  },
  [ActivityFeedTypes.ANNUAL_MEMBERSHIP_FEE]: {
    body: fees.annualMembershipFee,
    link: EXTERNAL_LINKS.feesT1Ardo,
  },
  [ActivityFeedTypes.ANNUAL_MEMBERSHIP_FEE_REVERSAL]: {body: fees.annualMembershipFeeReversal},
  [ActivityFeedTypes.CASH_LIKE_TRANSACTION_FEE]: {body: fees.cashLikeTransactionFee},
  [ActivityFeedTypes.CASH_LIKE_TRANSACTION_FEE_REVERSAL]: {body: fees.cashLikeTransactionFeeReversal},
  [ActivityFeedTypes.LATE_PAYMENT_FEE]: {body: fees.latePaymentFee, link: EXTERNAL_LINKS.fees},
  [ActivityFeedTypes.LATE_PAYMENT_FEE_ADJUSTMENT]: {body: fees.latePaymentFeeAdjustment},
  [ActivityFeedTypes.LATE_PAYMENT_FEE_REVERSAL]: {body: fees.latePaymentFeeReversal},
  [ActivityFeedTypes.MONTHLY_MEMBERSHIP_FEE]: {body: fees.monthlyMembershipFee},
  [ActivityFeedTypes.MONTHLY_MEMBERSHIP_FEE_REVERSAL]: {body: fees.monthlyMembershipFeeReversal},
  [ActivityFeedTypes.RETURNED_PAYMENT_FEE]: {body: fees.returnedPaymentFee, link: EXTERNAL_LINKS.fees},
  [ActivityFeedTypes.RETURNED_PAYMENT_FEE_ADJUSTMENT]: {body: fees.returnedPaymentFeeAdjustment},
  [ActivityFeedTypes.RETURNED_PAYMENT_FEE_REVERSAL]: {body: fees.returnedPaymentFeeReversal},
};
