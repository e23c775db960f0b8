import {getIn, useFormikContext} from 'formik';
import {ErrorLine, type ErrorLineProps} from './ErrorLine';

interface FieldErrorProps extends Pick<ErrorLineProps, 'hasTopPadding' | 'style' | 'testID'> {
  name: string;
}

/** The error of one field, once the member has been there. */
export function FieldError({name, ...props}: FieldErrorProps) {
  const {errors, touched} = useFormikContext();
  const message = getIn(touched, name) ? getIn(errors, name) : undefined;
  return <ErrorLine {...props} errorToShow={message} showError={Boolean(message)} />;
}
