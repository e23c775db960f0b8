import type {FormState} from './useFormState';

export interface FormErrors {
  /** By field name, those of untouched fields included. */
  fieldErrors: Readonly<Record<string, string>>;
  /** One text for the whole form; empty when there is none. */
  formError: string;
}

/** What the content of a form is drawn with. */
export interface FormContentProps<Values extends object>
  extends Omit<FormState<Values>, 'errors'>,
    FormErrors {
  /** Submits, as `submitForm` does; for a button's `onPress`. */
  handleSubmit: () => void;
  /** The empty text clears the error. */
  setFormError: (text: string) => void;
}

/** What `Field` gives to the component that draws it. */
export interface FieldComponentProps<Value = unknown> {
  field: {
    name: string;
    value: Value;
    /** Takes the new value, or the event of an input. */
    onChange: (valueOrEvent: unknown) => void;
    onBlur: () => void;
  };
  form: FormState<Record<string, unknown>>;
}
