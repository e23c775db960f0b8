import {ErrorLine, type ErrorLineProps} from './ErrorLine';
import {useFormContext} from './FormContext';

interface FieldErrorProps extends Pick<ErrorLineProps, 'hasTopPadding' | 'style' | 'testID'> {
  name: string;
}

/** The error of one field, once the member has been there. */
export function FieldError({name, ...props}: FieldErrorProps) {
  const {errors, touched} = useFormContext();
  const message = touched[name] ? errors[name] : undefined;
  return <ErrorLine {...props} errorToShow={message} showError={Boolean(message)} />;
}
