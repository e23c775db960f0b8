import {isSameDay} from 'date-fns/isSameDay';
import {Fragment} from 'react';
import {createStructuredSelector} from 'reselect';
import {DATE_FORMAT_ORDINAL} from '#/constants/dateFormats';
import {RelativeDate} from '#/constants/dates';
import {copy} from '#/copy/copy';
import type {RootState} from '#/reducers/root/types';
import {autopayAmountText} from '#/selectors/autopayAmountText';
import {
  autopayAmountTypeSelector,
  autopayCustomAmountSelector,
  autopayEnabledSelector,
  autopayFetchStatusSelector,
  autopayNextPaymentProcessingEndSelector,
  autopayNextPaymentProcessingStartSelector,
  autopayRawInitialDayOfMonthSelectionSelector,
  isCustom,
} from '#/selectors/autopaySettings';
import {getPaymentSourceLabel} from '#/selectors/getPaymentSourceLabel';
import {autopayPaymentSourceSelector} from '#/selectors/linkedAccounts';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {LoadingOrErrorView} from '#/view/components/loading/LoadingOrErrorView';
import {pointerOnly} from '#/view/components/press/pointerOnly';
import {Card} from '#/view/components/rows/Card';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useAutoPayModal} from '#/view/hooks/useAutoPayModal';
import {ListRow} from './ListRow';
import {SwitchRow} from './SwitchRow';

const texts = copy.autopay;

/** What AutoPay pays, from where and when. Nothing shows until that is known, or "off" would be a guess. */
export const AutopayCard = () => (
  <LoadingOrErrorView
    errorMessage={texts.loadingError}
    loadingState={useAppSelector(autopayFetchStatusSelector)}
  >
    {isLoading => (isLoading ? <LoadingCard height={400} /> : <AutopaySummary />)}
  </LoadingOrErrorView>
);

function AutopaySummary() {
  const isEnabled = useAppSelector(autopayEnabledSelector) === true;
  const {openAutoPayModal} = useAutoPayModal({entryPoint: 'settings-ap-card', isAutoPayEnabled: isEnabled});
  return (
    <Card {...pointerOnly} onPress={openAutoPayModal} testID="AutopayCard" webHighlightOnHover>
      <SwitchRow
        isOn={isEnabled}
        label={texts.title}
        onPress={openAutoPayModal}
        testID="AutopayCardHeader"
        trigger="toggle-autopay"
        withBorder
      />
      {isEnabled ? (
        <>
          <AutopaySettingsDetails />
          <PaymentDateLabel />
        </>
      ) : (
        <ListRow label={<Text color="gray">{texts.disabledAutoPayDescription}</Text>} />
      )}
    </Card>
  );
}

/** One sentence. What is not known is left out of it. */
function AutopaySettingsDetails() {
  const {amountType, customAmount, day, source} = useAppSelector(detailsSelector);
  const isAmountKnown = amountType !== null && (!isCustom(amountType) || Number(customAmount) > 0);
  const parts = [
    [texts.paying, isAmountKnown ? autopayAmountText({amountType, customAmount}) : null],
    [texts.from, source && getPaymentSourceLabel(source)],
    [texts.every, day && new RelativeDate(day).utcToBusinessTz().format(DATE_FORMAT_ORDINAL)],
  ];
  return (
    <ListRow
      label={
        <Text color="gray" testID="AutopaySettingsDetails">
          {parts.map(
            ([word, value]) =>
              value && (
                <Fragment key={word}>
                  {word} <Text color="blue">{value}</Text>{' '}
                </Fragment>
              ),
          )}
        </Text>
      }
      withBorder
    />
  );
}

const detailsSelector = createStructuredSelector({
  amountType: autopayAmountTypeSelector,
  customAmount: autopayCustomAmountSelector,
  day: autopayRawInitialDayOfMonthSelectionSelector,
  source: autopayPaymentSourceSelector,
});

/** The business day of a payment can lie on two days of a member far from it. */
function PaymentDateLabel() {
  const {end, start} = useAppSelector(nextPaymentSelector);
  if (!start || !end) return null;
  const isOneDay = isSameDay(start, end);
  return (
    <ListRow
      label={
        <Text color="gray">
          {isOneDay ? texts.nextPaymentDate(start) : texts.nextPaymentDateRange(start, end)}
        </Text>
      }
      testID="PaymentDateLabel"
      value={isOneDay ? undefined : <PressableIcon color="firePink" iconName="ic_circle_exclamation" />}
    />
  );
}

const nextPaymentSelector = createStructuredSelector({
  end: (state: RootState) => autopayNextPaymentProcessingEndSelector(state),
  start: (state: RootState) => autopayNextPaymentProcessingStartSelector(state),
});
