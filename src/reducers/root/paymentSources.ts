import {keyBy} from 'es-toolkit/array';
import {omit} from 'es-toolkit/object';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';

/** A bank account that payments can be drawn from. */
export interface PaymentSourceAccount {
  id: number;
  /** The linked bank account it comes from; null for an account added by hand. */
  accountId: string | number | null;
  /** Stands for the account number. */
  accountNumberToken: string;
  depositoryType: 'checking' | 'savings' | null;
  institutionName: string;
  isMostRecentlyUsed: boolean;
  /** The bank's last return code. An account with one can't be used for payments. */
  lastAuthCode: string | null;
  lastFour: string;
  nickname: string | null;
  routingNumber: string;
}

/** A bank account that was added and can't be used yet. */
export interface PendingPaymentSourceAccount {
  bankAccountId: string | number;
  depositoryType: PaymentSourceAccount['depositoryType'];
  id: number;
  institutionName: string;
  lastFour: string;
}

/** Both kinds of account by their `id`. */
export interface PaymentSourcesState {
  paymentSources: Record<string, PaymentSourceAccount>;
  pendingPaymentSources: Record<string, PendingPaymentSourceAccount>;
}

export const paymentSourcesInitialState: PaymentSourcesState = {
  paymentSources: {},
  pendingPaymentSources: {},
};

export function paymentSourcesReducer(
  state = paymentSourcesInitialState,
  action: ReducerAction,
): PaymentSourcesState {
  switch (action.type) {
    case actionTypes.GET_PAYMENT_SOURCES_SUCCEEDED:
      return {
        paymentSources: byId<PaymentSourceAccount>(action.payload?.paymentSources),
        pendingPaymentSources: byId<PendingPaymentSourceAccount>(action.payload?.pendingPaymentSources),
      };
    case actionTypes.MANUALLY_ADD_BANK_ACCOUNT_SUCCEEDED:
    case actionTypes.UPDATE_MANUAL_PAYMENT_SOURCE_SUCCEEDED: {
      const source: PaymentSourceAccount | undefined = action.payload?.paymentSource;
      if (!source) return state;
      const known = state.paymentSources[source.id];
      return {...state, paymentSources: {...state.paymentSources, [source.id]: {...known, ...source}}};
    }
    case actionTypes.DELETE_BANK_ACCOUNT_SUCCEEDED:
      return {...state, paymentSources: omit(state.paymentSources, [String(action.requestValues?.id)])};
    default:
      return state;
  }
}

const byId = <Account extends {id: number}>(accounts: Account[] = []): Record<string, Account> =>
  keyBy(accounts, account => String(account.id));
