import {call, fork, put, select, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {initiateFactorTokenVerification, openBrowserTab} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {findMatchingRoute} from '#/constants/findMatchingRoute';
import {nonAuthedPaths, routerPaths} from '#/constants/routerPaths';
import {routerLocationSelector} from '#/selectors/router';
import {listenToAttributionLinks} from '#/services/attribution';
import {ExternalLinkManager} from '#/services/attribution/externalLinkManager';
import type {AttributionEvent} from '#/services/attribution/types';
import {getNativeDeepLinkPath, getQuery, isOwnAddress} from '#/services/deepLinks';
import {listenToAddresses} from '#/services/links';
import {withoutTokensInside} from '#/services/linkTokens';
import {logWarning} from '#/services/logger';
import {pushNotifications} from '#/services/pushNotifications';
import type {NoticeData} from '#/services/pushNotifications/types';
import {convertSearchToParams} from '#/services/urls';
import {onEvents} from './onEvents';
import {openRouteSaga} from './openRouteSaga';
import {endOverdueSession} from './sessionTimeSaga';

/** What reaches a running phone application from outside leads to a route, and does nothing more. */
export function* watchIncomingRoutes() {
  // The address that opened the application belongs to the start.
  yield* take(actionTypes.INITIALIZE);
  yield* fork(onEvents<string>, listenToAddresses, inTime(openAddressSaga));
  yield* fork(onEvents<AttributionEvent>, listenToAttributionLinks, inTime(openAttributionLinkSaga));
  yield* fork(onEvents<NoticeData>, pushNotifications.listenToTaps, inTime(openNoticeSaga));
}

/** Phones tell of a link before they say that the member is back, whose session may have ended meanwhile. */
const inTime = <Event>(task: (event: Event) => Generator) =>
  function* openAfterSessionEnd(event: Event) {
    if (yield* call(endOverdueSession)) yield* take(actionTypes.AUTH_TOKEN_STORAGE_CLEARED);
    yield* call(task, event);
  };

export function* openAddressSaga(address: string) {
  const {token} = convertSearchToParams(getQuery(address));
  if (token && isOwnAddress(address)) {
    yield* put(initiateFactorTokenVerification(token));
    return;
  }
  const path = getNativeDeepLinkPath(address);
  // Some addresses of ours are for others to hear of, such as the one by which a bank hands the member back.
  if (!path || !findMatchingRoute(path)) return;
  // This one only tells that a token is checked. A mail program may have cut it off.
  if (path === routerPaths.confirmPasswordReset) return;
  const shownRoute = findMatchingRoute(yield* select(routerLocationSelector));
  if (shownRoute && path === routerPaths[shownRoute]) return;
  // Marked like this, a free page that a link opened is not replaced by the one that the start chooses.
  yield* call(openRouteSaga, path, nonAuthedPaths.includes(path) ? {isFromDeeplink: true} : undefined);
}

export function* openAttributionLinkSaga(event: AttributionEvent) {
  if (!event.params || event.error) {
    logWarning('Branch link handled but had invalid event');
    return;
  }
  analyticsEvents.APP_OPENED_BY_LINK.record(withoutTokensInside(event.params));
  const address = ExternalLinkManager.getUrlFromBranchEvent(event);
  if (!address) return;
  if (getNativeDeepLinkPath(address)) yield* call(openAddressSaga, address);
  else yield* put(openBrowserTab(address));
}

export function* openNoticeSaga({notification_type: type, route, transactionId}: NoticeData) {
  analyticsEvents.PUSH_NOTIFICATION_CLICKED.record({type: typeof type === 'string' ? type : 'empty_type'});
  if (typeof route !== 'string' || !findMatchingRoute(route)) return;
  const isAboutTransaction = typeof transactionId === 'string' && !nonAuthedPaths.includes(route);
  yield* call(openRouteSaga, route, isAboutTransaction ? {transactionId} : undefined);
}
