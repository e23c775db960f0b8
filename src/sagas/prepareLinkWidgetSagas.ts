import {Platform} from 'react-native';
import {call, put, select} from 'typed-redux-saga';
import {
  initializeAggregatorWidget,
  openAggregatorWidgetPressed,
  setAggregatorReadinessStatus,
  setPlaidOAuthState,
} from '#/actions/creators';
import {AGGREGATOR_READINESS_STATUSES, PlaidOAuthConnectionStatus} from '#/constants/institutions';
import {
  aggregatorReadinessStatusSelector,
  linkWidgetSettingsSelector,
  plaidOAuthConnectionStatusSelector,
  plaidOAuthStateSelector,
} from '#/selectors/institutions';
import {isImpersonatingSelector} from '#/selectors/meta';
import {interruptedPayment} from '#/services/interruptedPayment';
import {
  getAndroidPackageName,
  getPlaidOAuthRedirectUri,
  getPlaidOAuthReturnUrl,
} from '#/services/linkWidget/oauth';
import {clearAggregatorState, pendingLink} from '#/services/linkWidget/storage';

const {ready} = AGGREGATOR_READINESS_STATUSES;
const {finalizing} = PlaidOAuthConnectionStatus;

/** Sets the bank-linking window up for a member. Staff who are signed in as the member link no banks. */
export function* initializePlaidLink() {
  if (yield* select(isImpersonatingSelector)) {
    yield* put(setPlaidOAuthState({oauthStateId: null}));
    return;
  }
  const isAndroid = Platform.OS === 'android';
  const oauthState = yield* select(plaidOAuthStateSelector);
  yield* put(
    initializeAggregatorWidget({
      androidPackageName: isAndroid ? getAndroidPackageName() : null,
      ensureAuth: true,
      oauthRedirectUri: isAndroid ? null : getPlaidOAuthRedirectUri(getPlaidOAuthReturnUrl(), oauthState),
    }),
  );
}

/** What the window is made of is fetched by the pages that open it, so that no other page waits for it. */
export function* reportReadySaga() {
  yield* put(setAggregatorReadinessStatus({plaid: ready}));
}

/** The member came back from a bank's own sign-in: the window goes on with it as soon as it can. */
export function* finalizePlaidOAuthConnection() {
  const {plaid} = yield* select(aggregatorReadinessStatusSelector);
  const isFinalizing = (yield* select(plaidOAuthConnectionStatusSelector)) === finalizing;
  if (plaid === ready && !isFinalizing && (yield* select(plaidOAuthStateSelector))) {
    yield* put(openAggregatorWidgetPressed({completingOAuthFlow: true}));
  }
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
  yield* call(interruptedPayment.clear);
}

/** A form that has been saved must not come back as it was before a detour to a bank. */
export function* forgetReturnSaga() {
  yield* call(clearAggregatorState);
}
