import type {SizeOfFile} from './types';

/** Browsers hand over files, which know their size, and open none by its address. */
export const sizeOfFile: SizeOfFile = () => null;
