import {call, put, race, select, spawn, take, takeEvery, takeLatest} from 'typed-redux-saga';
import type {PayloadAction} from '#/actions/types';
import {logError} from '../logger';
import {withoutQuery} from '../urls';
import {
  initializeAggregatorWidget,
  setAggregatorReadinessStatus,
  setPlaidOAuthConnectionStatus,
} from './actions';
import {type AggregatorApi, getAggregatorApi} from './api';
import {linkWidget} from './linkWidget';
import {institutionAccountsSelector} from './selectors';
import {clearAggregatorState, pendingLink} from './storage';
import {
  AGGREGATOR_READINESS_STATUSES,
  type AggregatorAccountUpdate,
  type InitializeAggregatorWidgetPayload,
  type OpenAggregatorWidgetArguments,
  PlaidOAuthConnectionStatus,
} from './types';

/** Serves everything about linked banks; it runs as long as the store does. */
export function* institutionSaga() {
  yield* takeLatest('FETCH_CONNECTIONS', function* () {
    yield* report('FETCH_CONNECTIONS', api => api.getConnections());
  });
  yield* takeLatest('FETCH_AGGREGATOR_ACCOUNTS', function* () {
    yield* report('FETCH_AGGREGATOR_ACCOUNTS', api => api.getAccounts());
  });
  yield* takeLatest('CHECK_ACCOUNTS_FOR_DEPOSITORY', function* () {
    yield* report('CHECK_ACCOUNTS_FOR_DEPOSITORY', api => api.hasDepositoryAccount());
  });
  yield* takeEvery('DELETE_CONNECTION', deleteConnectionSaga);
  yield* takeEvery('UPDATE_AGGREGATOR_ACCOUNT', updateAccountSaga);
  yield* takeEvery('BATCH_UPDATE_AGGREGATOR_ACCOUNT', updateAccountsSaga);

  const widget: Widget = {settings: null};
  yield* takeLatest('INITIALIZE_AGGREGATOR_WIDGET', initializeWidgetSaga, widget);
  yield* takeLatest('OPEN_AGGREGATOR_WIDGET_PRESSED', openWidgetUntilSignOutSaga, widget);
  yield* takeEvery('AGGREGATOR_LOAD_TIMEOUT', prepareNextAttemptSaga, widget);
  yield* takeEvery(['LOGIN_SUCCEEDED', 'LOGOUT'], forgetMemberSaga, widget);
}

type Call =
  | 'FETCH_CONNECTIONS'
  | 'FETCH_AGGREGATOR_ACCOUNTS'
  | 'CHECK_ACCOUNTS_FOR_DEPOSITORY'
  | 'POST_CONNECTION'
  | 'DELETE_CONNECTION'
  | 'UPDATE_AGGREGATOR_ACCOUNT'
  | 'BATCH_UPDATE_AGGREGATOR_ACCOUNT';

/** Makes a call and tells the store how it ended. An answer that comes after a sign-out is dropped. */
function* report<Answer>(name: Call, request: (api: AggregatorApi) => Promise<Answer>) {
  try {
    const {outcome} = yield* race({
      outcome: call(async () => ({answer: await request(await getAggregatorApi())})),
      signedOut: take('LOGOUT'),
    });
    if (outcome) {
      yield* put({type: `${name}_SUCCEEDED`, payload: outcome.answer});
    }
  } catch (error) {
    logError(error, name);
    yield* put({type: `${name}_FAILED`});
  }
}

function* deleteConnectionSaga({payload: connectionId}: PayloadAction<number>) {
  yield* report('DELETE_CONNECTION', async api => {
    await api.deleteConnection(connectionId);
    return connectionId;
  });
}

function* updateAccountSaga({payload: update}: PayloadAction<AggregatorAccountUpdate>) {
  yield* report('UPDATE_AGGREGATOR_ACCOUNT', async api => {
    await api.updateAccounts([update]);
    return [update];
  });
}

/** The list of hidden accounts knows no names, so each account goes out with the one it has. */
function* updateAccountsSaga({payload}: PayloadAction<AggregatorAccountUpdate[]>) {
  const accounts = yield* select(institutionAccountsSelector);
  const names = new Map(accounts.map(({id, userSetName}) => [id, userSetName]));
  const updates = payload.map(update => ({...update, userSetName: names.get(update.id) ?? null}));
  yield* report('BATCH_UPDATE_AGGREGATOR_ACCOUNT', async api => {
    await api.updateAccounts(updates);
    return updates;
  });
}

