import {Platform} from 'react-native';
import {call, put, select} from 'typed-redux-saga';
import {setRoute} from '#/actions/creators';
import type {PayloadAction} from '#/actions/types';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {findMatchingRoute} from '#/constants/findMatchingRoute';
import {nonAuthedPaths, routerPaths} from '#/constants/routerPaths';
import {monthStatusSelector} from '#/selectors/insights';
import {routerLocationSelector} from '#/selectors/router';
import {history} from '#/services/history';
import {addressOf} from '#/services/history/addressOf';
import type {HistoryLocation} from '#/services/history/types';
import {withoutQuery} from '#/services/urls';
import {closeSheets} from './closeSheets';
import {fetchInsightsData} from './fetchInsightsDataSaga';
import {startOnboardingOnEntry} from './onboardingSaga';
import {onEvents} from './onEvents';
import {openRouteSaga} from './openRouteSaga';

/** What every change of the route brings with it. */
export function* handleRouteChange({payload: {location}}: PayloadAction<{location: string}>) {
  analyticsEvents.SCREEN_VIEWED.record({pathname: withoutQuery(location)});
  if (Platform.OS === 'web') mirrorInHistory(location);
  yield* call(startOnboardingOnEntry);
  yield* call(fetchInsightsOnEntry);
}

/** Follows the browser's keys for back and forward. */
export function* watchHistory() {
  yield* call(onEvents<HistoryLocation>, history.listen, function* follow({pathname}: HistoryLocation) {
    const shown = yield* select(routerLocationSelector);
    if (isSignedInPage(shown) && !isSignedInPage(pathname)) {
      // The sign-in form would look like a sign-out, while the key for forward still opened the account.
      history.replace(addressOf(shown));
      return;
    }
    const isOpen = yield* call(openRouteSaga, pathname);
    if (isOpen) return;
    yield* call(closeSheets);
    // Pushed on top of the refused page, the login screen would hold the member between the two for ever.
    history.replace(routerPaths.login + history.location.search);
    yield* put(setRoute(routerPaths.login));
  });
}

const isSignedInPage = (location: string) =>
  !nonAuthedPaths.includes(location) && location !== routerPaths.mfa && findMatchingRoute(location) !== null;

function mirrorInHistory(location: string): void {
  const {pathname, search} = history.location;
  if (location !== pathname && location !== pathname + search) history.push(addressOf(location));
}

/** Spending is large, so it loads only with the first visit of its page. What has failed then is asked for again. */
function* fetchInsightsOnEntry() {
  const location = yield* select(routerLocationSelector);
  const status = yield* select(monthStatusSelector);
  const isMissing = status === FETCH_STATUS.NOT_YET_FETCHED || status === FETCH_STATUS.FAIL;
  if (location.startsWith(routerPaths.insights) && isMissing) yield* call(fetchInsightsData);
}
