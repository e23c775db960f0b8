import {act, render, screen} from '@testing-library/react-native';
import {createElement, Fragment} from 'react';
import {Text} from 'react-native';
import {legacy_createStore} from 'redux';
import {activateModal, deactivateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {initialState, rootReducer} from '#/reducers/root';
import type {AppStore} from '#/reducers/store';
import {Modal} from '#/view/components/sheetParts/Modal';
import {AppProviders} from './AppProviders';
import {modals} from './modals';

// The rest of the later part wants a device.
jest.mock('./loadLaterPart', () => ({
  loadLaterPart: async () => ({loadScreens: () => import('./ReduxModal')}),
}));

const texts = ['The page', 'A sheet of the page', 'A sheet of the store'];
const text = (index: number) => createElement(Text, null, texts[index]);

/** What a screen reader comes upon. */
const heard = () => texts.filter(one => screen.queryByText(one));

test('screen readers reach only the sheet on top, and the page again once it has gone', async () => {
  modals[ModalName.vantageScore] = () => text(2);
  const store = legacy_createStore(rootReducer, initialState) as AppStore;
  const page = (isSheetOpen: boolean) =>
    createElement(
      AppProviders,
      {store},
      createElement(
        Fragment,
        null,
        text(0),
        createElement(Modal, {modalName: 'own', visible: isSheetOpen}, text(1)),
      ),
    );
  const view = await render(page(false));
  expect(heard()).toEqual(['The page']);
  await act(async () => view.rerender(page(true)));
  expect(heard()).toEqual(['A sheet of the page']);
  await act(async () => void store.dispatch(activateModal({modalName: ModalName.vantageScore})));
  expect(heard()).toEqual(['A sheet of the store']);
  await act(async () => void store.dispatch(deactivateModal(ModalName.vantageScore)));
  expect(heard()).toEqual(['A sheet of the page']);
  await act(async () => view.rerender(page(false)));
  expect(heard()).toEqual(['The page']);
});
