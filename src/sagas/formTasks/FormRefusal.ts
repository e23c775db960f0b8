import type {FormRejection} from '#/constants/formNames';

/** Thrown by the task of a form that could not be accepted; the form shows what it says. */
export class FormRefusal extends Error {
  constructor(readonly rejection: FormRejection) {
    super(rejection.formError);
  }
}
