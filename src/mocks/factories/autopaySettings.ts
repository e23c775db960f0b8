import {RelativeDate, relativeStartOfToday as today} from '#/constants/dates';
import {AmountType} from '#/constants/payments';
import type {AutopaySettingsState} from '#/reducers/root/autopaySettings';
import {RecordFactory} from '../recordFactory';

/** A day's payments are processed between 8 in the morning and 8 in the evening. */
const processingWindowOf = (day: RelativeDate) => ({
  nextPaymentProcessingEnd: day.add.hours(20).toISOString(),
  nextPaymentProcessingStart: day.add.hours(8).toISOString(),
});

/** AutoPay settings as the back-end sends them. */
export const AutoPaySettingsResponseFactory = new RecordFactory(() => ({
  amountType: AmountType.STATEMENT_BALANCE as AmountType,
  customAmount: null as number | null,
  enabled: true,
  isCanceled: false,
  ...processingWindowOf(today.add.days(1)),
  paymentSourceId: 998,
  rawInitialDayOfMonthSelection: today.add.days(1).format('ISO'),
}));

/** The member chose today's day of the month, so the next payment is a month away. */
export const AutoPaySettingsTodayFactory = AutoPaySettingsResponseFactory.params({
  ...processingWindowOf(today.add.months(1)),
  rawInitialDayOfMonthSelection: today.format('ISO'),
});

/** AutoPay settings as the store keeps them, for a chosen day (today, unless one is given). */
export const AutoPaySettingsStateFactory = new RecordFactory<
  AutopaySettingsState,
  {relativeDate: RelativeDate | string}
>(({transient: {relativeDate = new RelativeDate().startOf.day()}}) => {
  const day = typeof relativeDate === 'string' ? new RelativeDate(relativeDate) : relativeDate;
  return {
    amountType: AmountType.STATEMENT_BALANCE,
    customAmount: null,
    enabled: true,
    isCanceled: false,
    nextPaymentProcessingEnd: day.add.hours(16),
    nextPaymentProcessingStart: day.add.hours(8),
    paymentSourceId: 998,
    rawInitialDayOfMonthSelection: day,
  };
});
