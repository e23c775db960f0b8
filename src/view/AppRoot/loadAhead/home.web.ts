/** Fetches a file without running what is in it. The bundler knows this name. */
declare const __prefetchImport: (path: string) => void;

/** Nearly everybody comes to Home next: its code comes together with what all screens share, not after that. */
__prefetchImport('../screens');
__prefetchImport('#/view/featureAreas/overview/Dashboard');
