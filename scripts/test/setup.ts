import {TextDecoder, TextEncoder} from 'node:util';

// Every browser has these two; the document of the tests lacks them.
Object.assign(globalThis, {TextDecoder, TextEncoder});

/** Phones bring their storage with the native shell. */
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
