import {Platform} from 'react-native';
import {type ActionType, actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {ModalName} from '#/constants/modalNames';

/** One open modal. The data is the opener's; it may hold functions. */
export interface ModalStackEntry {
  name: ModalName;
  data?: unknown;
  preventDismiss: boolean;
}

/** Newest first: the first entry shows, the others wait beneath it. A name occurs once at most. */
export type ModalsState = readonly ModalStackEntry[];

export const initialModalsState: ModalsState = [];

export function modalsReducer(state: ModalsState = initialModalsState, action: ReducerAction): ModalsState {
  const {type, payload} = action;
  switch (type) {
    case actionTypes.ACTIVATE_MODAL:
      return withModal(state, {
        data: payload.data,
        name: payload.modalName,
        preventDismiss: payload.isDismissible === false,
      });
    case actionTypes.DEACTIVATE_MODAL:
      return withoutOpening(state, [payload.modal], payload.opening);
    case actionTypes.UPDATE_MODAL_DATA:
      return state[0] ? [{...state[0], data: payload}, ...state.slice(1)] : state;
    default:
      return changes[type]?.(state, action) ?? state;
  }
}

type Change = (state: ModalsState, action: ReducerAction) => ModalsState;

const withModal = (state: ModalsState, entry: ModalStackEntry): ModalsState =>
  state.some(({name}) => name === entry.name) ? state : [entry, ...state];

const without =
  (...names: ModalName[]): Change =>
  state => {
    const left = state.filter(({name}) => !names.includes(name));
    return left.length === state.length ? state : left;
  };

/** Closes one opening of a modal. When it was opened once more since then, that one stays. */
function withoutOpening(state: ModalsState, names: ModalName[], opening?: ModalStackEntry): ModalsState {
  const open = state.find(({name}) => names.includes(name));
  return open && open === (opening ?? open) ? state.filter(entry => entry !== open) : state;
}

/** The form that was saved goes. One opened since then may hold further changes. */
const withoutSavedForm =
  (...names: ModalName[]): Change =>
  (state, {requestValues}) =>
    withoutOpening(state, names, requestValues?.savedForm);

/** Unlike `without`, leaves a modal alone that waits beneath another one. */
const withoutFirstIf =
  (...names: ModalName[]): Change =>
  state =>
    state[0] && names.includes(state[0].name) ? state.slice(1) : state;

/** What the success of an action closes. */
const changes: Partial<Record<ActionType, Change>> = {
  BATCH_UPDATE_AGGREGATOR_ACCOUNT_SUCCEEDED: without(ModalName.manageHiddenAccounts),
  CANCEL_PAYMENT_SUCCEEDED: withoutFirstIf(
    ModalName.cancelScheduledPayment,
    ModalName.confirmCancelScheduledPayment,
  ),
  DELETE_BANK_ACCOUNT_SUCCEEDED: state => (state.length === 0 ? state : state.slice(1)),
  DELETE_CONNECTION_SUCCEEDED: without(ModalName.deleteConnectionConfirmation),
  DISABLE_AUTOPAY_SUCCEEDED: withoutFirstIf(ModalName.disconnectAutopay),
  MANUALLY_ADD_BANK_ACCOUNT_SUCCEEDED: without(ModalName.manuallyAddAccount, ModalName.addBankAccount),
  POST_CONNECTION_SUCCEEDED: without(ModalName.manuallyAddAccount, ModalName.addBankAccount),
  SAVE_AUTOPAY_SETTINGS_SUCCEEDED: withoutSavedForm(ModalName.autopayEdit),
  UPDATE_MANUAL_PAYMENT_SOURCE_SUCCEEDED: without(ModalName.manuallyAddedAccountDetails),
  UPDATE_SPENDING_PLAN_SUCCEEDED: without(ModalName.editSpendingPlanner),
  UPDATE_USER_SUCCEEDED: withoutSavedForm(ModalName.address, ModalName.editEmailAddress),
  // In the browser a loader covers the wait for the bank-linking widget; phones show their own.
  ...(Platform.OS === 'web' && {
    OPEN_AGGREGATOR_WIDGET_PRESSED: (state: ModalsState) =>
      withModal(state, {name: ModalName.loaderModal, preventDismiss: false}),
    SET_AGGREGATOR_READINESS_STATUS: without(ModalName.loaderModal),
  }),
};
