import type {FormSubmission} from '#/constants/formNames';

/** What the task of a form is started with. */
export interface FormTaskArgument<Values = unknown, Data = unknown> {
  payload: Pick<FormSubmission<Values, Data>, 'data' | 'hasLeft' | 'values'>;
}

export interface FormWork {
  /**
   * Ends in one of two ways: it returns what `onSubmitSuccess` is given, or it throws. A `FormRefusal` tells the form
   * what to show; any other error is logged, and the form shows its message.
   */
  // biome-ignore lint/suspicious/noExplicitAny: the form decides what its values are
  task: (argument: FormTaskArgument<any, any>) => Generator;
  /** What a toast tells members who have left the form by then. Null where another page tells it. */
  ifLeft: {
    /** Null where the change has a toast of its own, which everybody reads. */
    // biome-ignore lint/suspicious/noExplicitAny: the task decides what its outcome is
    done: ((outcome: any) => string) | null;
    /** The change may have been made all the same. */
    failed: string;
  } | null;
}
