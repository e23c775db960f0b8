/*
 * Runs the real reducers and background tasks together and checks what a request, its failure, a
 * sign-out or a broken task leaves in the store. `cardRequest` builds an action whose promise
 * stays open until the test settles it, so a test can look at the state in between or sign out
 * first. The action must be dispatched before `answer` or `fail` is called, since the promise
 * exists only from then on.
 */
import type {OperationName} from '#/actions/operationSchema';
import type {AppAction} from '#/actions/types';
import {
  getOperationStatus,
  operationErrorSelector,
  operationRequiresMfaAuthSelector,
} from '#/selectors/operations';
import * as logger from '#/services/logger';
import {initialState} from './root';
import {createStoreFn} from './store';

/** A request of the card whose answer the test gives when it likes. */
function cardRequest(more: object = {}) {
  // Both are set when `requestMethod` runs; a second run would replace them, so each request needs
  // its own `cardRequest`.
  let answer!: (card: unknown) => void;
  let fail!: (failure: unknown) => void;
  const requestMethod = jest.fn(
    () =>
      new Promise((resolve, reject) => {
        answer = resolve;
        fail = reject;
      }),
  );
  // `more` is spread last and may replace a default, as the service status test does with
  // `successActionType`.
  const payload = {
    failureActionType: 'GET_CARD_FAILED',
    requestMethod,
    successActionType: 'GET_CARD_SUCCEEDED',
    ...more,
  };
  return {
    action: {type: 'GET_CARD', payload} as AppAction,
    // The inner arrow looks `answer` up when it is called; passed directly, it would still be
    // undefined here.
    answer: (card: unknown) => settle(() => answer(card)),
    fail: (failure: unknown) => settle(() => fail(failure)),
    requestMethod,
  };
}

/**
 * Promise callbacks run before the next `setImmediate`, so the tasks waiting for the answer have
 * dealt with it when this returns.
 */
async function settle(end: () => void) {
  end();
  await new Promise(setImmediate);
}

const statusOf = (store: ReturnType<typeof createStoreFn>, name: OperationName) =>
  getOperationStatus(store.getState(), name);

