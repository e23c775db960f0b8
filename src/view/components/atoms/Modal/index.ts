export {Modal, type ModalProps} from './Modal';
export {ModalScrim} from './ModalScrim';
export {ModalWrapper, type ModalWrapperProps} from './ModalWrapper';
