/*
 * Serves the money side of a member: scheduled and made payments, autopay, payment sources, linked
 * banks and cash back. Payments and sources are lists in the member's records, which handlers
 * extend or shorten so that the next read shows it. Linked banks are kept by the member's own
 * banks object, and linking one also copies its usable accounts into the payment sources. Two
 * helpers at the end do the removing and the adding for these routes.
 */
import {payment, randomId, saveAutopaySettingsMockResponse, scheduledPayment} from '#/mocks/sampleAnswers';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import {apiResources as api} from '#/services/apiResources';
import {dollarsToCents} from '#/services/money';
import type {Member} from '../members';
import {Refusal} from '../refusal';
import {type Routes, record, success} from './types';

/** Payments, the bank accounts they come from, and cash back. */
export const moneyRoutes: Routes = {
  /** This service counts its payments. Their ids are texts in the personas, which would name the other service's. */
  [`GET ${api.scheduledPayments}`]: ({member}) => ({
    scheduledPayments: member.records.scheduledPayments.scheduledPayments.map(one => ({
      ...one,
      paymentId: Number(one.paymentId),
    })),
  }),
  [`POST ${api.scheduledPayments}`]({member, body}) {
    const scheduled = scheduledPayment(body);
    member.records.scheduledPayments.scheduledPayments.push(scheduled);
    return scheduled;
  },
  // The id in the path is text, while a stored one may be a number or text, so both are compared
  // as text.
  [`DELETE ${api.scheduledPayments}/:id`]: ({member, path}) =>
    remove(
      member.records.scheduledPayments.scheduledPayments,
      ({paymentId}) => String(paymentId) === path.id,
    ),

  'GET v2/payments/payments': record('payments'),
  'POST v2/payments/payments'({member, body}) {
    const made = payment(body);
    member.records.payments.payments.push(made);
    return made;
  },
  'DELETE v2/payments/payments/:id': ({member, path}) =>
    remove(member.records.payments.payments, ({paymentUuid}) => paymentUuid === path.id),

  [`GET ${api.processorPayments}`]: record('processorPayments'),
  [`GET ${api.autoPaySettings}`]: record('autopaySettings'),
  [`PATCH ${api.autoPaySettings}`]({member, body: {rawInitialDayOfMonthSelection, ...settings}}) {
    // The chosen day arrives under another name than the saved settings use, so it is taken out of
    // the body and passed on as the payment date.
    const saved = saveAutopaySettingsMockResponse({...settings, paymentDate: rawInitialDayOfMonthSelection});
    member.records.autopaySettings = {...saved, isCanceled: !saved.enabled};
    return member.records.autopaySettings;
  },

  [`GET ${api.paymentSources}`]: record('paymentSources'),
  'POST api/v2/bank-account'({member, body}) {
    const {bankAccountType, institutionName, lastFour, nickname, routingNumber} = body;
    // Empty texts get the default type and bank name too, because || is used here rather than ??.
    const paymentSource = addPaymentSource(member, {
      depositoryType: bankAccountType || 'checking',
      institutionName: institutionName || 'Typed Example Bank',
      lastFour,
      nickname,
      routingNumber,
    });
    return {paymentSource};
  },
  'PATCH api/bank-account'({member, body: {id, nickname}}) {
    // The id comes from a JSON body and is compared strictly, so its type must match the stored
    // one, unlike an id from a path.
    const paymentSource = member.records.paymentSources.paymentSources?.find(source => source.id === id);
    if (!paymentSource) throw new Refusal(404);
    paymentSource.nickname = nickname;
    return {paymentSource};
  },
  'DELETE api/bank-account/:id': ({member, path}) =>
    remove(member.records.paymentSources.paymentSources, ({id}) => String(id) === path.id),
  [`POST ${api.reportDocUploadSuccess}`]: success,

  'GET api/institutions/connections': ({member}) => member.banks.getConnections(),
  'GET api/institutions/accounts': ({member}) => member.banks.getAccounts(),
  'GET api/institutions/accounts/depository': ({member}) => member.banks.hasDepositoryAccount(),
  'POST api/institutions/link-token': ({member}) => member.banks.createLinkToken(),
  /** Members can pay from the accounts of a new bank. */
  'POST api/institutions/connections'({member, body}) {
    const {connection} = member.banks.postConnection(body);
    const {paymentSources = []} = member.records.paymentSources;
    for (const {connectionId, depositoryType, id: accountId, lastFour} of member.banks.getAccounts()
      .accounts) {
      // The accounts of all the member's connections are listed, so those of other banks are
      // passed over, as are accounts without a depository type.
      if (connectionId !== connection.connectionId || depositoryType === null) continue;
      // An account that is already a payment source is not added again. The list was read before
      // the loop and does not grow with it, since adding puts a new array into the records.
      if (paymentSources.some(source => source.accountId === accountId)) continue;
      const {institutionName} = connection;
      addPaymentSource(member, {accountId, depositoryType, institutionName, lastFour});
    }
    return {connection};
  },
  'DELETE api/institutions/connections/:id': ({member, path}) =>
    member.banks.deleteConnection(Number(path.id)),
  'PATCH api/institutions/accounts': ({member, body}) => member.banks.updateAccounts(body),

  [`GET ${api.cashback}`]: record('cashback'),
  'GET api/cashback/transactions': record('cashbackTransactions'),
  [`GET ${api.cashbackEarnings}`]: record('cashbackEarnings'),
  [`POST ${api.cashbackRedemption}`]({member, body}) {
    const {cashback, card} = member.records;
    const amount = Number(body.amount);
    // Counting in whole cents avoids rounding errors of fractions: a balance of 20.00 less 5.50 is
    // 2000 - 550 = 1450, stored as 14.5.
    const restInCents = dollarsToCents(cashback.balance) - dollarsToCents(amount);
    // Written as a negation so that an amount that is not a number is refused along with zero and
    // negative ones. Taking the whole balance leaves 0 and is allowed. Nothing has been changed
    // yet at this point.
    if (!(amount > 0) || restInCents < 0) throw new Refusal(422, {message: 'Not enough cash back'});
    cashback.balance = restInCents / 100;
    card.ledgerBalance = (dollarsToCents(Number(card.ledgerBalance)) + dollarsToCents(amount)) / 100;
    return {amount};
  },
  'PATCH api/cashback/challenges/:id/enroll': () => undefined,
  [`GET ${api.cardLinkedOffers}`]: record('cardLinkedOffers'),
  [`GET ${api.cardLinkedOffersEarnings}`]: record('cardLinkedOffersEarnings'),
  [`GET ${api.doshJwtToken}`]: record('dosh'),
  'GET v2/dosh/marketing-offers': record('dosh'),
};

function remove<Entry>(list: Entry[] | undefined, isMeant: (entry: Entry) => boolean): void {
  // A missing list counts as an entry not found, so both end in a 404, as does deleting the same
  // entry twice.
  const index = list?.findIndex(isMeant) ?? -1;
  if (index < 0) throw new Refusal(404);
  list?.splice(index, 1);
}

function addPaymentSource({records}: Member, details: Partial<Record<keyof PaymentSourceAccount, unknown>>) {
  // The details are spread last and replace the defaults, even where a key is present with the
  // value undefined.
  const source = {
    accountId: null,
    accountNumberToken: `added-${details.lastFour}`,
    depositoryType: null,
    id: randomId(),
    institutionName: '',
    isMostRecentlyUsed: false,
    lastAuthCode: null,
    lastFour: '',
    nickname: null,
    routingNumber: '540153776',
    ...details,
  } as PaymentSourceAccount;
  // A new array is built instead of pushing, because the member may not have a list yet.
  records.paymentSources.paymentSources = [...(records.paymentSources.paymentSources ?? []), source];
  return source;
}
