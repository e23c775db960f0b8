import {Platform} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {signInTexts} from '#/copy/signIn';
import {Spacing} from '#/view/components/layout/Spacing';
import {AuthStepLayout} from '../AuthStepLayout';
import {LoginForm} from './LoginForm';
import {SetupAccountLink} from './SetupAccountLink';

/** Where members sign in. */
export const LoginScreen = () => (
  <AuthStepLayout
    backTo={Platform.OS === 'web' ? undefined : routerPaths.splash}
    name={signInTexts.login.pageName}
  >
    <LoginForm />
    <Spacing top={5} />
    <SetupAccountLink />
  </AuthStepLayout>
);
