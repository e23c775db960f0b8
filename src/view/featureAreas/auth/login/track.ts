/** Names this screen in the reports. */
export const TRACKING_LOCATION = 'login';

export const trackingOf = (trigger: string) => ({location: TRACKING_LOCATION, trigger});
