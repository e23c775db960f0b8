import {copy} from '#/copy/copy';
import {errorsByField} from '#/view/components/fields/fieldRules';
import {passwordErrorOf} from '#/view/components/fields/passwordErrorOf';

export interface NewPasswordValues {
  newPassword: string;
  newPasswordConfirmation: string;
}

/** What is wrong with a new password and its repetition, for each the first thing only. */
export const validateNewPassword = ({newPassword, newPasswordConfirmation}: NewPasswordValues) =>
  errorsByField({
    newPassword: passwordErrorOf(newPassword),
    newPasswordConfirmation:
      passwordErrorOf(newPasswordConfirmation) ??
      (newPasswordConfirmation === newPassword ? undefined : copy.validation.passwordMatch),
  });
