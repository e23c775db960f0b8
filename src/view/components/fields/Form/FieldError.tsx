import {ErrorLine, type ErrorLineProps} from './ErrorLine';
import {shownErrorOf} from './errorProps';
import {useFormContext} from './FormContext';

interface FieldErrorProps extends Pick<ErrorLineProps, 'hasTopPadding' | 'style' | 'testID'> {
  name: string;
}

/** The error of one field, once the member has been there. */
export function FieldError({name, ...props}: FieldErrorProps) {
  const message = shownErrorOf({field: {name}, form: useFormContext()});
  return <ErrorLine {...props} errorToShow={message} fieldName={name} showError={Boolean(message)} />;
}
