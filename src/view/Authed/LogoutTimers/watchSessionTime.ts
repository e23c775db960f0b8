import {AppState} from 'react-native';
import {AppStateStatuses} from '#/constants/platform';
import {AUTH_DURATION_MS, MOBILE_APP_IDLE_TIMEOUT_MS} from '#/constants/signIn';

type Timer = ReturnType<typeof setTimeout>;

/**
 * Calls back once, when the time of the session or of the member's absence is over. The result ends the watch.
 * Phones may stop the timers of an application in the background, so the clock has a say when it returns.
 */
export function watchSessionTime({onExpired, onIdle}: {onExpired: () => void; onIdle: () => void}) {
  const start = Date.now();
  const expiry = setTimeout(() => end(onExpired), AUTH_DURATION_MS);
  let absence: {start: number; timer: Timer} | null = null;

  const subscription = AppState.addEventListener('change', status => {
    if (status !== AppStateStatuses.active) {
      absence ??= {start: Date.now(), timer: setTimeout(() => end(onIdle), MOBILE_APP_IDLE_TIMEOUT_MS)};
    } else if (absence && Date.now() - absence.start >= MOBILE_APP_IDLE_TIMEOUT_MS) {
      end(onIdle);
    } else if (Date.now() - start >= AUTH_DURATION_MS) {
      end(onExpired);
    } else {
      forgetAbsence();
    }
  });

  function forgetAbsence() {
    clearTimeout(absence?.timer);
    absence = null;
  }

  function stop() {
    subscription.remove();
    clearTimeout(expiry);
    forgetAbsence();
  }

  function end(callback: () => void) {
    stop();
    callback();
  }

  return stop;
}
