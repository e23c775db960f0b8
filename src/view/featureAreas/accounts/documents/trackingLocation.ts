/** The upload of bank documents, in the reports. */
export const TRACKING_LOCATION = 'verification-required';
