import {setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {useAppDispatch} from '#/view/hooks/store';
import {useScreenViewedEvent} from '#/view/hooks/useScreenViewedEvent';
import {AuthStepLayout} from '../AuthStepLayout';

/** Sends the member to the inbox. */
export function ConfirmVerificationSent() {
  const dispatch = useAppDispatch();
  useScreenViewedEvent(routerPaths.confirmSent);
  return (
    <AuthStepLayout
      accessibilityLiveRegion="polite"
      goBack={() => dispatch(setRoute(routerPaths.login))}
      headerText={copy.confirmVerificationSentHeader}
      testID="email_confirmation_sent_content"
    />
  );
}
