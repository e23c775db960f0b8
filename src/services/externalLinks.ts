import {formatPhone} from './format';
import {settings} from './settings';
import {withQuery} from './urls';

const {HELP_CENTER_URL, SUPPORT_PHONE_NUMBER, WEBSITE_URL} = settings;

const article = (name: string) => `${HELP_CENTER_URL}/articles/${name}`;
const page = (name: string) => `${WEBSITE_URL}/${name}`;

export const SUPPORT_EMAIL = settings.SUPPORT_EMAIL;
/** The number as members read it. */
export const SUPPORT_PHONE_NUMBER_STRING = formatPhone(SUPPORT_PHONE_NUMBER);

/** The service that settles accounts far behind with payments. */
export const SETTLEMENT_OFFER_EMAIL = settings.SETTLEMENT_OFFER_EMAIL;
export const settlementOfferPhoneNumber = formatPhone(settings.SETTLEMENT_OFFER_PHONE_NUMBER);

/** Opens the phone's wallet application. */
export const ADD_TO_WALLET_URLS = {
  android: settings.ADD_TO_WALLET_URL_ANDROID,
  iOS: settings.ADD_TO_WALLET_URL_IOS,
};

/** What the dispute form on the web is filled in with. */
interface DisputeFormValues {
  memberEmail: string | null;
  memberI2cCustomerId: string | null;
  memberName: string | null;
  merchantName: string | null;
  transactionAmount: string;
  transactionDate: string | null;
  transactionId: string;
}

/** Pages outside the application. */
export const EXTERNAL_LINKS = {
  accountCannotBeUsedToMakePayments: article('account-cannot-be-used-to-make-payments'),
  addressChange: article('change-your-address'),
  autopayTerms: page('terms/autopay'),
  buildingCredit: article('building-credit'),
  closedAccount: article('closed-account'),
  /** Opens at the passage on closing an account, which browsers mark. */
  closingAccount: `${article('manage-your-account')}#:~:text=close%20your%20account`,
  contactMerchant: article('contact-a-merchant'),
  creditLimit: article('credit-limit'),
  creditReport: article('credit-report'),
  freeCreditReport: settings.CREDIT_REPORT_URL,
  creditScoreFAQ: article('credit-score'),
  disputingCharge: article('dispute-a-charge'),
  fees: article('fees'),
  feesT1Ardo: article('fees-ardo'),
  freezeCard: article('freeze-your-card'),
  helpCenter: HELP_CENTER_URL,
  incomeDocUpload: page('income-documents'),
  invalidPaymentSource: article('invalid-bank-account'),
  zentTermsAndConditions: page('terms/zent'),
  oneTimePaymentTerms: page('terms/one-time-payment'),
  payingBill: article('pay-your-bill'),
  paymentAndAvailableCredit: article('payment-and-available-credit'),
  paymentDelay: article('payment-delay'),
  pendingTransaction: article('pending-transactions'),
  perksTovra1: page('terms/perks-tovra-1'),
  perksTovra2: page('terms/perks-tovra-2'),
  privacyPolicy: page('privacy'),
  reasonCodes: settings.REASON_CODE_URL,
  registration: page('register'),
  vantageScore: settings.VANTAGE_SCORE_URL,
  whatIsZent: article('what-is-zent'),
  whyPaymentFailed: article('why-a-payment-failed'),
  dynamic: {
    mailToSupport: `mailto:${SUPPORT_EMAIL}`,
    mailToSettlementService: `mailto:${SETTLEMENT_OFFER_EMAIL}`,
    phoneSettlementService: `tel:+1${settings.SETTLEMENT_OFFER_PHONE_NUMBER}`,
    phoneSupport: `tel:+1${SUPPORT_PHONE_NUMBER}`,
    submitDispute: (values: DisputeFormValues) => withQuery(page('dispute'), {...values}),
  },
};
