import {Platform} from 'react-native';
import {setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {signInTexts} from '#/copy/signIn';
import {Spacing} from '#/view/components/atoms/Spacing';
import {useAppDispatch} from '#/view/hooks/store';
import {AuthStepLayout} from '../AuthStepLayout';
import {LoginForm} from './LoginForm';
import {SetupAccountLink} from './SetupAccountLink';

/** Where members sign in. */
export function LoginScreen() {
  const dispatch = useAppDispatch();
  const goBack = () => dispatch(setRoute(routerPaths.splash));
  return (
    <AuthStepLayout goBack={Platform.OS === 'web' ? undefined : goBack} name={signInTexts.login.pageName}>
      <LoginForm />
      <Spacing top={5} />
      <SetupAccountLink />
    </AuthStepLayout>
  );
}
