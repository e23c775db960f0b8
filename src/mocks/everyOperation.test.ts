/*
 * Runs the operations of operationSchema, bar getServiceStatus, in two ways. For each persona the
 * sample answers pass one after another through rootReducer into a single state, which must hold
 * no invalid date or number and as many list rows as were sent. Then the same operations go to a
 * running test server, which must know them all. Both ways take their request values from
 * valuesOf; the first works on frozen personas without timer delays, the second with real timers.
 */
import {type OperationName, operationSchema} from '#/actions/operationSchema';
import {authenticateUser} from '#/api/authentication';
import {getToday} from '#/constants/dates';
import {initialState, rootReducer} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';
import {outsideServices} from '#/services/outsideServices';
import {runtimeFlags} from '#/services/runtimeFlags';
import {INITIAL_PASSWORD} from '../../testServer/members';
import {startTestServer} from '../../testServer/server';
import {DEFAULT_CARD_PROGRAM} from './mockSwitch';
import {getPersonas} from './personas';

const personas = getPersonas(DEFAULT_CARD_PROGRAM);
/**
 * getMonth counts from 0, so January is sent as 1.
 */
const month = {month: getToday().getMonth() + 1, year: getToday().getFullYear()};

/** What the operations are asked with that need something and bring no request values of their own. */
const requestValues: Partial<Record<OperationName, object>> = {
  activateCard: {values: {lastFour: '1234'}},
  batchUpdateAggregatorAccount: {accounts: []},
  cancelScheduledPayment: {id: 12345},
  checkMFACode: {code: '123456', phone: '6195550123'},
  createProductInteraction: {name: 'autopay_intro', lastInteractionType: 'completed'},
  deleteBankAccount: {id: 998},
  deleteConnection: {connectionId: 1},
  disableAutopay: {enabled: false},
  getCreditScoreFactors: {reportPullDate: getToday()},
  getInsights: month,
  getInsightsDetails: {...month, merchantName: 'Starbucks', categoryName: ''},
  getOnboardingStep: {},
  postConnection: {aggregatorIdentifier: null, publicToken: 'public-token'},
  schedulePayment: {
    amount: '25.00',
    amountType: 'OTHER',
    date: getToday().toISOString(),
    paymentSourceId: 998,
  },
  sendMFACode: {channel: 'sms'},
  updateAggregatorAccount: {accounts: []},
  updateCardStatus: {cardStatus: 'B'},
  updateChallengeEnrollment: {enrollmentId: 1},
  updateIncome: {annualIncome: 90000, employmentStatus: 'EMPLOYED', housingCost: 2000},
  updateManualPaymentSource: {nickname: 'Renamed'},
  updateMemberRepricingDecision: {},
  updateNotificationPreference: {active: true, notificationGroup: 'promotions', notificationMedia: 'push'},
  updateProductInteraction: {name: 'cashback_earned', lastInteractionType: 'completed', uuid: 'uuid'},
  updateSpendingPlan: {amount: 300, enable: true},
  updateUser: {values: {}},
  updateZentLineIncreaseOfferStatus: {offerId: '4', status: 'ACCEPTED'},
};

/** Lists that the store keeps: the answer's field, what tells its rows apart, and where they end up. */
const lists: [OperationName, field: string, id: string, kept: (state: RootState) => object][] = [
  ['getCardLinkedOffers', 'offerAuthEvents', 'uuid', state => state.cardLinkedOffers.offerAuthEvents],
  ['getCardLinkedOffersEarnings', 'earnings', 'uuid', state => state.cardLinkedOffers.earningsTransactions],
  ['getCashbackEarnings', 'earnings', 'uuid', state => state.cashback.earningsTransactions],
  ['getNotificationPreferences', 'preferences', 'notificationGroup', state => state.notificationPreferences],
  ['getPayments', 'payments', 'paymentUuid', state => state.payments.payments],
  ['getProcessorPayments', 'payments', 'id', state => state.processorPayments.entities.payments],
  ['getScheduledPayments', 'scheduledPayments', 'paymentId', state => state.scheduledPayments],
  ['paymentSources', 'paymentSources', 'id', state => state.paymentSources.paymentSources],
  ['paymentSources', 'pendingPaymentSources', 'id', state => state.paymentSources.pendingPaymentSources],
  ['transactions', 'transactions', 'id', state => state.transactions],
];

