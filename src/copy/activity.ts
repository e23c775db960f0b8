import {format} from 'date-fns/format';
import {MONTH_DAY_YEAR_FORMAT} from '#/constants/dateFormats';

const waivedOrReversed = 'A fee was either waived or reversed.';
const previousCycleOrWaived =
  'You were charged a fee for a previous cycle, or a fee was either waived or reversed.';

/** The activity feed, its detail sheets and the statement summary. */
export const activityTexts = {
  cashLikeTransaction: 'Cash-Like Transaction',
  updatedOn: (date: Date) => `Updated on ${format(date, MONTH_DAY_YEAR_FORMAT)}`,

  activityFeed: {
    cashBack: (amount: string) => `${amount} cash back`,
    filters: {
      all: 'All',
      feesAndInterest: 'Charges',
      paymentsAndCredits: 'Payments',
      perks: 'Cash back',
      purchases: 'Purchases',
      statements: 'Statements',
    },
    newMember: {
      accountCreated: 'Account created',
      approved: 'Approved for Tovra',
      cardActivated: 'Card activated',
      cardShipped: 'Card is on the way',
      transactionsPlaceholder: 'Transactions will appear here',
    },
    statement: (label: string | null) => `${label ?? ''} Statement`.trim(),
    unavailable: 'We cannot show your transactions at this time',
  },
  fees: {
    annualFeePlaceholder: 'Your Annual Membership Fee is in the process of being applied to your account.',
    annualMembershipFee: 'Your Account has an Annual Membership Fee.',
    annualMembershipFeeReversal: 'Your Annual Membership Fee was reversed.',
    cashLikeTransactionFee: 'Fee associated with your recent cash-like transaction.',
    cashLikeTransactionFeeReversal: waivedOrReversed,
    latePaymentFee:
      'We did not receive your payment by the due date, so you have been charged a Late Payment Fee.',
    latePaymentFeeAdjustment: previousCycleOrWaived,
    latePaymentFeeReversal: waivedOrReversed,
    monthlyMembershipFee: 'Your Account has a Monthly Membership Fee.',
    monthlyMembershipFeeReversal: 'Your Monthly Membership Fee was reversed.',
    returnedPaymentFee:
      'Your payment was returned by your bank, so you have been charged a Returned Payment Fee.',
    returnedPaymentFeeAdjustment: previousCycleOrWaived,
    returnedPaymentFeeReversal: waivedOrReversed,
  },
  statementSummary: {
    downloadStatement: 'Download full statement',
    dueDate: 'Due date',
    feesCharged: 'Fees charged',
    interest: 'Interest charged',
    makeAPayment: 'Make a payment',
    minimumPayment: 'Min payment',
    netActivity: 'Net purchases, payments & credits',
    paymentsAndCredits: 'Payments & credits',
    previousBalance: 'Previous balance',
    remainingStatementBalance: 'Remaining statement balance',
    scheduledPayment: 'Scheduled payments',
    statementBalance: 'statement balance',
  },
  transaction: {
    cancelSubscription: (merchantName?: string | null) =>
      `Need help cancelling ${merchantName || 'this subscription'}?`,
    contact: {
      merchant: (merchantName?: string | null) =>
        typeof merchantName === 'string' ? `Contact ${merchantName}` : 'Contact',
      theMerchant: 'the merchant',
      tovra: 'Contact us',
    },
    dateFormat: {
      hours: 'hours',
      minutes: 'minutes',
      now: 'just now',
      singleHour: 'hour',
      singleMinute: 'minute',
    },
    datePrefix: {
      credited: 'Credited',
      posted: 'Posted',
      postedOn: 'Posted on',
      purchased: 'Purchased',
      redeemed: 'Redeemed',

      // No page shows these now.
      on: 'On',
    },
    disclaimer: {
      dispute:
        "We’ve added provisional credit to your account so you don't have to pay for it while it's being investigated.",
      disputeApproved:
        "We'll cover this charge—the amount of the disputed transaction will be added to your Available credit.",
      disputeCreditApplied: 'This credit was applied because you won a dispute.',
      disputeNotApproved:
        "You'll need to pay for this transaction and any interest accrued during the investigation.",
      merchantSettled: 'The issue has been resolved with the merchant directly.',
      paymentNotSuccessful: 'This payment was not successful.',
      pendingDisclaimer: 'This transaction may take a few days to post.',
      provisionalCreditForDispute:
        'This credit covers your disputed transaction so you don’t have to pay for it while it’s being investigated.',
      provisionalCreditForInterest:
        'This credit covers any interest tied to your disputed transaction so you don’t have to pay for it while your dispute is being investigated.',
      provisionalCreditReversal: 'This credit was removed because your dispute was not approved.',
      returned: 'Applied as a credit to your current balance.',
      tovraCredit: 'This credit has been applied to your Current Balance.',
      tovraDebit: 'This debit has been applied to your Current Balance.',
    },
    status: {
      activeDispute: 'In dispute',
      disputeApproved: 'Dispute approved',
      disputeCanceled: 'Dispute canceled',
      disputed: 'Disputed',
      disputeNotApproved: 'Dispute not approved',
      merchantSettled: 'Merchant settled',
      pending: 'Pending',
      scheduled: 'Scheduled',

      // No page shows these now.
      failed: 'Failed',
      processing: 'Processing',
    },
    type: {
      annualFee: 'Annual Membership Fee',
      annualFeeReversal: 'Annual Membership Fee Reversal',
      autoPay: 'AutoPay',
      autoPayment: 'AutoPayment',
      cashbackRedemption: 'Cash Back Redeemed',
      cashLikeTransactionFee: 'Cash-Like Transaction Fee',
      cashLikeTransactionFeeReversal: 'Cash-Like Transaction Fee Reversal',
      checkPayment: 'Check Payment',
      checkPaymentReversal: 'Check Payment Reversal',
      credit: 'Credit',
      default: 'Transaction',
      disputeCredit: 'Dispute Credit',
      interest: 'Interest',
      interestAdjustment: 'Interest Adjustment',
      latePaymentFee: 'Late Payment Fee',
      latePaymentFeeAdjustment: 'Late Payment Fee Adjustment',
      latePaymentFeeReversal: 'Late Payment Fee Reversal',
      monthlyFee: 'Monthly Membership Fee',
      monthlyFeeReversal: 'Monthly Membership Fee Reversal',
      payment: 'Payment',
      paymentReversal: 'Payment Reversal',
      provisional: 'Provisional',
      provisionalCreditForDispute: 'Provisional Credit for Dispute',
      provisionalCreditForInterest: 'Provisional credit for Interest',
      provisionalCreditReversalForDispute: 'Provisional Credit Reversal for Dispute',
      provisionalCreditReversalForInterest: 'Provisional Credit Reversal for Interest',
      refund: 'Refund',
      return: 'Return',
      returnedPaymentFee: 'Returned Payment Fee',
      returnedPaymentFeeAdjustment: 'Returned Payment Fee Adjustment',
      returnedPaymentFeeReversal: 'Returned Payment Fee Reversal',
      reversed: 'Reversed',
      tovraCredit: 'Tovra Credit',
      tovraCreditReversal: 'Tovra Credit Reversal',
      tovraDebit: 'Tovra Debit',
    },
  },
} as const;
