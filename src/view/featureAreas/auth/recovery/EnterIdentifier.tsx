import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {AuthStepLayout} from '../AuthStepLayout';
import {EmailForm} from './EmailForm';

/** Asks a member without a password for the address to which the link for a new one goes. */
export function EnterIdentifier({isAccountSetup}: {isAccountSetup: boolean}) {
  return (
    <AuthStepLayout
      backTo={routerPaths.login}
      headerText={isAccountSetup ? copy.setupAccount.instructions : copy.enterEmail}
      testID="recover_form_title"
    >
      <EmailForm isAccountSetup={isAccountSetup} />
    </AuthStepLayout>
  );
}

export const AccountSetupScreen = () => <EnterIdentifier isAccountSetup />;

export const AccountRecoveryScreen = () => <EnterIdentifier isAccountSetup={false} />;
