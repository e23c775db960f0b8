import type {AppAction} from '#/actions/types';
import type {ModalName} from '#/constants/modalNames';
import {partially} from '#/testing/partially';
import {type ModalsState, modalsReducer} from './modals';

const reduce = partially(modalsReducer);

const stackOf = (...names: ModalName[]): ModalsState => names.map(name => ({name, preventDismiss: false}));
const after = (stack: ModalsState, type: AppAction['type'], payload?: unknown) =>
  reduce(stack, {type, payload}).map(({name}) => name);

test('a modal is stacked once and keeps the data it was opened with', () => {
  const open = (stack: ModalsState, payload: object) => reduce(stack, {type: 'ACTIVATE_MODAL', payload});
  const first = open([], {modalName: 'address', data: 1, isDismissible: false});
  const both = open(first, {modalName: 'fees', data: 2});
  expect(open(both, {modalName: 'address', data: 3})).toBe(both);
  expect(both).toEqual([
    {name: 'fees', data: 2, preventDismiss: false},
    {name: 'address', data: 1, preventDismiss: true},
  ]);
  expect(reduce(both, {type: 'DEACTIVATE_MODAL', payload: {modal: 'fees'}})).toEqual(first);
  expect(reduce(both, {type: 'UPDATE_MODAL_DATA', payload: 4})[0]).toMatchObject({
    name: 'fees',
    data: 4,
  });
});

test.each<[AppAction['type'], ModalName[], ModalName[]]>([
  ['SAVE_AUTOPAY_SETTINGS_SUCCEEDED', ['fees', 'autopayEdit'], ['fees']],
  ['MANUALLY_ADD_BANK_ACCOUNT_SUCCEEDED', ['manuallyAddAccount', 'fees', 'addBankAccount'], ['fees']],
  ['DISABLE_AUTOPAY_SUCCEEDED', [], []],
  ['DELETE_BANK_ACCOUNT_SUCCEEDED', ['fees', 'deleteBankAccountConfirmation'], ['fees']],
  // The browser's loader for the bank-linking window
  ['OPEN_AGGREGATOR_WIDGET_PRESSED', ['fees'], ['loaderModal', 'fees']],
  ['SET_AGGREGATOR_READINESS_STATUS', ['loaderModal'], []],
])('%s turns %j into %j', (type, names, left) => {
  expect(after(stackOf(...names), type)).toEqual(left);
});

test('the saved form closes, but not one that was opened since', () => {
  const openSheets = stackOf('address');
  const save = {type: 'UPDATE_USER_SUCCEEDED', openSheets} as const;
  expect(reduce(openSheets, save)).toEqual([]);
  const reopened = stackOf('address');
  expect(reduce(reopened, save)).toBe(reopened);
});

test('an action that closes nothing leaves the very same stack', () => {
  const stack = stackOf('fees');
  expect(reduce(stack, {type: 'SAVE_AUTOPAY_SETTINGS_SUCCEEDED'})).toBe(stack);
  expect(reduce(stack, {type: 'SET_ROUTE', payload: {}})).toBe(stack);
});
