import {format} from 'date-fns/format';
import {MONTH_DAY_YEAR_FORMAT} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import type {CashbackEarningsGroup} from '#/selectors/activityFeed/types';
import {enrolledInTovra2Selector} from '#/selectors/card';
import {formatDollarsDisplay} from '#/services/format';
import {DetailSheet} from '#/view/components/sheetParts/DetailSheet';
import {ModalRow, ModalTitle} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';

interface CashbackEarningsDetailProps {
  cancelAction: () => void;
  earnings: CashbackEarningsGroup;
}

/** The cash back of one statement. Only one card programme earns everyday rewards. */
export function CashbackEarningsDetail({cancelAction, earnings}: CashbackEarningsDetailProps) {
  const {offersAmount, rewardsAmount, rewardsDate, transactionDate} = earnings;
  const hasRewards = useAppSelector(enrolledInTovra2Selector);
  const date = rewardsDate ?? transactionDate;
  const {header, offers, rewards, total} = copy.perks.modals.earningsDetails;
  return (
    <DetailSheet
      cancelAction={cancelAction}
      closeTestID="cashbackEarningsDetails"
      testID="accountDetails"
      trackingLocation="cashback-earnings-details-modal"
    >
      <ModalRow thin>
        <ModalTitle testID="cashbackEarningsDetailsHeader">{header}</ModalTitle>
      </ModalRow>
      {hasRewards && <AmountRow amount={rewardsAmount} label={rewards} />}
      <AmountRow amount={offersAmount} label={offers} />
      {hasRewards && <AmountRow amount={rewardsAmount + offersAmount} isTotal label={total} />}
      {date && (
        <ModalRow thin>
          <Text size="large">{format(date, MONTH_DAY_YEAR_FORMAT)}</Text>
        </ModalRow>
      )}
    </DetailSheet>
  );
}

interface AmountRowProps {
  amount: number;
  isTotal?: boolean;
  label: string;
}

const AmountRow = ({amount, isTotal = false, label}: AmountRowProps) => (
  <ModalRow testID={`cashbackEarningsDetails${label}`} thin>
    <Text numberOfLines={1} size="large" weight={isTotal ? 'thick' : 'regular'}>
      {label}
    </Text>
    <Text color={isTotal ? 'green' : 'gray'} size="large" weight="thick">
      {formatDollarsDisplay(amount)}
    </Text>
  </ModalRow>
);