/** All but the one that always goes to an address of its own. */
const operations = (Object.keys(operationSchema) as OperationName[]).filter(
  name => name !== 'getServiceStatus',
);

/**
 * An operation's own initial values win; requestValues fills in where there are none, and an
 * operation in neither place is asked with undefined.
 */
const valuesOf = (operation: OperationName) =>
  operationSchema[operation].initialPayload?.().values ?? requestValues[operation];

const answerTo = async (operation: OperationName) =>
  operationSchema[operation].requestMethod(valuesOf(operation));

beforeAll(() => {
  // Members share their records, so a reducer that changed an answer would change other members' too.
  freezeDeep(personas);
  // Simulated latency is not what this is about.
  jest.spyOn(global, 'setTimeout').mockImplementation(run => setImmediate(run) as never);
});
afterAll(() => jest.restoreAllMocks());

test.each(Object.keys(personas))('the store reads every answer of persona %s without loss', async id => {
  Object.assign(runtimeFlags, {PROD: false, PERSONA: id});
  // Starts afresh for each persona but is carried through all operations, so later answers meet a
  // store that earlier ones have filled.
  let state = initialState;
  for (const operation of operations) {
    const {successActionType: type} = operationSchema[operation];
    const values = valuesOf(operation);
    // A sample answer may reject without a reason, so the new error names the operation that
    // failed.
    const payload = await answerTo(operation).catch(error => {
      throw new Error(`The sample member has no answer to ${operation}: ${error}`);
    });
    state = rootReducer(state, {type, payload, requestValues: values});

    // The operation stands in both arrays only so that a failed comparison shows its name. The
    // whole state is searched, and the first operation to bring in a bad value stops the test.
    expect([operation, unreadable(state)]).toEqual([operation, []]);
    for (const [, field, idField, kept] of lists.filter(([name]) => name === operation)) {
      // Rows that share an id count once: ids a, b, b must leave two entries in the store. An
      // answer without the field must leave none.
      const sent = new Set((payload[field] ?? []).map((row: Record<string, unknown>) => row[idField]));
      expect([operation, Object.keys(kept(state)).length]).toEqual([operation, sent.size]);
    }
  }
});

test('the test server knows every operation', async () => {
  // The spy from beforeAll is still in place here; requests to the server need timers that really
  // wait.
  jest.restoreAllMocks();
  const server = await startTestServer();
  Object.assign(runtimeFlags, {API: server.url, PERSONA: undefined});
  const {token} = await authenticateUser({
    values: {email: 'persona-202@ex.test', password: INITIAL_PASSWORD},
  });
  // Set after signing in, which yields the token. Every read returns it whatever the key, and set
  // and remove do nothing, so no operation can sign the member out for those that follow.
  outsideServices.storageInterface = {get: async () => token, remove: async () => {}, set: async () => {}};
  const unknown: string[] = [];
  for (const operation of operations) {
    // Some refuse these values, which is an answer too.
    const message = await answerTo(operation).catch(failure => failure?.body?.message);
    // Only a failure with this message counts. An answer object becomes '[object Object]' and a
    // failure without a message 'undefined', so neither is listed.
    if (String(message).startsWith('No such resource')) unknown.push(operation);
  }
  // Closed before the expectation, so that a failing one leaves no server running.
  await server.close();
  expect(unknown).toEqual([]);
});

/** Paths of invalid dates and of numbers that are none. */
function unreadable(value: unknown, path = ''): string[] {
  // Dates have to be caught before the walk below, since Object.entries finds nothing in them. An
  // invalid one turns into NaN; {a: [1, NaN]} gives ['.a.1'].
  if (value instanceof Date || typeof value === 'number') return Number.isNaN(Number(value)) ? [path] : [];
  if (typeof value !== 'object' || value === null) return [];
  // The walk has no guard against cycles, so the state must be a plain tree.
  return Object.entries(value).flatMap(([key, part]) => unreadable(part, `${path}.${key}`));
}

/**
 * In a module, writing to a frozen object throws, which turns a reducer's change into a test
 * failure. The isFrozen check ends the walk at parts already visited, shared or cyclic ones
 * included.
 */
function freezeDeep(value: unknown) {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return;
  // The value is frozen before its parts, so a cycle that leads back to it stops there.
  Object.values(Object.freeze(value)).forEach(freezeDeep);
}