interface Widget {
  /** How the signed-in member's bank-linking window is set up; null before that. */
  settings: InitializeAggregatorWidgetPayload | null;
}

const {error, ready} = AGGREGATOR_READINESS_STATUSES;

function* initializeWidgetSaga(widget: Widget, {payload}: PayloadAction<InitializeAggregatorWidgetPayload>) {
  widget.settings = payload;
  let plaid: typeof error | typeof ready = ready;
  try {
    yield* call(linkWidget.prepare);
  } catch (problem) {
    logError(problem);
    plaid = error;
  }
  const isStillSignedIn = widget.settings !== null;
  if (isStillSignedIn) {
    yield* put(setAggregatorReadinessStatus({plaid}));
  }
}

/** A session may also end without a sign-out. What it left half-way at a bank must not be finished for the next. */
function* forgetMemberSaga(widget: Widget) {
  widget.settings = null;
  yield* call(clearAggregatorState);
  yield* call(pendingLink.clear);
}

/** The member was told to try again, so the window is made ready for that. */
function* prepareNextAttemptSaga({settings}: Widget) {
  if (settings) {
    yield* put(initializeAggregatorWidget(settings));
  }
}

function* openWidgetUntilSignOutSaga(widget: Widget, action: PayloadAction<OpenAggregatorWidgetArguments>) {
  yield* race([call(openWidgetSaga, widget, action.payload), take('LOGOUT')]);
}

/** Shows the window and has the back-end connect the bank that the member linked there. */
function* openWidgetSaga(widget: Widget, args: OpenAggregatorWidgetArguments) {
  while (!widget.settings) {
    yield* take('SET_AGGREGATOR_READINESS_STATUS');
  }
  const isCompletingOAuth = 'completingOAuthFlow' in args;
  let opening: ReturnType<typeof linkWidget.open> | undefined;
  try {
    if (isCompletingOAuth) {
      // Before readiness is reported below, which would otherwise open the window once more.
      yield* put(setPlaidOAuthConnectionStatus(PlaidOAuthConnectionStatus.finalizing));
    }
    const link = yield* call(isCompletingOAuth ? resumeLink : startLink, widget.settings, args);
    opening = linkWidget.open({
      token: link.token,
      receivedRedirectUri: isCompletingOAuth ? widget.settings.oauthRedirectUri : null,
    });
    const session = yield* call(() => opening!);
    yield* put(setAggregatorReadinessStatus({plaid: ready}));

    const publicToken = yield* call(() => session.publicToken);
    if (publicToken) {
      // Goes on by itself: the member may open the window for the next bank meanwhile.
      yield* spawn(postConnectionSaga, publicToken, link.aggregatorIdentifier);
    }
  } catch (problem) {
    logError(problem);
    yield* put(setAggregatorReadinessStatus({plaid: error}));
    yield* put({type: 'AGGREGATOR_LOAD_TIMEOUT'});
  } finally {
    opening?.then(
      session => session.close(),
      () => {},
    );
    pendingLink.clear();
    if (isCompletingOAuth) {
      yield* put(setPlaidOAuthConnectionStatus(PlaidOAuthConnectionStatus.noConnectionInProgress));
    }
  }
}

async function startLink(settings: InitializeAggregatorWidgetPayload, args: OpenAggregatorWidgetArguments) {
  const aggregatorIdentifier = 'aggregatorIdentifier' in args ? args.aggregatorIdentifier : null;
  const api = await getAggregatorApi();
  const token = await api.createLinkToken({
    aggregatorIdentifier,
    androidPackageName: settings.androidPackageName,
    ensureAuth: settings.ensureAuth,
    redirectUri: settings.oauthRedirectUri && withoutQuery(settings.oauthRedirectUri),
  });
  const link = {aggregatorIdentifier, token};
  await pendingLink.set(link);
  return link;
}

/** The bank's own sign-in took the member to another page, so the window goes on with what was stored. */
async function resumeLink() {
  const link = await pendingLink.get();
  if (!link) {
    throw new Error('No bank linking to go on with');
  }
  return link;
}

function* postConnectionSaga(publicToken: string, aggregatorIdentifier: string | null) {
  yield* put({type: 'POST_CONNECTION'});
  yield* report('POST_CONNECTION', api => api.postConnection({aggregatorIdentifier, publicToken}));
}
