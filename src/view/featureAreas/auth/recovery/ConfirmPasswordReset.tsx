import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {useScreenViewedEvent} from '#/view/hooks/useScreenViewedEvent';
import {AuthStepLayout} from '../AuthStepLayout';

/** Shows while the link of a set-up or recovery e-mail is checked. */
export function ConfirmPasswordReset() {
  useScreenViewedEvent(routerPaths.confirmPasswordReset);
  return <AuthStepLayout headerText={copy.confirmingAccount} />;
}
