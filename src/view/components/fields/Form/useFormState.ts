import {useEffect, useEffectEvent, useId, useRef, useState} from 'react';

/** Error texts by field name. A field without an error has no entry. */
export type FieldErrors<Values> = {[Name in keyof Values]?: string};
type TouchedFields<Values> = {[Name in keyof Values]?: boolean};

interface FormData<Values> {
  errors: FieldErrors<Values>;
  initialValues: Values;
  isSubmitting: boolean;
  submitCount: number;
  /** The fields that the member has been to; a submission counts as a visit to all of them. */
  touched: TouchedFields<Values>;
  values: Values;
}

export interface FormOptions<Values> {
  initialValues: Values;
  initialErrors?: FieldErrors<Values>;
  initialTouched?: TouchedFields<Values>;
  /** Starts again from new initial values whenever they change, as long as the member has changed nothing. */
  enableReinitialize?: boolean;
  /** Runs at every change of a value and before a submission. */
  validate?: (values: Values) => FieldErrors<Values>;
}

interface SubmitOptions<Values> {
  submit: (values: Values, setErrors: (errors: FieldErrors<Values>) => void) => Promise<void>;
}

/** The values of a form with their errors and progress, and the operations on them. One submission runs at a time. */
export function useFormState<Values extends object>({
  enableReinitialize = false,
  initialErrors = {},
  initialTouched = {},
  initialValues,
  submit,
  validate = () => ({}),
}: FormOptions<Values> & SubmitOptions<Values>) {
  const start: FormData<Values> = {
    errors: initialErrors,
    initialValues,
    isSubmitting: false,
    submitCount: 0,
    touched: initialTouched,
    values: initialValues,
  };
  const [data, setData] = useState(start);
  // A submission right after a change sends the new value, which is not drawn yet.
  const latest = useRef(data);
  const change = (changes: Partial<FormData<Values>>) => {
    latest.current = {...latest.current, ...changes};
    setData(latest.current);
  };

  const dirty = !isSame(data.values, data.initialValues);
  const isUntouched = !dirty && !data.isSubmitting;
  const hasNewStart = enableReinitialize && isUntouched && !isSame(initialValues, data.initialValues);
  const startAgain = useEffectEvent(() => change(start));
  useEffect(() => {
    if (hasNewStart) startAgain();
  }, [hasNewStart]);

  const id = useId();
  const setErrors = (errors: FieldErrors<Values>) => change({errors});

  return {
    ...data,
    dirty,
    /** Begins the names of the form's error lines; see `errorProps`. */
    id,
    isValid: isEmpty(data.errors),
    setErrors,
    setFieldTouched(name: string, isTouched = true) {
      change({touched: {...latest.current.touched, [name]: isTouched}});
    },
    setFieldValue(name: string, value: unknown) {
      const values = {...latest.current.values, [name]: value};
      change({errors: validate(values), values});
    },
    async submitForm() {
      const {isSubmitting, submitCount, values} = latest.current;
      if (isSubmitting) return;
      const errors = validate(values);
      const touched = Object.fromEntries(Object.keys(values).map(name => [name, true]));
      const isValid = isEmpty(errors);
      change({
        errors,
        isSubmitting: isValid,
        submitCount: submitCount + 1,
        touched: touched as TouchedFields<Values>,
      });
      if (!isValid) return;
      try {
        await submit(values, setErrors);
      } finally {
        change({isSubmitting: false});
      }
    },
  };
}

/** What a form holds, and the operations on it. */
export type FormState<Values extends object> = ReturnType<typeof useFormState<Values>>;

const isEmpty = (record: object) => Object.keys(record).length === 0;

/** Values are texts, numbers, dates and lists of them. */
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);
