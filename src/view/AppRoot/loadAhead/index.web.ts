import {runtimeFlags} from '#/services/runtimeFlags';

/** Fetches a file without running what is in it. The bundler knows this name. */
declare const __prefetchImport: (path: string) => void;

// Files can be fetched from here on.
require('expo/src/async-require');

/** What the page needs next comes while its first file still runs: the connection to the back-end, and the second file. */
document.head.append(
  Object.assign(document.createElement('link'), {crossOrigin: '', href: runtimeFlags.API, rel: 'preconnect'}),
);
__prefetchImport('../laterPart');
