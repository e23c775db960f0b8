import {BackHandler, Platform, Text} from 'react-native';
import {legacy_createStore} from 'redux';
import {activateModal, setRoute} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {routerPaths} from '#/constants/routerPaths';
import {initialState, rootReducer} from '#/reducers/root';
import type {AppStore} from '#/reducers/store';
import {act, press, render, screen} from '#/testing';
import {AppProviders} from './AppProviders';
import {modals} from './modals';

// The rest of the later part wants a device.
jest.mock('./loadLaterPart', () => ({
  loadLaterPart: async () => ({loadScreens: () => import('./ReduxModal')}),
}));

const {freezeCard, referFriend, vantageScore} = ModalName;

const backHandlers: (() => unknown)[] = [];

beforeEach(() => {
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    backHandlers.push(handler);
    return {remove: () => backHandlers.splice(backHandlers.indexOf(handler), 1)};
  });
  modals[vantageScore] = ({cancelAction}) => <Text onPress={cancelAction}>About the score</Text>;
  modals[referFriend] = () => <Text>Tell your friends</Text>;
  modals[freezeCard] = () => {
    throw new Error('broken modal');
  };
});

afterEach(() => jest.restoreAllMocks());

async function openModal(modalName: 'freezeCard' | 'vantageScore', isDismissible = true) {
  const store = legacy_createStore(rootReducer, initialState) as AppStore;
  await render(<AppProviders store={store} />);
  const dispatch = (action: Parameters<AppStore['dispatch']>[0]) =>
    act(async () => void store.dispatch(action));
  await dispatch(activateModal({isDismissible, modalName}));
  return {dispatch, openModals: () => store.getState().meta.modals.map(({name}) => name)};
}

const pressOutside = () => act(async () => press(screen.getByTestId('modal-outside')));

const pressBackKey = () =>
  act(async () => {
    if (Platform.OS === 'web') {
      document.body.dispatchEvent(new KeyboardEvent('keydown', {bubbles: true, key: 'Escape'}));
    } else {
      backHandlers.at(-1)?.();
    }
  });

test('a tap beside the sheet closes a modal that may be dismissed, the back key every one', async () => {
  const {dispatch, openModals} = await openModal(vantageScore);
  expect(screen.getByText('About the score')).toBeTruthy();
  await pressOutside();
  expect(openModals()).toEqual([]);
  expect(screen.queryByText('About the score')).toBeNull();

  await dispatch(activateModal({isDismissible: false, modalName: vantageScore}));
  await pressOutside();
  expect(openModals()).toEqual([vantageScore]);
  await pressBackKey();
  expect(openModals()).toEqual([]);
});

test('the modal opened last shows; closing it shows the one before', async () => {
  const {dispatch, openModals} = await openModal(vantageScore);
  await dispatch(activateModal({modalName: referFriend}));
  expect(screen.getByText('Tell your friends')).toBeTruthy();
  expect(screen.queryByText('About the score')).toBeNull();
  await pressOutside();
  expect(openModals()).toEqual([vantageScore]);
  await act(async () => press(screen.getByText('About the score')));
  expect(openModals()).toEqual([]);
});

test('a sheet that is opened again stays when a request of the one before ends', async () => {
  const closers: (() => void)[] = [];
  modals[vantageScore] = ({cancelAction}) => {
    closers.push(cancelAction);
    return <Text>About the score</Text>;
  };
  const {dispatch, openModals} = await openModal(vantageScore);
  const [closeFirst] = closers;
  await pressBackKey();
  await dispatch(activateModal({modalName: vantageScore}));
  await act(async () => closeFirst!());
  expect(openModals()).toEqual([vantageScore]);
  await act(async () => closers.at(-1)!());
  expect(openModals()).toEqual([]);
});

test('a modal without content leaves the one beneath to the member', async () => {
  const {dispatch, openModals} = await openModal(vantageScore);
  await dispatch(activateModal({modalName: 'unheardOf' as 'vantageScore'}));
  expect(screen.getByText('About the score')).toBeTruthy();
  expect(openModals()).toEqual([vantageScore]);
});

test('a modal that throws can be closed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const {openModals} = await openModal(freezeCard);
  expect(screen.getByRole('alert')).toBeTruthy();
  await pressBackKey();
  expect(openModals()).toEqual([]);
});

test('nothing covers the page on which members verify their identity', async () => {
  const {dispatch} = await openModal(vantageScore);
  await dispatch(setRoute(routerPaths.verifyIdentity));
  expect(screen.queryByText('About the score')).toBeNull();
  await dispatch(setRoute(routerPaths.overview));
  expect(screen.getByText('About the score')).toBeTruthy();
});
