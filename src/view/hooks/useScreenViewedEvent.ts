import {useEffect} from 'react';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {withoutQuery} from '#/services/urls';

/** Records that a screen shows, and again when it shows another path. */
export function useScreenViewedEvent(pathname: string | null | undefined): void {
  useEffect(() => {
    if (pathname) {
      analyticsEvents.SCREEN_VIEWED.record({pathname: withoutQuery(pathname)});
    }
  }, [pathname]);
}
