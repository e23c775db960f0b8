export {ErrorContext} from './ErrorContext';
export {ErrorIcon, ErrorLine, ErrorLine as Error, ErrorText} from './ErrorLine';
export {Field} from './Field';
export {FieldError} from './FieldError';
export {Form, type FormProps} from './Form';
export {FormOrFirstFieldError} from './FormOrFirstFieldError';
export {TextInput, type TextInputProps} from './TextInput';
export type {FieldComponentProps, FormContentProps} from './types';
