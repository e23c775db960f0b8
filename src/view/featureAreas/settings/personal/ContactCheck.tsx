import {FormName} from '#/constants/formNames';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {EnterVerificationCodeForm} from '#/view/components/modals/EnterVerificationCode/EnterVerificationCodeForm';
import {Modal} from '#/view/components/sheetParts/Modal/Modal';
import type {ContactChange} from './useContactChange';
import {VerifyContactInfo} from './VerifyContactInfo';

/** The two sheets on which members prove by a code that the phone number is theirs. */
export function ContactCheck({accept, askForCode, cancel, channel, field, step}: ContactChange) {
  const fieldName = copy.settingsSections.fields[field];
  return (
    <>
      <Modal
        closeModal={cancel}
        modalName={ModalName.verifyContactInfo}
        trackingData={{field: fieldName}}
        visible={step === 'channel'}
      >
        <VerifyContactInfo cancelAction={cancel} fieldName={fieldName} onSubmit={askForCode} />
      </Modal>
      <Modal closeModal={cancel} modalName={ModalName.mfaCodeEntry} visible={step === 'code'}>
        <EnterVerificationCodeForm
          cancelAction={cancel}
          channel={channel}
          formName={FormName.verifyContactInfo}
          onSubmit={accept}
        />
      </Modal>
    </>
  );
}
