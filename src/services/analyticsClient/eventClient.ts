/** All that we use of this package: the build for browsers leaves out the rest. */
export {AnalyticsBrowser} from '@segment/analytics-next';
