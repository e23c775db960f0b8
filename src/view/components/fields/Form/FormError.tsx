import {useContext} from 'react';
import {ErrorContext} from './ErrorContext';
import {ErrorLine, type ErrorLineProps} from './ErrorLine';

/** What is wrong with the form as a whole, where each field says by itself what is wrong with it. */
export function FormError(props: Pick<ErrorLineProps, 'hasTopPadding' | 'style' | 'testID'>) {
  const {formError} = useContext(ErrorContext);
  return <ErrorLine {...props} errorToShow={formError} showError={Boolean(formError)} />;
}
