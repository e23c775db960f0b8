import {analyticsEvents} from '#/constants/analyticsEvents';

/** What a press tells about itself: where it happened, on what, and whatever else belongs to it. */
export interface Tracking {
  location?: string;
  trigger: string;
  [property: string]: unknown;
}

/** A press handler that first records the press, when there is something to record. */
export const trackedPress =
  <Arguments extends unknown[]>(
    tracking?: Partial<Tracking>,
    onPress?: ((...args: Arguments) => unknown) | null,
  ) =>
  (...args: Arguments) => {
    if (tracking) analyticsEvents.ON_PRESS.record(tracking);
    return onPress?.(...args);
  };
