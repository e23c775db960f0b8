import {useState} from 'react';
import {FormName} from '#/constants/formNames';
import {ModalName} from '#/constants/modalNames';
import {routerPaths} from '#/constants/routerPaths';
import type {MFAChannel} from '#/constants/signIn';
import {copy} from '#/copy/copy';
import {EnterVerificationCodeForm} from '#/view/components/modals/EnterVerificationCode/EnterVerificationCodeForm';
import {Modal} from '#/view/components/sheetParts/Modal/Modal';
import {useModal} from '#/view/hooks/useModal';
import {AuthStepLayout} from '../AuthStepLayout';
import {MfaInstructions} from './MfaInstructions';
import {TRACKING_LOCATION} from './track';

/** Completes a sign-in with a code that the member has sent to the phone or by e-mail. */
export function MFAFlow() {
  const [channel, setChannel] = useState<MFAChannel>();
  const {hideModal, showModal, visible} = useModal();
  return (
    <AuthStepLayout
      backTo={routerPaths.login}
      headerText={copy.verifyContact.verifyIdentity}
      headerTextColor="black"
    >
      <MfaInstructions
        onSubmit={chosen => {
          setChannel(chosen);
          showModal();
        }}
      />
      {channel && (
        <Modal
          closeModal={hideModal}
          modalName={ModalName.mfaCodeEntry}
          trackingData={{location: TRACKING_LOCATION}}
          visible={visible}
        >
          <EnterVerificationCodeForm
            cancelAction={hideModal}
            channel={channel}
            formName={FormName.loginWithMfaForm}
            onSubmit={hideModal}
          />
        </Modal>
      )}
    </AuthStepLayout>
  );
}
