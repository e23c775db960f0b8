import {call, put, select, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {
  initializeAggregatorWidget,
  type OpenAggregatorWidgetArguments,
  setAggregatorReadinessStatus,
  setPlaidOAuthConnectionStatus,
} from '#/actions/creators';
import {postConnection} from '#/actions/requests';
import type {PayloadAction} from '#/actions/types';
import {createLinkToken} from '#/api/institutions';
import {AGGREGATOR_READINESS_STATUSES, PlaidOAuthConnectionStatus} from '#/constants/institutions';
import type {LinkWidgetSettings} from '#/reducers/root/institutions';
import {linkWidgetSettingsSelector} from '#/selectors/institutions';
import {linkWidget} from '#/services/linkWidget';
import {clearAggregatorState, pendingLink} from '#/services/linkWidget/storage';
import {logError} from '#/services/logger';
import {withoutQuery} from '#/services/urls';
import {makeSessionTest, untilSignOut} from './session';

const {error, ready} = AGGREGATOR_READINESS_STATUSES;

/** Loads what the bank-linking window needs, and tells whether it can be opened. */
export function* prepareLinkWidgetSaga() {
  const isSameSession = yield* makeSessionTest();
  let plaid: typeof error | typeof ready = ready;
  try {
    yield* call(linkWidget.prepare);
  } catch (problem) {
    logError(problem);
    plaid = error;
  }
  if (isSameSession()) yield* put(setAggregatorReadinessStatus({plaid}));
}

/** The member was told to try again, so the window is made ready for that. */
export function* prepareNextAttemptSaga() {
  const settings = yield* select(linkWidgetSettingsSelector);
  if (settings) yield* put(initializeAggregatorWidget(settings));
}

/** What one member left half-way at a bank must not be finished for the next. */
export function* forgetLinkSaga() {
  yield* call(clearAggregatorState);
  yield* call(pendingLink.clear);
}

/** Shows the window and has the back-end connect the bank that the member linked there. */
export function* openLinkWidgetSaga({payload}: PayloadAction<OpenAggregatorWidgetArguments>) {
  yield* untilSignOut(openLinkWidget, payload);
}

function* openLinkWidget(args: OpenAggregatorWidgetArguments) {
  const settings = yield* waitForSettings();
  const isCompletingOAuth = 'completingOAuthFlow' in args;
  let opening: ReturnType<typeof linkWidget.open> | undefined;
  try {
    if (isCompletingOAuth) {
      // Before readiness is reported below, which would otherwise open the window once more.
      yield* put(setPlaidOAuthConnectionStatus(PlaidOAuthConnectionStatus.finalizing));
    }
    const link = yield* call(isCompletingOAuth ? resumeLink : startLink, settings, args);
    opening = linkWidget.open({
      token: link.token,
      receivedRedirectUri: isCompletingOAuth ? settings.oauthRedirectUri : null,
    });
    const session = yield* call(() => opening!);
    yield* put(setAggregatorReadinessStatus({plaid: ready}));

    const publicToken = yield* call(() => session.publicToken);
    if (publicToken) {
      yield* put(postConnection({aggregatorIdentifier: link.aggregatorIdentifier, publicToken}));
    }
  } catch (problem) {
    logError(problem);
    yield* put(setAggregatorReadinessStatus({plaid: error}));
    yield* put({type: actionTypes.AGGREGATOR_LOAD_TIMEOUT});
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

/** A press may come before the first load has set the window up. */
function* waitForSettings() {
  let settings = yield* select(linkWidgetSettingsSelector);
  while (!settings) {
    yield* take(actionTypes.SET_AGGREGATOR_READINESS_STATUS);
    settings = yield* select(linkWidgetSettingsSelector);
  }
  return settings;
}

async function startLink(settings: LinkWidgetSettings, args: OpenAggregatorWidgetArguments) {
  const aggregatorIdentifier = 'aggregatorIdentifier' in args ? args.aggregatorIdentifier : null;
  const {linkToken: token} = await createLinkToken({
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
  if (!link) throw new Error('No bank linking to go on with');
  return link;
}
