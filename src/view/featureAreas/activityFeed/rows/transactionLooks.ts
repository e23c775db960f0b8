import {TransactionTypeId} from '#/constants/transactions';
import {copy} from '#/copy/copy';
import type {IconName} from '#/view/components/atoms/icons/iconMap';
import type {ColorName} from '#/view/styles/theme';

/** One value, or one for a charge and one for a credit. */
export type BySign<Value> = Value | readonly [charge: Value, credit: Value];

interface TransactionLook {
  /** Names a transaction without a merchant. */
  title?: BySign<string>;
  icon?: BySign<IconName>;
  /** The ground behind the icon. */
  disc?: BySign<ColorName>;
}

const {type} = copy.transaction;

const credit = {icon: 'ic_refresh', disc: 'lightestGreen'} as const;
const payment = {icon: 'ic_dollar', disc: ['lightestBlue', 'lightestGreen']} as const;
const penalty = {icon: 'ic_circle_exclamation', disc: ['softPink', 'lightestGreen']} as const;
const provisionalCredit = {
  title: [type.tovraCreditReversal, type.tovraCredit],
  icon: 'ic_refresh',
  disc: ['lightestBlue', 'lightestGreen'],
} as const;
const membershipFee = {
  icon: ['ic_statement', 'ic_circle_exclamation'],
  disc: ['lighterYellow', 'lightestGreen'],
} as const;

/** The kinds that don't simply look like their merchant. */
export const transactionLooks: Partial<Record<TransactionTypeId, TransactionLook>> = {
  [TransactionTypeId.ANNUAL_FEE]: {title: [type.annualFee, type.annualFeeReversal], ...membershipFee},
  [TransactionTypeId.CHECK_PAYMENT]: {title: [type.checkPaymentReversal, type.checkPayment], ...payment},
  [TransactionTypeId.COLLECTION_PAYMENT]: {title: [type.paymentReversal, type.payment], ...payment},
  [TransactionTypeId.CREDIT_REDEMPTION]: {
    title: type.cashbackRedemption,
    icon: 'ic_dollar',
    disc: 'lightestGreen',
  },
  [TransactionTypeId.DISPUTE_CREDIT_CB]: {title: type.disputeCredit, ...credit},
  [TransactionTypeId.DISPUTE_CREDIT_Q2]: {title: type.disputeCredit, ...credit},
  [TransactionTypeId.INTEREST]: {title: type.interest, icon: 'ic_interest'},
  [TransactionTypeId.INTEREST_ADJUSTMENT]: {
    title: type.interestAdjustment,
    icon: 'ic_interest',
    disc: ['lightestBlue', 'lightestGreen'],
  },
  [TransactionTypeId.LATE_PAYMENT_FEE]: penalty,
  [TransactionTypeId.LATE_PAYMENT_FEE_ADJUSTMENT]: penalty,
  [TransactionTypeId.MONTHLY_FEE]: {title: [type.monthlyFee, type.monthlyFeeReversal], ...membershipFee},
  [TransactionTypeId.PROMOTIONAL_CREDIT]: {title: type.credit},
  [TransactionTypeId.PROVISIONAL_CREDIT_FOR_DISPUTE]: provisionalCredit,
  [TransactionTypeId.PROVISIONAL_CREDIT_FOR_INTEREST]: provisionalCredit,
  [TransactionTypeId.RETURN]: credit,
  [TransactionTypeId.RETURNED_PAYMENT_FEE]: penalty,
  [TransactionTypeId.TOVRA_CREDIT]: {title: type.tovraCredit, ...credit},
  [TransactionTypeId.TOVRA_DEBIT]: {title: type.tovraDebit, icon: 'ic_refresh'},
};

export const cashLikeFeeLook = {
  title: [type.cashLikeTransactionFee, type.cashLikeTransactionFeeReversal],
  icon: 'ic_interest',
  disc: ['lighterYellow', 'lightestGreen'],
} as const satisfies TransactionLook;
