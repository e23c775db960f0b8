import {AmountType} from '#/constants/payments';
import {copy} from '#/copy/copy';
import {type AutoPayMessageData, getAutoPayMessage} from './autoPayMessage';

const day = (date: number) => new Date(2024, 2, date);
const autoPayment = {amount: 80, autoPay: true, paymentDatetime: day(24)};
const scheduled = (amount: number) => ({amount, autoPay: false, paymentDatetime: day(20)});
const posted = (amount: number) => ({amount, isAutopay: false});

/** AutoPay is on, its payment is scheduled, and nothing has been paid yet. */
const usual: AutoPayMessageData = {
  autoPayAmountType: AmountType.STATEMENT_BALANCE,
  autoPayExpectedAmount: 80,
  closedStatement: {balance: 80, paymentDueDate: day(26), statementDate: day(10)},
  isAutoPayEnabled: true,
  ledgerBalance: 80,
  processedPayments: [],
  scheduledPayments: [autoPayment],
};
const balancePaid = {autoPayAmountType: AmountType.CURRENT_BALANCE, processedPayments: [posted(50)]};

type Case = [what: string, differences: Partial<AutoPayMessageData>, today?: Date];
const {wontRunBecauseAlreadyPaid, wontRunForNewUser, wontRunThisMonthForSelectedDate} =
  copy.autoPayStatus.message;

const cases: Record<string, Case[]> = {
  [wontRunForNewUser]: [['no statement has closed', {closedStatement: null}]],
  [wontRunThisMonthForSelectedDate]: [
    ['AutoPay has scheduled nothing', {scheduledPayments: []}],
    ['the scheduler has just run', {scheduledPayments: []}, day(16)],
    ['payments fall short of the amount', {scheduledPayments: [scheduled(30), scheduled(20)]}],
  ],
  [wontRunBecauseAlreadyPaid]: [
    ['the amount has been paid', {processedPayments: [posted(100)]}],
    ['the balance has been paid', {...balancePaid, ledgerBalance: 0}],
  ],
  '': [
    ['all is as usual', {}],
    ['AutoPay is off', {isAutoPayEnabled: false, closedStatement: null}],
    ['the scheduler has not run', {scheduledPayments: []}, day(15)],
    ['the due day is over', {scheduledPayments: []}, day(27)],
    [
      'nothing is owed',
      {closedStatement: {...usual.closedStatement!, balance: -5}, ledgerBalance: 0, scheduledPayments: []},
    ],
    ['AutoPay has paid', {processedPayments: [{amount: 80, isAutopay: true}], scheduledPayments: []}],
    ['AutoPay pays today', {processedPayments: [posted(100)]}, day(24)],
    [
      'scheduled payments cover the amount to the cent',
      {autoPayExpectedAmount: 100.2, scheduledPayments: [scheduled(70.1), scheduled(30.1)]},
    ],
    ['less than the amount has been paid', {processedPayments: [posted(70)]}],
    ['part of the balance has been paid', {...balancePaid, ledgerBalance: 10}],
  ],
};

describe.each(Object.entries(cases))('"%s"', (message, situations) => {
  test.each(situations)('when %s', (_, differences, today = day(18)) => {
    expect(getAutoPayMessage({...usual, ...differences}, today) ?? '').toBe(message);
  });
});
