import {useContext} from 'react';
import {Spacing} from '#/view/components/layout/Spacing';
import {ErrorContext} from './ErrorContext';
import {ErrorLine, type ErrorLineProps} from './ErrorLine';
import {FieldError} from './FieldError';

type FormOrFirstFieldErrorProps = Pick<ErrorLineProps, 'hasTopPadding' | 'style' | 'testID'>;

/** One line for all errors: that of the whole form, else that of the first field with one. */
export function FormOrFirstFieldError({hasTopPadding, ...props}: FormOrFirstFieldErrorProps) {
  const {fieldErrors, formError} = useContext(ErrorContext);
  const [firstField] = Object.keys(fieldErrors);
  if (!formError && !firstField) return null;
  return (
    <Spacing top={hasTopPadding ? 3 : 0}>
      {formError ? (
        <ErrorLine {...props} errorToShow={formError} hasTopPadding={false} showError />
      ) : (
        <FieldError {...props} hasTopPadding={false} name={firstField as string} />
      )}
    </Spacing>
  );
}
