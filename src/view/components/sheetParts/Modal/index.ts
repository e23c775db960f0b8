export {Modal} from './Modal';
export {ModalScrim} from './ModalScrim';
export {ModalWrapper} from './ModalWrapper';
