/*
 * Reports one camera step; an absent or empty location silences it.
 */
import {analyticsEvents} from '#/constants/analyticsEvents';

export function recordCamera(location: string | undefined, trigger: string): void {
  if (location) analyticsEvents.FEATURE_INTERACTION.record({feature: 'camera', location, trigger});
}
