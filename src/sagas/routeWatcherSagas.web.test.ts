import {activateModal, setRoute} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ModalName} from '#/constants/modalNames';
import {initialState} from '#/reducers/root';
import {createStoreFn} from '#/reducers/store';
import * as authToken from '#/services/authToken';
import {runtimeFlags} from '#/services/runtimeFlags';

const storeOf = (isSignedIn: boolean) => {
  jest.spyOn(authToken, 'getAuthTokenIfValid').mockResolvedValue(isSignedIn ? 'token' : null);
  return createStoreFn({...initialState, user: {...initialState.user, isAuthTokenValid: isSignedIn}});
};
const shownAddress = () => window.location.pathname + window.location.search;

async function stepBack() {
  await new Promise(resolve => {
    window.addEventListener('popstate', resolve, {once: true});
    window.history.back();
  });
  await new Promise(resolve => setTimeout(resolve));
}

afterEach(() => jest.restoreAllMocks());

// The first test: stores of earlier ones would follow the browser's keys too.
test('the browser’s back key opens a signed-in page only with a session', async () => {
  jest.replaceProperty(runtimeFlags, 'PROD', true);
  const store = storeOf(true);
  store.dispatch(setRoute('/app/perks'));
  store.dispatch(setRoute('/setup'));
  const entries = window.history.length;
  await stepBack();
  expect(store.getState().router.location).toBe('/app/perks');
  expect(window.history).toHaveLength(entries);

  store.dispatch(setRoute('/setup'));
  jest.mocked(authToken.getAuthTokenIfValid).mockResolvedValue(null);
  await stepBack();
  expect(store.getState().router).toMatchObject({location: '/login', referrerLocation: '/app/perks'});
  expect(shownAddress()).toBe('/login');
  await stepBack();
  expect(shownAddress()).not.toBe('/app/perks');
});

test('the browser’s back key does not show the sign-in form to a signed-in member', async () => {
  jest.replaceProperty(runtimeFlags, 'PROD', true);
  const store = storeOf(false);
  store.dispatch(setRoute('/login'));
  store.dispatch(setRoute('/mfa'));
  store.dispatch(setRoute('/app/perks'));
  await stepBack();
  await stepBack();
  expect(store.getState().router.location).toBe('/app/perks');
  expect(shownAddress()).toBe('/app/perks');
});

test('the sheets of a page go with it when a key of the browser leads to another one', async () => {
  const store = storeOf(true);
  store.dispatch(setRoute('/app/settings'));
  store.dispatch(setRoute('/app/settings/personal'));
  store.dispatch(activateModal({modalName: ModalName.editEmailAddress}));
  await stepBack();
  expect(store.getState()).toMatchObject({meta: {modals: []}, router: {location: '/app/settings'}});
});

test.each([
  [false, '/login', '/login?persona=201'],
  [true, '/login', '/login'],
])('the parameters of the page travel along, live application: %s', (isLive, path, address) => {
  jest.replaceProperty(runtimeFlags, 'PROD', isLive);
  const record = jest.spyOn(analyticsEvents.SCREEN_VIEWED, 'record');
  window.history.replaceState(null, '', '/?persona=201');
  storeOf(false).dispatch(setRoute(path));
  expect(shownAddress()).toBe(address);
  expect(record).toHaveBeenCalledWith({pathname: path});
});