test('a request runs, and its progress and answer are in the store', async () => {
  const store = createStoreFn();
  const onSuccess = jest.fn();
  const request = cardRequest({onSuccess});
  store.dispatch(request.action);
  // No wait is needed: the dispatch runs the tasks up to the open promise before it returns.
  expect(statusOf(store, 'card')).toBe('FETCHING');
  expect(request.requestMethod).toHaveBeenCalledWith();

  await request.answer({status: 'B'});
  expect(statusOf(store, 'card')).toBe('SUCCESS');
  expect(store.getState().card.status).toBe('B');
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('a failure shows the text of the operation and keeps what the back-end answered', async () => {
  const store = createStoreFn();
  const request = cardRequest();
  store.dispatch(request.action);
  // The member must not read "Stack trace", yet the same failure still has to tell that a code is
  // required.
  await request.fail({body: {message: 'Stack trace', reason: 'mfa'}, status: 403, url: ''});
  expect(operationErrorSelector('card')(store.getState())).toBe("That didn't work. Please try again.");
  expect(operationRequiresMfaAuthSelector(store.getState())).toBe(true);

  // The start of a new request already clears the error and the demand for a code; this one is
  // never answered.
  store.dispatch(cardRequest().action);
  expect(operationErrorSelector('card')(store.getState())).toBeNull();
  expect(operationRequiresMfaAuthSelector(store.getState())).toBe(false);
});

test('an answer that arrives after a sign-out reaches nobody', async () => {
  const store = createStoreFn();
  const onSuccess = jest.fn();
  // One for each way a request can end, both still open at the sign-out.
  const [answered, failed] = [cardRequest({onSuccess}), cardRequest()];
  store.dispatch(answered.action);
  store.dispatch(failed.action);
  store.dispatch({type: 'LOGOUT', payload: {}});
  await answered.answer({status: 'B'});
  await failed.fail({status: 500});
  // `toBe` asks for the very same object, so not even an equal copy may have been written.
  expect(store.getState().card).toBe(initialState.card);
  expect(statusOf(store, 'card')).toBe('NOT_YET_FETCHED');
  expect(onSuccess).not.toHaveBeenCalled();
});

test('the state of the service is no secret of a member and arrives all the same', async () => {
  const store = createStoreFn();
  const request = cardRequest({successActionType: 'GET_SERVICE_STATUS_SUCCEEDED'});
  // Only the types differ from a card request; the late answer is stored although the member has
  // signed out meanwhile.
  store.dispatch({...request.action, type: 'GET_SERVICE_STATUS_REQUESTED'});
  store.dispatch({type: 'LOGOUT', payload: {}});
  await request.answer({values: [['ACTIVE', '', '', 'We are slow today']]});
  expect(store.getState().meta.notifications.serviceStatus).toBe('We are slow today');
});

test('a task that fails ends alone', async () => {
  const store = createStoreFn();
  const logError = jest.spyOn(logger, 'logError');
  store.dispatch({type: 'GET_CARD'}); // without the call that it should carry
  expect(logError).toHaveBeenCalledTimes(1);

  // Uses the same store on purpose: the broken action before it must not have stopped the task
  // that listens for the next one.
  const request = cardRequest();
  store.dispatch(request.action);
  expect(request.requestMethod).toHaveBeenCalled();
});

test('a sign-out leaves only what belongs to the run of the application', () => {
  const store = createStoreFn();
  // Fills slices that must be emptied along with the few values that must stay, so that either
  // mistake shows.
  const before: AppAction[] = [
    {type: 'INITIALIZE', payload: {pathname: '/app/perks', rememberedEmail: 'a@b.c'}},
    {type: 'GET_USER_PROFILE_SUCCEEDED', payload: {firstName: 'Ada'}},
    {type: 'GET_FEATURE_FLAGS_SUCCEEDED', payload: {featureFlags: {zent: true}}},
    {type: 'SET_ROUTE', payload: {location: '/app/payments', locationModifierData: {transactionId: '1'}}},
    {type: 'ACTIVATE_MODAL', payload: {modalName: 'fees'}},
    {type: 'DISMISS_MODAL', modalName: 'incomeUpdate'},
    {type: 'TOGGLE_AUTO_PAY_STATUS_MESSAGE_IS_EXPANDED'},
  ];
  for (const action of before) store.dispatch(action);
  store.dispatch({type: 'LOGOUT', payload: {isFromExpiredToken: true}});

  // These two keep a part of their values and are checked apart. `toEqual` treats an undefined
  // property as a missing one, so the rest can be compared with `initialState`.
  const {meta, router, ...slices} = store.getState();
  expect(slices).toEqual({...initialState, meta: undefined, router: undefined});
  // The start at /app/perks became the referrer on the move to /app/payments. Both paths stay
  // after an expired token, but the transaction id goes.
  expect(router).toEqual({
    location: '/app/payments',
    locationModifierData: null,
    referrerLocation: '/app/perks',
    searchParams: null,
  });
  // The remembered e-mail, the collapsed message and the dismissed modal stay; the open modal and
  // the feature flags do not.
  expect(meta).toEqual({
    ...initialState.meta,
    auth: {
      ...initialState.meta.auth,
      hasLoggedOut: true,
      loggedOutFromExpiredToken: true,
      rememberedEmail: 'a@b.c',
    },
    autoPayStatus: {isMessageExpanded: false},
    dismissedModals: ['incomeUpdate'],
  });

  // Unlike the expired token, a sign-out for idleness forgets the referrer.
  store.dispatch({type: 'LOGOUT', payload: {isFromIdle: true}});
  expect(store.getState().router.referrerLocation).toBeNull();
});

test('an action that concerns no slice leaves the very same state', () => {
  const store = createStoreFn();
  const before = store.getState();
  // A reducer that copies its state for an unknown action would fail here, even with equal
  // contents.
  store.dispatch({type: 'BROWSER_TAB_CLOSED'});
  expect(store.getState()).toBe(before);
});
