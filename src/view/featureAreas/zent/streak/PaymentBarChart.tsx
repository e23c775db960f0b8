import {parseISO} from 'date-fns/parseISO';
import {QualifyingPaymentStatus} from '#/constants/paymentStreak';
import {ZENT_PAYDOWN_RATE} from '#/constants/zent';
import type {PaymentStreak} from '#/reducers/root/zent';
import {BarChart, type BarChartDatum} from '#/view/components/pictures/BarChart';
import {PLOT_AREA_HEIGHT} from '#/view/components/pictures/BarChart/constants';
import type {ColorName} from '#/view/styles/theme';

/** What share of its balance was paid on time in each month, beside the share that counts. */
export const PaymentBarChart = ({paymentStreak}: {paymentStreak: PaymentStreak}) => (
  <BarChart
    dashedLineValue={ZENT_PAYDOWN_RATE}
    data={mapPaymentStreakToBarChartData(paymentStreak)}
    dateSelected={NO_MONTH}
    hasTopLabel
    maxRange={PLOT_AREA_HEIGHT}
  />
);

/** No month can be chosen here. */
const NO_MONTH = new Date(Date.UTC(2021, 11, 1));

export const mapPaymentStreakToBarChartData = ({monthStreak}: PaymentStreak): BarChartDatum[] =>
  monthStreak.map(({abbreviatedMonthLabel, onTimePaydownRate = 0, statementDate, status}) => ({
    color: colors[status] ?? 'lighterGrayDF',
    date: parseISO(statementDate),
    highlight: false,
    label: abbreviatedMonthLabel,
    // The chart rounds down, and 0.29 * 100 is a little less than 29.
    value: Number((onTimePaydownRate * 100).toFixed(2)),
  }));

const colors: Partial<Record<QualifyingPaymentStatus, ColorName>> = {
  [QualifyingPaymentStatus.QUALIFIED]: 'green',
  [QualifyingPaymentStatus.PENDING]: 'richYellow',
  [QualifyingPaymentStatus.NOT_QUALIFIED]: 'darkGray',
};
