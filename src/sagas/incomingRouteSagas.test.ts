import {runSaga} from 'redux-saga';
import type {AppAction} from '#/actions/types';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {initialState} from '#/reducers/root';
import {everyOperationAt} from '#/reducers/root/meta/boundaryOperations';
import * as authToken from '#/services/authToken';
import {openAddressSaga, openAttributionLinkSaga, openNoticeSaga} from './incomingRouteSagas';

const host = 'https://app.tovra.example';
const refusedForCode = {
  error: '',
  errorBody: {reason: 'mfa'},
  responseCount: 1,
  status: FETCH_STATUS.FAIL,
};

/** What the store is told after something arrives while a path shows. */
async function actionsAfter(
  task: (...args: never[]) => Generator,
  arrival: unknown,
  {isCodeMissing = false, isSignedIn = true, location = '/app/settings'} = {},
) {
  jest.spyOn(authToken, 'getAuthTokenIfValid').mockResolvedValue(isSignedIn ? 'token' : null);
  const {meta, router, user} = initialState;
  const state = {
    ...initialState,
    ...(isCodeMissing && {meta: {...meta, boundaryOperations: everyOperationAt(refusedForCode)}}),
    router: {...router, location},
    user: {...user, isAuthTokenValid: isSignedIn},
  };
  const sent: AppAction[] = [];
  const io = {dispatch: (action: AppAction) => sent.push(action), getState: () => state};
  await runSaga(io, task as (arrival: unknown) => Generator, arrival).toPromise();
  return sent.map(({type, payload}) => [
    type,
    payload?.location ?? payload,
    payload?.locationModifierData ?? null,
  ]);
}

const route = (path: string, modifiers: object | null = null) => [['SET_ROUTE', path, modifiers]];
const afterSignIn = (path: string) => [['SET_REFERRER_LOCATION', path, null]];

test.each([
  ['a page', `${host}/app/perks?a=1`, {}, route('/app/perks')],
  [
    'a page behind the sign-in',
    `${host}/app/perks`,
    {isSignedIn: false, location: '/login'},
    afterSignIn('/app/perks'),
  ],
  [
    'a free page',
    `${host}/setup`,
    {isSignedIn: false, location: '/login'},
    route('/setup', {isFromDeeplink: true}),
  ],
  ['the page shown', `${host}/app`, {}, []],
  ['the home page from a page of its own', `${host}/app`, {location: '/onboarding'}, route('/app')],
  ['a token', `${host}/app/perks?token=t`, {}, [['INITIATE_FACTOR_TOKEN_VERIFICATION', 't', null]]],
  ['a page that a bank sends the member back to', `${host}/dashboard-oauth?oauth_state_id=1`, {}, []],
  ['a page that waits for a token, without one', `${host}/confirm`, {}, []],
  ['no page at all', `${host}/nowhere`, {}, []],
  [
    'a page while the sign-in waits for a code',
    `${host}/app/perks`,
    {isCodeMissing: true, location: '/mfa'},
    afterSignIn('/app/perks'),
  ],
  ['a token for somebody else', 'https://evil.example/confirm?token=t', {}, []],
])('a link to %s', async (_, address, state, actions) => {
  expect(await actionsAfter(openAddressSaga, address, state)).toEqual(actions);
});

test.each([
  ['one of our pages', {params: {$canonical_url: `${host}/setup`}}, route('/setup', {isFromDeeplink: true})],
  [
    'a foreign page',
    {params: {$canonical_url: 'https://a.example'}},
    [['OPEN_BROWSER_TAB', 'https://a.example', null]],
  ],
  ['nothing', {params: {'+clicked_branch_link': false}}, []],
  ['an error', {error: 'offline', params: {$canonical_url: `${host}/setup`}}, []],
])('an attribution link to %s', async (_, event, actions) => {
  expect(await actionsAfter(openAttributionLinkSaga, event)).toEqual(actions);
});

test.each<[Record<string, unknown>, unknown[]]>([
  [
    {notification_type: 'payment', route: '/app/payments', transactionId: '7'},
    route('/app/payments', {transactionId: '7'}),
  ],
  [{route: '/app/payments', transactionId: 7}, route('/app/payments')],
  [{route: ''}, route('')],
  [{route: '/nowhere'}, []],
  [{transactionId: '7'}, []],
])('a tap on the notice %j', async (data, actions) => {
  const record = jest.spyOn(analyticsEvents.PUSH_NOTIFICATION_CLICKED, 'record');
  expect(await actionsAfter(openNoticeSaga, data)).toEqual(actions);
  expect(record).toHaveBeenCalledWith({type: data.notification_type ?? 'empty_type'});
});
