import {useRef, useState} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {toggleRememberEmail} from '#/actions/creators';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {FormName} from '#/constants/formNames';
import {routerPaths} from '#/constants/routerPaths';
import {LOGIN_CODES} from '#/constants/signIn';
import {commonTexts} from '#/copy/common';
import {signInTexts} from '#/copy/signIn';
import {biometricsSelector, rememberedEmailSelector} from '#/selectors/meta';
import {Link} from '#/view/components/buttons/Link';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Form} from '#/view/components/fields/Form/Form';
import {FormOrFirstFieldError} from '#/view/components/fields/Form/FormOrFirstFieldError';
import type {FormContentProps} from '#/view/components/fields/Form/types';
import {emailErrorOf} from '#/view/components/fields/fieldRules';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {ServiceStatusNotification} from '#/view/components/notices/ServiceStatusNotification';
import {trackedPress} from '#/view/components/press/trackedPress';
import {LinkText} from '#/view/components/text/LinkText';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useFocusAfterRefusal} from '#/view/hooks/useFocusAfterRefusal';
import {useFocusOnceDrawn} from '#/view/hooks/useFocusOnceDrawn';
import {BrowserForm} from '../fields/BrowserForm';
import {ErrorSlot} from '../fields/ErrorSlot';
import {FieldsCard, useHasShownError} from '../fields/FieldsCard';
import {Checkbox} from './Checkbox';
import {EmailField} from './EmailField';
import {initialValuesFor, type LoginValues} from './initialValues';
import {LoginError} from './LoginError';
import {LoginNotice} from './LoginNotice';
import {PasswordField} from './PasswordField';
import {trackingOf} from './track';

/** E-mail address and password. The background task that checks them also leads on into the application. */
export function LoginForm() {
  const rememberedEmail = useAppSelector(rememberedEmailSelector);
  // What the device remembers may change while the member types.
  const [initialValues] = useState(() => initialValuesFor(rememberedEmail));
  return (
    <Form
      component={LoginShell}
      form={FormName.login}
      initialValues={initialValues}
      submitOnEnter={false}
      validate={validate}
    />
  );
}

function validate({email, password}: LoginValues) {
  const emailError = emailErrorOf(email);
  return {...(emailError && {email: emailError}), ...(!password && {password: commonTexts.required})};
}

function LoginShell({
  fieldErrors,
  formError,
  handleSubmit,
  initialValues,
  isSubmitting,
  setFieldValue,
  submitCount,
  values,
}: FormContentProps<LoginValues>) {
  const dispatch = useAppDispatch();
  const biometrics = useAppSelector(biometricsSelector);
  const [isPasswordShown, setPasswordShown] = useState(false);
  const emailInput = useRef<TextInput>(null);
  const passwordInput = useRef<TextInput>(null);
  const hasShownError = useHasShownError();
  const isLoading = isSubmitting || biometrics.status === FETCH_STATUS.FETCHING;
  const knowsEmail = initialValues.shouldRememberEmail && initialValues.email !== '';

  const {[LOGIN_CODES.ERROR_INCORRECT_PASSWORD]: wrongPasswordText} =
    signInTexts.login.loginCodeToErrorMessage;
  const isPasswordRefused = formError === wrongPasswordText;

  useFocusOnceDrawn(() => {
    if (biometrics.enabled) return null;
    return knowsEmail ? passwordInput.current : emailInput.current;
  });
  // The Enter key tries again from the password, whatever went wrong.
  useFocusAfterRefusal({fieldErrors, formError, isSubmitting, submitCount}, () =>
    fieldErrors.email ? emailInput.current : passwordInput.current,
  );

  const toggleRemembering = () => {
    setFieldValue('shouldRememberEmail', !values.shouldRememberEmail);
    dispatch(toggleRememberEmail());
  };

  return (
    <View testID="login_form">
      <ServiceStatusNotification isLoginScreen />
      <LoginNotice />
      <BrowserForm onSubmit={handleSubmit}>
        <FieldsCard>
          <EmailField
            inputRef={emailInput}
            onSubmitEditing={() => (values.password ? handleSubmit() : passwordInput.current?.focus())}
          />
          <PasswordField
            inputRef={passwordInput}
            isRefused={isPasswordRefused}
            isShown={isPasswordShown}
            onSubmitEditing={handleSubmit}
            onToggle={() => setPasswordShown(!isPasswordShown)}
          />
        </FieldsCard>
        <ErrorSlot isSubmitting={isLoading}>
          {!hasShownError && !isLoading && <LoginError />}
          <FormOrFirstFieldError testID="login_form_error" />
        </ErrorSlot>
        <Pressable
          color="black"
          disabled={isLoading}
          disabledColor="black"
          fontSize="large"
          onPress={handleSubmit}
          testID="login_button"
          text={isLoading ? signInTexts.loggingIn : signInTexts.loginButtonLabel}
          tracking={{...trackingOf('login'), passwordMasked: isPasswordShown ? 'OFF' : 'ON'}}
        />
      </BrowserForm>
      <View style={styles.choices}>
        <Checkbox
          checked={values.shouldRememberEmail}
          label={signInTexts.login.rememberMe}
          onPress={trackedPress(trackingOf('remember-me'), toggleRemembering)}
          testID="remember_me_checkbox"
        />
        <Link
          testID="forgot_password_link"
          to={routerPaths.recoverAccount}
          tracking={trackingOf('forgot-password')}
        >
          <View style={styles.link}>
            <FontIcon color="blue" iconName="ic_password_reset" size="small" />
            <LinkText>{signInTexts.login.forgotPassword}</LinkText>
          </View>
        </Link>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choices: {
    alignItems: 'center',
    columnGap: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginTop: 24,
    rowGap: 20,
  },
  link: {alignItems: 'center', flexDirection: 'row', gap: 8},
});
