import type {FormName, FormSubmission} from '#/constants/formNames';

/** What the task of a form is started with. */
export interface FormTaskArgument<Values = unknown, Data = unknown> {
  payload: Pick<FormSubmission<Values, Data>, 'data' | 'values'>;
}

/**
 * Does a form's work and ends in one of two ways: it returns what `onSubmitSuccess` is given, or it throws. A
 * `FormRefusal` tells the form what to show; any other error is logged, and the form shows its message.
 */
// biome-ignore lint/suspicious/noExplicitAny: the form decides what its values are
type FormTask = (argument: FormTaskArgument<any, any>) => Generator;

/** The forms of one subsystem. `formSubmitSaga` puts the tables together. */
export type FormTasks = Partial<Record<FormName, FormTask>>;
