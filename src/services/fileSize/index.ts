import {File} from 'expo-file-system';
import type {SizeOfFile} from './types';

export const sizeOfFile: SizeOfFile = address => {
  // The library's types for browsers, where this file is only type-checked, lack both.
  const file = new File(address) as unknown as {exists: boolean; size: number};
  return file.exists ? file.size : null;
};
