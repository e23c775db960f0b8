import {applyMiddleware, compose, legacy_createStore, type Store, type StoreEnhancer} from 'redux';
import createSagaMiddleware, {type Saga} from 'redux-saga';
import type {AppAction} from '#/actions/types';
import {FormName} from '#/constants/formNames';
import {rootSaga} from '#/sagas/rootSaga';
import {countSessions, type Session} from '#/sagas/session';
import {logError} from '#/services/logger';
import {runtimeFlags} from '#/services/runtimeFlags';
import {settings} from '#/services/settings';
import {initialState, rootReducer} from './root';
import type {RootState} from './root/types';

export type AppStore = Store<RootState, AppAction>;

/**
 * Makes a store and starts its background tasks. The application has one; every test may have its own, also with
 * other tasks.
 */
export function createStoreFn(startState: RootState = initialState, startTasks: Saga = rootSaga): AppStore {
  const session: Session = {number: 0};
  const tasks = createSagaMiddleware({
    context: {session},
    onError: error => logError(error, 'Uncaught saga error'),
  });
  const enhancer: StoreEnhancer = composeForDevelopers()(applyMiddleware(countSessions(session), tasks));
  const store = legacy_createStore(rootReducer, startState, enhancer);
  tasks.run(startTasks);
  return store;
}

type Compose = (enhancer: StoreEnhancer) => StoreEnhancer;

interface InspectorOptions {
  trace: boolean;
  /** Changes what the inspector shows of an action. */
  actionSanitizer: (action: AppAction) => AppAction;
}

/** The inspector of a developer's browser shows the whole state, tokens and all: never in a live application. */
function composeForDevelopers(): Compose {
  const {__REDUX_DEVTOOLS_EXTENSION_COMPOSE__: inspector} = globalThis as {
    __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: (options: InspectorOptions) => Compose;
  };
  return inspector && !runtimeFlags.PROD
    ? inspector({trace: settings.DEVTOOLS_TRACES, actionSanitizer: withoutAccountNumbers})
    : compose;
}

const withoutAccountNumbers = (action: AppAction): AppAction =>
  action.payload?.form === FormName.manuallyAddAccount
    ? {...action, payload: {form: FormName.manuallyAddAccount}}
    : action;
