import type {ActionType} from './actionTypes';

/**
 * An action as reducers and tasks receive it. The payload's shape follows from the type, which one type for
 * more than two hundred kinds cannot say: the looseness lives here and nowhere else. A task that takes one
 * kind only says what it expects with `PayloadAction`.
 */
export interface AppAction {
  type: ActionType;
  // biome-ignore lint/suspicious/noExplicitAny: see above
  payload?: any;
  /** Outcomes of back-end calls: what the call was made with. */
  // biome-ignore lint/suspicious/noExplicitAny: see above
  requestValues?: any;
  /** Failures of back-end calls. */
  message?: string;
  /** `DISMISS_MODAL` only. */
  modalName?: string;
  /** `LOGIN_FAILED` only, as are the next two. */
  errorMessage?: string;
  hasMoreAttempts?: boolean;
  mustResetPassword?: boolean;
}

export interface PayloadAction<Payload> extends AppAction {
  payload: Payload;
}

/** One back-end call, as the request runner takes it: in the payload of a request action or from a task. */
export interface HttpCallPayload {
  // biome-ignore lint/suspicious/noExplicitAny: each call takes and answers a record of its own
  requestMethod: (values?: any) => Promise<any>;
  successActionType: ActionType;
  failureActionType: ActionType;
  values?: unknown;
  /** Called after the success action has been sent. */
  onSuccess?: (answer?: unknown) => void;
  /** Called after the failure action has been sent. */
  onFailure?: (error?: unknown) => void;
  /** The runner throws the error again after sending the failure action. */
  shouldThrow?: boolean;
}
