import {useEffect} from 'react';
import {analyticsEvents} from '#/constants/analyticsEvents';

/** Records each appearance of a notice. */
export function useToastViewed(type: string, isShown: boolean): void {
  useEffect(() => {
    if (isShown) analyticsEvents.TOAST_VIEWED.record({type});
  }, [isShown, type]);
}
