import type {ActionType} from '#/actions/actionTypes';
import {actionTypes} from '#/actions/actionTypes';
import {boundaryOperations, type OperationName, operationSchema} from '#/actions/operationSchema';
import type {AppAction} from '#/actions/types';
import {FETCH_STATUS} from '#/constants/fetchStatus';

/** How far one back-end operation has come. */
export interface BoundaryOperationState {
  status: FETCH_STATUS;
  /** After a failure the operation's own text, never the back-end's; otherwise empty. */
  error: string;
  /** After a failure what the back-end answered, such as the reason of a refusal. */
  errorBody?: unknown;
  /** Outcomes since the last sign-out. */
  responseCount: number;
}

export type BoundaryOperationsState = Record<OperationName, BoundaryOperationState>;

export const initialEachBoundaryOperationState: BoundaryOperationState = {
  error: '',
  responseCount: 0,
  status: FETCH_STATUS.NOT_YET_FETCHED,
};

const operationNames = Object.keys(boundaryOperations) as OperationName[];

export const everyOperationAt = (record: BoundaryOperationState) =>
  Object.fromEntries(operationNames.map(name => [name, record])) as BoundaryOperationsState;

export const initialBoundaryOperationsState = everyOperationAt(initialEachBoundaryOperationState);

/** What is loaded at the start of every session, in this order. */
export const operationsMadeOnInitialLoad = operationNames.filter(
  name => operationSchema[name].makeOnInitialize,
);

type Step = (
  record: BoundaryOperationState,
  name: OperationName,
  action: AppAction,
) => BoundaryOperationState;

const setFetching: Step = ({responseCount}) => ({error: '', responseCount, status: FETCH_STATUS.FETCHING});

const setSuccess: Step = ({responseCount}) => ({
  error: '',
  responseCount: responseCount + 1,
  status: FETCH_STATUS.SUCCESS,
});

const setFailure: Step = ({responseCount}, name, {payload}) => ({
  error: operationSchema[name].defaultFailureMessage,
  errorBody: payload?.body,
  responseCount: responseCount + 1,
  status: FETCH_STATUS.FAIL,
});

/** Every action passes here, so the operation that it belongs to is looked up rather than searched for. */
const stepsByActionType = new Map<ActionType | undefined, {name: OperationName; step: Step}>(
  operationNames.flatMap(name => {
    const {requestActionType, successActionType, failureActionType} = operationSchema[name];
    return [
      [requestActionType, {name, step: setFetching}],
      [successActionType, {name, step: setSuccess}],
      [failureActionType, {name, step: setFailure}],
    ] as const;
  }),
);

export function boundaryOperationsReducer(
  state: BoundaryOperationsState = initialBoundaryOperationsState,
  action: AppAction,
): BoundaryOperationsState {
  if (action.type === actionTypes.INITIALIZE || action.type === actionTypes.LOGIN_SUCCEEDED) {
    const started = operationsMadeOnInitialLoad.map(name => [name, setFetching(state[name], name, action)]);
    return {...state, ...Object.fromEntries(started)};
  }
  const found = stepsByActionType.get(action.type);
  return found ? {...state, [found.name]: found.step(state[found.name], found.name, action)} : state;
}
