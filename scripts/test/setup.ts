import {TextDecoder, TextEncoder} from 'node:util';

// Every browser has these two; the document of the tests lacks them.
Object.assign(globalThis, {TextDecoder, TextEncoder});
