import {legacy_createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import type {RootState} from '#/reducers/root/types';
import type {AppStore} from '#/reducers/store';
import {action as logged} from './actions';

/** A store whose state never changes. What is dispatched to it shows in the actions panel. */
export function createMockStore(state: RootState): AppStore {
  const store = legacy_createStore(() => state) as unknown as AppStore;
  const dispatch = <Action extends AppAction>(action: Action) => {
    store.dispatch(action);
    logged(action.type)(...(action.payload === undefined ? [] : [action.payload]));
    return action;
  };
  return {...store, dispatch};
}
