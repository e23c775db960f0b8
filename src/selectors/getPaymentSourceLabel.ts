import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';

/** What the member knows a bank account by: "Everyday account" or "Example Bank - 1234". */
export const getPaymentSourceLabel = (
  source?: Pick<PaymentSourceAccount, 'institutionName' | 'lastFour' | 'nickname'> | null,
): string => (source ? source.nickname || `${source.institutionName} - ${source.lastFour}` : 'Error');
