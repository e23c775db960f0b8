export {Select, Select as default, type SelectProps} from './Select';
export type {SelectOption, SelectOptions} from './types';
