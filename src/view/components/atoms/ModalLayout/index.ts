export {alertBird} from './alertBird';
export {DismissKeyboardWrapper} from './DismissKeyboardWrapper';
export {ModalBody} from './ModalBody';
export {
  ModalButtonSection,
  ModalCancelButton,
  type ModalCancelButtonProps,
  ModalSubmitButton,
  type ModalSubmitButtonProps,
} from './ModalButtons';
export {DeprecatedModalHeader, ModalHeader, type ModalHeaderProps, ModalHeaderWithClose} from './ModalHeader';
export {ModalRow} from './ModalRow';
export {ModalSheet} from './ModalSheet';
export {ModalTitle} from './ModalTitle';
