/*
 * Builds a Redux store with the real reducer and saga for linked banks, on top of an in-memory
 * device storage and a mocked back-end. An action is recorded, then reduced, then seen by the
 * saga, whose own actions take the same path. The back-end is set for the whole module, so
 * creating a second store redirects the calls of the first one too.
 */
import {applyMiddleware, legacy_createStore} from 'redux';
import createSagaMiddleware from 'redux-saga';
import type {AppAction} from '#/actions/types';
import {initialize} from '../telemetry';
import {initializeAggregatorWidget} from './actions';
import {type AggregatorApi, setDevelopmentAggregatorApi} from './api';
import {institutionReducer} from './reducer';
import {institutionSaga} from './saga';
import type {InstitutionAccount, InstitutionConnection, InstitutionsState} from './types';

export const connection: InstitutionConnection = {
  connectionId: 7,
  aggregatorIdentifier: 'item-7',
  aggregatorType: 'plaid',
  institutionLogo: null,
  institutionName: 'First Bank',
  institutionPrimaryColor: null,
  status: 'good',
};

/**
 * Its connectionId matches the connection above, so removing bank 7 removes this account as well.
 */
export const account: InstitutionAccount = {
  id: 1,
  connectionId: 7,
  balance: 100,
  depositoryType: 'checking',
  isHidden: false,
  lastFour: '1234',
  lastSuccessfulUpdate: '2021-03-05T12:00:00Z',
  nickname: null,
  tovraCategory: 'Cash',
  tovraType: 'Asset',
  userSetName: 'Rent',
};

/** A store of linked banks alone, with a back-end and a device that tests look into. */
export function createTestStore() {
  const stored = new Map<string, string>();
  initialize({
    storageInterface: {
      // A missing key reads as null, not as the undefined that a Map gives.
      get: async key => stored.get(key) ?? null,
      set: async (key, value) => void stored.set(key, value),
      remove: async key => void stored.delete(key),
    },
  });
  // With satisfies the object is checked against the interface but keeps its mock types, so tests
  // can still call mockResolvedValue and the like.
  const api = {
    getConnections: jest.fn(async () => [connection]),
    getAccounts: jest.fn(async () => [account]),
    hasDepositoryAccount: jest.fn(async () => true),
    createLinkToken: jest.fn(async () => 'link-token'),
    postConnection: jest.fn(async () => connection),
    deleteConnection: jest.fn(async () => undefined),
    updateAccounts: jest.fn(async () => undefined),
  } satisfies AggregatorApi;
  setDevelopmentAggregatorApi(async () => api);

  const actions: AppAction[] = [];
  const sagaMiddleware = createSagaMiddleware();
  const store = legacy_createStore(
    (state: {institutions: InstitutionsState} | undefined, action: AppAction) => ({
      institutions: institutionReducer(state?.institutions, action),
    }),
    applyMiddleware(
      () => next => action => {
        // Recorded before it is passed on, so the list follows the order of dispatch and includes
        // what the saga puts.
        actions.push(action as AppAction);
        return next(action);
      },
      sagaMiddleware,
    ),
  );
  // The middleware has to be attached to a store before a saga can run, so this follows the
  // creation of the store.
  sagaMiddleware.run(institutionSaga);

  return {
    api,
    stored,
    actions,
    dispatch: (action: AppAction) => store.dispatch(action),
    // A function, because the reducer replaces the state object and a value read once would go
    // stale.
    institutions: () => store.getState().institutions,
    /** Sets the bank-linking window up and lets everything that is under way settle. */
    async prepareWidget(oauthRedirectUri: string | null = 'https://app.tovra.example/dashboard-oauth') {
      store.dispatch(
        initializeAggregatorWidget({ensureAuth: true, oauthRedirectUri, androidPackageName: null}),
      );
      await settle();
    },
  };
}

/**
 * Promise callbacks that are already due run before the timer fires, so chains of resolved mocks
 * finish within the 5 ms. It needs real timers; with fake ones it would wait until they are
 * advanced.
 */
export const settle = () => new Promise(resolve => setTimeout(resolve, 5));
