import {createElement} from 'react';
import {Provider, type ProviderProps} from 'react-redux';
import {legacy_createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {rootReducer} from '#/reducers/root';
import {deviceLocation} from '#/services/deviceLocation';
import {act, render, screen} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {DoshOffersCard} from './DoshOffersCard';

jest.mock('#/services/deviceLocation', () => ({
  deviceLocation: {getPermission: jest.fn(), getPosition: jest.fn(), requestPermission: jest.fn()},
}));
jest.mock('#/services/openSheets', () => ({
  whenNoSheetIsOpen: (callback: () => void) => {
    callback();
    return () => {};
  },
}));

const {getPermission, getPosition, requestPermission} = jest.mocked(deviceLocation);
const HERE = {latitude: 40.7, longitude: -74};

async function openCard() {
  const positions: object[] = [];
  const state = stateAfter({
    GET_DOSH_JWT_TOKEN_SUCCEEDED: {setupUrl: 'https://offers.example/me', token: 'token'},
  });
  const store = legacy_createStore((current: typeof state | undefined, action: AppAction) => {
    if (action.type === 'GET_DOSH_MARKETING_OFFERS') positions.push(action.payload.values);
    return rootReducer(current, action);
  }, state as never);
  const card = createElement(DoshOffersCard, {loading: false});
  render(createElement(Provider, {store} as ProviderProps, card));
  // The phone answers a moment later.
  await act(async () => {});
  return {modal: () => store.getState().meta.modals[0], positions};
}

beforeEach(() => getPosition.mockResolvedValue(HERE));

test('a member who allows it gets offers from anywhere first, then those nearby', async () => {
  getPermission.mockResolvedValue('undetermined' as never);
  requestPermission.mockResolvedValue('granted' as never);
  const {modal, positions} = await openCard();
  expect(modal()?.name).toBe('doshLocationPermission');
  expect(positions).toEqual([{}]);
  const {onSubmit} = modal()!.data as {onSubmit: () => void};
  await act(async () => onSubmit());
  expect(modal()).toBeUndefined();
  expect(positions).toEqual([{}, HERE]);
});

test.each([
  ['has refused', () => getPermission.mockResolvedValue('denied' as never)],
  ['can not be asked', () => getPermission.mockRejectedValue(new Error('no location service'))],
  [
    'is nowhere',
    () => {
      getPermission.mockResolvedValue('granted' as never);
      getPosition.mockRejectedValue(new Error('no signal'));
    },
  ],
])('a member who %s gets offers from anywhere, and no question', async (_, prepare) => {
  prepare();
  const {modal, positions} = await openCard();
  expect(positions).toEqual([{}]);
  expect(screen.getByText('See all offers')).toBeTruthy();
  expect(modal()).toBeUndefined();
});
