import {type ComponentType, type ReactNode, useRef, useState} from 'react';
import {View} from 'react-native';
import {submitFormAsync} from '#/actions/creators';
import type {FormName, FormRejection, FormSubmission} from '#/constants/formNames';
import {genericFormErrorText} from '#/copy/messages';
import {logError} from '#/services/logger';
import {useAppDispatch} from '#/view/hooks/store';
import {useHasLeft} from '#/view/hooks/useHasLeft';
import {ErrorContext} from './ErrorContext';
import {enterKeyProps} from './enterKey';
import {FormContext} from './FormContext';
import type {FormContentProps} from './types';
import {useFocusOnError} from './useFocusOnError';
import {type FieldErrors, type FormOptions, type FormState, useFormState} from './useFormState';

export interface FormProps<Values extends object, Data = unknown> extends FormOptions<Values> {
  /** Chooses the background task that takes the submission. */
  form: FormName;
  /** The form's content. A component made while drawing would lose its inputs; use `children` for that. */
  component?: ComponentType<FormContentProps<Values>>;
  /** Draws the content when it needs more than the form's own state. */
  children?: (content: FormContentProps<Values>) => ReactNode;
  extraSubmissionData?: Data;
  onSubmit?(submission: FormSubmission<Values, Data>): void;
  /** Runs even when the form has left the screen meanwhile. */
  onSubmitSuccess?(result: unknown): void;
  onSubmitFail?(rejection: FormRejection): void;
  /** The sheet that submits the form, and would show the outcome, is closed while the form stays. */
  isSheetClosed?: boolean;
  /** Whether the Enter key in a text field submits, in the browser. */
  submitOnEnter?: boolean;
}

/** Holds the values of a form and submits them through the store, one submission at a time. */
export function Form<Values extends object, Data = unknown>({
  children,
  component: Content,
  extraSubmissionData,
  form,
  isSheetClosed,
  onSubmit,
  onSubmitFail,
  onSubmitSuccess,
  submitOnEnter = true,
  ...options
}: FormProps<Values, Data>) {
  const dispatch = useAppDispatch();
  const hasLeft = useHasLeft(isSheetClosed);
  const [formError, setFormError] = useState('');

  const formState = useFormState<Values>({
    ...options,
    submit: async (values, setErrors) => {
      const settled = new Promise((resolve, reject) => {
        const submission = {data: extraSubmissionData, form, hasLeft, reject, resolve, values};
        onSubmit?.(submission);
        dispatch(submitFormAsync(submission));
      });
      await settled.then(onSubmitSuccess).catch((rejection: FormRejection = {}) => {
        if (rejection instanceof Error) logError(rejection, `The form ${form} failed`);
        onSubmitFail?.(rejection);
        if (rejection.formError) setFormError(rejection.formError);
        if (rejection.fieldErrors) setErrors(rejection.fieldErrors as FieldErrors<Values>);
      });
    },
  });
  const frame = useRef<View>(null);
  useFocusOnError(frame, formState);
  const submitForm = () => {
    // It may be the fields that are wrong now, and one line shows either.
    setFormError('');
    return formState.submitForm();
  };
  const handleSubmit = () => {
    submitForm().catch(error => {
      logError(error, `The form ${form} could not be submitted`);
      setFormError(genericFormErrorText);
    });
  };

  const {errors, ...state} = formState;
  const fieldErrors = errors as Record<string, string>;
  const content = {...state, fieldErrors, formError, handleSubmit, setFormError, submitForm};
  return (
    <FormContext value={formState as unknown as FormState<Record<string, unknown>>}>
      <ErrorContext value={{fieldErrors, formError}}>
        <View {...(submitOnEnter && enterKeyProps(handleSubmit))} ref={frame}>
          {Content ? <Content {...content} /> : children?.(content)}
        </View>
      </ErrorContext>
    </FormContext>
  );
}

export default Form;
