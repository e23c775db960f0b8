import {setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {useAppDispatch} from '#/view/hooks/store';
import {AuthStepLayout} from '../AuthStepLayout';
import {EmailForm} from './EmailForm';

/** Asks a member without a password for the address to which the link for a new one goes. */
export function EnterIdentifier({isAccountSetup}: {isAccountSetup: boolean}) {
  const dispatch = useAppDispatch();
  return (
    <AuthStepLayout
      goBack={() => dispatch(setRoute(routerPaths.login))}
      headerText={isAccountSetup ? copy.setupAccount.instructions : copy.enterEmail}
      testID="recover_form_title"
    >
      <EmailForm isAccountSetup={isAccountSetup} />
    </AuthStepLayout>
  );
}

export const AccountSetupScreen = () => <EnterIdentifier isAccountSetup />;

export const AccountRecoveryScreen = () => <EnterIdentifier isAccountSetup={false} />;
