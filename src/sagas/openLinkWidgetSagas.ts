import {withTimeout} from 'es-toolkit/promise';
import {Platform} from 'react-native';
import type {Action} from 'redux';
import {call, delay, put, race, select, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {
  deactivateModal,
  type OpenAggregatorWidgetArguments,
  openAggregatorWidgetPressed,
  setAggregatorReadinessStatus,
  setPlaidOAuthConnectionStatus,
} from '#/actions/creators';
import {postConnection} from '#/actions/requests';
import type {PayloadAction} from '#/actions/types';
import {createLinkToken} from '#/api/institutions';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {AGGREGATOR_READINESS_STATUSES, PlaidOAuthConnectionStatus} from '#/constants/institutions';
import {ModalName} from '#/constants/modalNames';
import type {LinkWidgetSettings} from '#/reducers/root/institutions';
import {aggregatorReadinessStatusSelector, linkWidgetSettingsSelector} from '#/selectors/institutions';
import {activeModalSelector} from '#/selectors/modals';
import {linkWidget} from '#/services/linkWidget';
import {pendingLink} from '#/services/linkWidget/storage';
import type {LinkDetails, LinkWidgetSession} from '#/services/linkWidget/types';
import {logError} from '#/services/logger';
import {withoutQuery} from '#/services/urls';

const {error, loadingNotYetStarted, ready} = AGGREGATOR_READINESS_STATUSES;
const {finalizing, noConnectionInProgress} = PlaidOAuthConnectionStatus;

const READINESS_TIMEOUT_MS = 5000;
/** A loader covers the page meanwhile. */
const TOKEN_TIMEOUT_MS = 20_000;

/** In browsers a press may come before the window has been set up. */
export function* handleAggregatorLoadingSaga({
  payload,
}: PayloadAction<{args: OpenAggregatorWidgetArguments}>) {
  const {isLeft, isReady} = yield* race({
    isLeft: take(isLoaderClosed),
    isReady: call(waitUntilReady),
    timeout: delay(READINESS_TIMEOUT_MS),
  });
  if (isLeft) return;
  if (isReady) {
    yield* put(openAggregatorWidgetPressed(payload.args));
    return;
  }
  // The pressed control opens the loader only after this press has been handled.
  yield* delay(0);
  if ((yield* select(activeModalSelector)) === ModalName.loaderModal) {
    yield* put(deactivateModal(ModalName.loaderModal));
  }
  yield* put({type: actionTypes.AGGREGATOR_LOAD_TIMEOUT});
}

/** By the member, who has thought better of it: the window must not come up over another page. */
const isLoaderClosed = (action: Action) =>
  action.type === actionTypes.DEACTIVATE_MODAL &&
  (action as ReturnType<typeof deactivateModal>).payload.modal === ModalName.loaderModal;

function* waitUntilReady() {
  let {plaid} = yield* select(aggregatorReadinessStatusSelector);
  while (plaid === loadingNotYetStarted) {
    yield* take(actionTypes.SET_AGGREGATOR_READINESS_STATUS);
    ({plaid} = yield* select(aggregatorReadinessStatusSelector));
  }
  return plaid === ready;
}

/** Shows the window and has the back-end connect the bank that the member linked there. */
export function* openLinkWidgetSaga({payload}: PayloadAction<OpenAggregatorWidgetArguments>) {
  // Who comes back from the bank's own sign-in has done all there is to do.
  yield* call('completingOAuthFlow' in payload ? openLinkWidget : openUntilLeft, payload);
}

function* openUntilLeft(args: OpenAggregatorWidgetArguments) {
  yield* race([call(openLinkWidget, args), take(isLoaderClosed)]);
}

function* openLinkWidget(args: OpenAggregatorWidgetArguments) {
  const settings = yield* waitForSettings();
  const isCompletingOAuth = 'completingOAuthFlow' in args;
  let opening: Promise<LinkWidgetSession> | undefined;
  let hasEnded = false;
  try {
    if (isCompletingOAuth) {
      // Before readiness is reported below, which would otherwise open the window once more.
      yield* put(setPlaidOAuthConnectionStatus(finalizing));
    }
    const link = yield* call(isCompletingOAuth ? resumeLink : startLink, settings, args);
    // Kept here, where a second press has ended the first: of two windows the later one may lead to the bank.
    yield* call(pendingLink.set, link);
    record('FETCHED_PLAID_AGGREGATOR');
    opening = linkWidget.open({
      token: link.token,
      receivedRedirectUri: isCompletingOAuth ? settings.oauthRedirectUri : null,
      onStep: details => record('EVENT', details),
    });
    const session = yield* call(() => opening!);
    record('LINK_MODAL_OPENED');
    yield* put(setAggregatorReadinessStatus({plaid: ready}));

    hasEnded = yield* call(followOutcome, session, link.aggregatorIdentifier);
  } catch (problem) {
    logError(problem, 'Opening the bank-linking window');
    if (!opening) record('FAILED_TO_FETCH_AGGREGATOR');
    record('LINK_FAILED');
    yield* put(setAggregatorReadinessStatus({plaid: error}));
    yield* put({type: actionTypes.AGGREGATOR_LOAD_TIMEOUT});
  } finally {
    opening?.then(
      session => {
        try {
          session.close();
          if (!hasEnded) record('LINK_MODAL_DISMISSED');
        } catch (problem) {
          logError(problem, 'Closing the bank-linking window');
          record('LINK_MODAL_FAILED_TO_DISMISS');
        }
      },
      () => {},
    );
    pendingLink.clear();
    if (isCompletingOAuth) yield* put(setPlaidOAuthConnectionStatus(noConnectionInProgress));
  }
}

/** Has the back-end connect what the member linked. Answers whether the window has ended as it should. */
function* followOutcome({outcome}: LinkWidgetSession, aggregatorIdentifier: string | null) {
  let failure: LinkEvent = 'LINK_FAILED_TO_EXIT';
  try {
    const {details, institutionName, publicToken} = yield* call(() => outcome);
    if (publicToken) {
      failure = 'PLAID_LINK_FAILED_TO_CONNECT_BANK_ACCOUNT';
      yield* put(postConnection({aggregatorIdentifier, institutionName, publicToken}));
    }
    record(publicToken ? 'LINK_SUCCEEDED' : 'LINK_EXITED', details);
    return true;
  } catch (problem) {
    logError(problem, 'Leaving the bank-linking window');
    record(failure);
    return false;
  }
}

type LinkEvent = keyof typeof analyticsEvents.PLAID_NATIVE_SDK;

/** Only the phones' window has events of its own. */
function record(event: LinkEvent, details?: LinkDetails) {
  if (Platform.OS !== 'web') analyticsEvents.PLAID_NATIVE_SDK[event].record(details);
}

/** On phones a press may come before the first load has set the window up. */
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
  const request = {
    aggregatorIdentifier,
    androidPackageName: settings.androidPackageName,
    ensureAuth: settings.ensureAuth,
    redirectUri: settings.oauthRedirectUri && withoutQuery(settings.oauthRedirectUri),
  };
  const {linkToken: token} = await withTimeout(() => createLinkToken(request), TOKEN_TIMEOUT_MS);
  return {aggregatorIdentifier, token};
}

/** The bank's own sign-in took the member to another page, so the window goes on with what was stored. */
async function resumeLink() {
  const link = await pendingLink.get();
  if (!link) throw new Error('No bank linking to go on with');
  return link;
}
