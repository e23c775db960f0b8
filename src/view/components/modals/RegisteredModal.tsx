import type {ModalName} from '#/constants/modalNames';
import {Modal, type ModalProps} from '#/view/components/atoms/Modal';
import {modalRegistry} from './registry';

interface RegisteredModalProps extends Pick<ModalProps, 'closeModal' | 'visible'> {
  /** Handed to the content, for its own buttons. */
  hideModal: () => void;
  modalName: ModalName;
}

/** A sheet that a screen opens in place, with content that another feature has put into the registry. */
export function RegisteredModal({hideModal, modalName, ...props}: RegisteredModalProps) {
  const Content = modalRegistry[modalName];
  return Content ? (
    <Modal {...props} modalName={modalName}>
      <Content cancelAction={hideModal} />
    </Modal>
  ) : null;
}
