import {type FormikErrors, FormikProvider, type FormikTouched, useFormik} from 'formik';
import {type ComponentType, type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {submitFormAsync} from '#/actions/creators';
import type {FormName, FormRejection, FormSubmission} from '#/constants/formNames';
import {genericFormErrorText} from '#/copy/messages';
import {logError} from '#/services/logger';
import {useAppDispatch} from '#/view/hooks/store';
import {ErrorContext} from './ErrorContext';
import {enterKeyProps} from './enterKey';
import type {FormContentProps} from './types';

export interface FormProps<Values extends object, Data = unknown> {
  /** Chooses the background task that takes the submission. */
  form: FormName;
  initialValues: Values;
  /** The form's content. A component made while drawing would lose its inputs; use `children` for that. */
  component?: ComponentType<FormContentProps<Values>>;
  /** Draws the content when it needs more than the form's own state. */
  children?: (content: FormContentProps<Values>) => ReactNode;
  initialErrors?: FormikErrors<Values>;
  initialTouched?: FormikTouched<Values>;
  /** Starts again from new initial values whenever they change. */
  enableReinitialize?: boolean;
  /** Gives the error texts by field name. */
  validate?: (values: Values) => FormikErrors<Values>;
  /** A `yup` schema. It sees an empty text as an absent one; where that matters, use `validate`. */
  validationSchema?: unknown;
  extraSubmissionData?: Data;
  onSubmit?(submission: FormSubmission<Values, Data>): void;
  /** Runs even when the form has left the screen meanwhile. */
  onSubmitSuccess?(result: unknown): void;
  onSubmitFail?(rejection: FormRejection): void;
  /** Whether the Enter key in a text field submits, in the browser. */
  submitOnEnter?: boolean;
}

/** Holds the values of a form and submits them through the store, one submission at a time. */
export function Form<Values extends object, Data = unknown>({
  children,
  component: Content,
  extraSubmissionData,
  form,
  onSubmit,
  onSubmitFail,
  onSubmitSuccess,
  submitOnEnter = true,
  ...options
}: FormProps<Values, Data>) {
  const dispatch = useAppDispatch();
  const [formError, setFormError] = useState('');
  const [runAlone] = useState(createLock);

  const formik = useFormik<Values>({
    ...options,
    validateOnBlur: false,
    onSubmit: async (values, {setErrors}) => {
      setFormError('');
      const settled = new Promise((resolve, reject) => {
        const submission = {data: extraSubmissionData, form, reject, resolve, values};
        onSubmit?.(submission);
        dispatch(submitFormAsync(submission));
      });
      await settled.then(onSubmitSuccess).catch((rejection: FormRejection = {}) => {
        if (rejection instanceof Error) logError(rejection, `The form ${form} failed`);
        onSubmitFail?.(rejection);
        if (rejection.formError) setFormError(rejection.formError);
        if (rejection.fieldErrors) setErrors(rejection.fieldErrors as FormikErrors<Values>);
      });
    },
  });

  const submitForm = () =>
    runAlone(() =>
      formik.submitForm().catch(error => {
        logError(error, `The form ${form} could not be submitted`);
        setFormError(genericFormErrorText);
      }),
    );
  const handleSubmit = () => {
    submitForm();
  };

  const {errors, ...state} = {...formik, handleSubmit, submitForm};
  const fieldErrors = errors as Record<string, string>;
  const content = {...state, fieldErrors, formError, setFormError};
  return (
    <FormikProvider value={{...state, errors}}>
      <ErrorContext.Provider value={{fieldErrors, formError}}>
        <View {...(submitOnEnter && enterKeyProps(handleSubmit))}>
          {Content ? <Content {...content} /> : children?.(content)}
        </View>
      </ErrorContext.Provider>
    </FormikProvider>
  );
}

export default Form;

/** Runs a task unless one is running already. A second press must not pay a second time. */
function createLock() {
  let isLocked = false;
  return async (task: () => Promise<unknown>) => {
    if (isLocked) return;
    isLocked = true;
    try {
      await task();
    } finally {
      isLocked = false;
    }
  };
}
