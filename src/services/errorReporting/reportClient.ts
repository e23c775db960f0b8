/** All that we use of this package: the build for browsers leaves out the rest, nine tenths of it. */
export {captureException, captureMessage, init, setTags, setUser} from '@sentry/browser';
