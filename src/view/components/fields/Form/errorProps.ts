import {type AccessibilityProps, Platform} from 'react-native';
import type {FieldComponentProps} from './types';

/** What a control knows of the field that it stands for; outside a form nothing. */
interface Bound {
  field?: {name?: string};
  form?: Pick<FieldComponentProps['form'], 'errors' | 'id' | 'touched'>;
}

/** What an error line is called, so that controls can point to it; without a field, that of the whole form. */
export const errorLineId = (form: {id: string} | null | undefined, fieldName = '') =>
  form ? `${form.id}error${fieldName}` : undefined;

/** The error of a field, once the member has been there. */
export const shownErrorOf = ({field: {name = ''} = {}, form}: Bound) =>
  form?.touched[name] ? form.errors[name] : undefined;

/** Has screen readers say at a control that it is wrong, and why. Without a field error the form's is the reason. */
export function errorPropsOf({field, form}: Bound, isWrong: boolean): AccessibilityProps {
  if (!isWrong) return {};
  const message = shownErrorOf({field, form});
  if (Platform.OS !== 'web') return message ? {accessibilityHint: message} : {};
  const describedBy = errorLineId(form, message && field?.name);
  return {'aria-describedby': describedBy, 'aria-invalid': true} as AccessibilityProps;
}
