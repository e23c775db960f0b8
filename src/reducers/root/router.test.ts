import {actionTypes} from '#/actions/actionTypes';
import {getLocationModifierFromSearchParams, routerInitialState, routerReducer} from './router';

const setRoute = (location: string, locationModifierData?: object) => ({
  type: actionTypes.SET_ROUTE,
  payload: {location, locationModifierData},
});

test('a deep link wins over the route that the start chooses, until the member moves on', () => {
  const start = setRoute('/login', {isFromInitialization: true});
  const linked = routerReducer(routerInitialState, setRoute('/recover-account', {isFromDeeplink: true}));
  expect(routerReducer(linked, start)).toBe(linked);

  const moved = routerReducer(linked, setRoute('/splash'));
  expect(moved).toMatchObject({location: '/splash', locationModifierData: null});
  expect(routerReducer(moved, start).location).toBe('/login');
});

test('a start without a path keeps the page asked for earlier, but no old query', () => {
  const state = {...routerInitialState, referrerLocation: '/app/perks', searchParams: {transactionId: '1'}};
  const next = routerReducer(state, {type: actionTypes.INITIALIZE, payload: {}});
  expect(next).toMatchObject({referrerLocation: '/app/perks', searchParams: null});
});

test.each([
  [{transactionId: 42}, {transactionId: '42'}],
  [{transactionId: ''}, null],
  [{}, null],
  [null, null],
])('the query %j gives the modifiers %j', (searchParams, modifiers) => {
  expect(getLocationModifierFromSearchParams(searchParams)).toEqual(modifiers);
});
