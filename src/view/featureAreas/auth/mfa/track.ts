/** Names the page of the sign-in code in the reports. */
export const TRACKING_LOCATION = 'mfa-login';
