export {alertBird} from './alertBird';
export {closeButton} from './closeButton';
export {DismissKeyboardWrapper} from './DismissKeyboardWrapper';
export {ModalBody} from './ModalBody';
export {
  ModalButtonSection,
  ModalCancelButton,
  ModalSubmitButton,
  type ModalSubmitButtonProps,
} from './ModalButtons';
export {DeprecatedModalHeader, ModalHeader, ModalHeaderWithClose} from './ModalHeader';
export {ModalRow} from './ModalRow';
export {ModalSheet, useSheetFoot} from './ModalSheet';
export {ModalTitle} from './ModalTitle';
