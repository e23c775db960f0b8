export {Select, Select as default} from './Select';
export type {SelectOptions} from './types';
