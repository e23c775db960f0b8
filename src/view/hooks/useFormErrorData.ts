import {useState} from 'react';
import type {FormRejection} from '#/constants/formNames';

/** Keeps the details that came with the last refusal of a form; hand `onSubmitFail` to the form. */
export function useFormErrorData<Data>() {
  const [errorData, setErrorData] = useState<Data | null>(null);
  const onSubmitFail = ({data}: FormRejection) => {
    if (data) setErrorData(data as Data);
  };
  return {errorData, onSubmitFail};
}
