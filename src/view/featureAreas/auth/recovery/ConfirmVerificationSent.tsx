import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {useScreenViewedEvent} from '#/view/hooks/useScreenViewedEvent';
import {AuthStepLayout} from '../AuthStepLayout';

/** Sends the member to the inbox. */
export function ConfirmVerificationSent() {
  useScreenViewedEvent(routerPaths.confirmSent);
  return (
    <AuthStepLayout
      accessibilityLiveRegion="polite"
      backTo={routerPaths.login}
      headerText={copy.confirmVerificationSentHeader}
      testID="email_confirmation_sent_content"
    />
  );
}
