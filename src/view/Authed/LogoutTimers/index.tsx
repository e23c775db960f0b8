import {type ReactNode, useEffect, useEffectEvent} from 'react';
import {watchSessionTime} from './watchSessionTime';

interface LogoutTimersProps {
  children: ReactNode;
  onExpiredTokenTimeout: () => void;
  onIdleTimeout: () => void;
}

/** Ends the session on a phone: half an hour after the pages came up, or once the member has been away for long. */
export function LogoutTimers({children, ...callbacks}: LogoutTimersProps) {
  const onExpired = useEffectEvent(callbacks.onExpiredTokenTimeout);
  const onIdle = useEffectEvent(callbacks.onIdleTimeout);
  useEffect(() => watchSessionTime({onExpired, onIdle}), []);
  return children;
}
