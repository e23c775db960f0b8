import type {FormName, FormSubmission} from '#/constants/formNames';

/** What the task of a form is started with. */
export interface FormTaskArgument<Values = unknown, Data = unknown> {
  payload: Omit<FormSubmission<Values, Data>, 'form'>;
}

/**
 * Does a form's work. It settles the submission itself; or it returns, which counts as success; or it throws, and
 * the form shows the error's message.
 */
// biome-ignore lint/suspicious/noExplicitAny: the form decides what its values are
export type FormTask = (argument: FormTaskArgument<any, any>) => Generator;

/** The forms of one subsystem. `formSubmitSaga` puts the tables together. */
export type FormTasks = Partial<Record<FormName, FormTask>>;
