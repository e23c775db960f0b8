import {copy} from '#/copy/copy';
import {BlockedCardNotice} from '#/view/components/modals/BlockedCardNotice';
import {useIdentityVerification} from '../accountNotices/useIdentityVerification';

const {body, cancelButtonLabel, confirmButtonLabel, header} = copy.verifyIdentity.modal;
const TRACKING_LOCATION = 'identity_verification_modal';

/** Asks a member whose card is blocked to prove who they are. */
export function IdentityVerificationNotice({cancelAction}: {cancelAction: () => void}) {
  const linkToVerification = useIdentityVerification();
  return (
    <BlockedCardNotice
      body={body}
      cancelProps={{
        label: cancelButtonLabel,
        onPress: cancelAction,
        testID: 'dismissVerifyIdentityButton',
        tracking: {location: TRACKING_LOCATION, trigger: 'dismiss'},
      }}
      header={header}
      submitProps={{
        ...linkToVerification(cancelAction),
        label: confirmButtonLabel,
        sends: false,
        testID: 'verifyIdentityButton',
        tracking: {location: TRACKING_LOCATION, trigger: 'verify'},
      }}
      testID="verifyIdentityModal"
    />
  );
}
