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

const initialModalsState: ModalsState = [];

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
      return withoutOpening(state, payload.modal, payload.opening);
    case actionTypes.OPEN_AGGREGATOR_WIDGET_PRESSED:
      return Platform.OS === 'web'
        ? withModal(state, {name: ModalName.loaderModal, preventDismiss: false})
        : state;
    case actionTypes.UPDATE_MODAL_DATA:
      return state[0] ? [{...state[0], data: payload}, ...state.slice(1)] : state;
    default:
      return withoutSaved(state, action);
  }
}

const withModal = (state: ModalsState, entry: ModalStackEntry): ModalsState =>
  state.some(({name}) => name === entry.name) ? state : [entry, ...state];

/** Closes one opening of a modal. When it was opened once more since then, that one stays. */
function withoutOpening(state: ModalsState, name: ModalName, opening?: ModalStackEntry): ModalsState {
  const open = state.find(entry => entry.name === name);
  return open && open === (opening ?? open) ? state.filter(entry => entry !== open) : state;
}

/** A success closes the sheets that it came from. One opened since the request was sent may hold further changes. */
function withoutSaved(state: ModalsState, {openSheets = state, type}: ReducerAction): ModalsState {
  const names = closedBy[type];
  const left = state.filter(entry => !(names?.includes(entry.name) && openSheets.includes(entry)));
  return left.length === state.length ? state : left;
}

const closedBy: {[Type in ActionType]?: readonly ModalName[]} = {
  BATCH_UPDATE_AGGREGATOR_ACCOUNT_SUCCEEDED: [ModalName.manageHiddenAccounts],
  CANCEL_PAYMENT_SUCCEEDED: [ModalName.cancelScheduledPayment, ModalName.confirmCancelScheduledPayment],
  DELETE_BANK_ACCOUNT_SUCCEEDED: [ModalName.deleteBankAccountConfirmation],
  DELETE_CONNECTION_SUCCEEDED: [ModalName.deleteConnectionConfirmation],
  DISABLE_AUTOPAY_SUCCEEDED: [ModalName.disconnectAutopay],
  MANUALLY_ADD_BANK_ACCOUNT_SUCCEEDED: [ModalName.manuallyAddAccount, ModalName.addBankAccount],
  POST_CONNECTION_SUCCEEDED: [ModalName.manuallyAddAccount, ModalName.addBankAccount],
  SAVE_AUTOPAY_SETTINGS_SUCCEEDED: [ModalName.autopayEdit],
  // In the browser a loader covers the wait for the bank-linking widget; phones show their own.
  SET_AGGREGATOR_READINESS_STATUS: [ModalName.loaderModal],
  UPDATE_MANUAL_PAYMENT_SOURCE_SUCCEEDED: [ModalName.manuallyAddedAccountDetails],
  UPDATE_SPENDING_PLAN_SUCCEEDED: [ModalName.editSpendingPlanner],
  UPDATE_USER_SUCCEEDED: [ModalName.address, ModalName.editEmailAddress],
};
