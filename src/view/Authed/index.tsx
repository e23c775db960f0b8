import {logout} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ErrorBoundary} from '#/view/components/atoms/ErrorBoundary';
import {FullSizeCenteredView} from '#/view/components/atoms/FullSizeCenteredView';
import {NotificationToastWrapper} from '#/view/components/atoms/NotificationToast';
import {SafeAreaView} from '#/view/components/atoms/SafeAreaView';
import {useAppDispatch} from '#/view/hooks/store';
import {usePreserveScrollPosition} from '#/view/hooks/usePreserveScrollPosition';
import {findAuthedRoute} from './authedRoutes';
import {FullPageAnimationWrapper} from './FullPageAnimation';
import {LogoutTimers} from './LogoutTimers';
import {BottomNavigationBar} from './NavigationBar/BottomNavigationBar';
import {TopMobileNavigationBar} from './NavigationBar/TopMobileNavigationBar';
import {PreserveScrollPosition} from './PreserveScrollPosition';
import {Scene} from './Scene';
import {useFramePath} from './useFramePath';

export {preloadPage} from './authedRoutes';

/** The frame around every signed-in page of a phone. The session lasts no longer than it does. */
export function Authed() {
  const dispatch = useAppDispatch();
  return (
    <LogoutTimers
      onExpiredTokenTimeout={() => {
        analyticsEvents.LOGOUT.record({trigger: 'auth-session-timeout'});
        dispatch(logout({isFromExpiredToken: true, isFromIdle: false}));
      }}
      onIdleTimeout={() => {
        analyticsEvents.LOGOUT.record({trigger: 'native-idle-timeout'});
        dispatch(logout({isFromIdle: true}));
      }}
    >
      <AuthedWrapper />
    </LogoutTimers>
  );
}

function AuthedWrapper() {
  const path = useFramePath();
  const route = findAuthedRoute(path);
  const {scroll, setRef, setScrollPosition} = usePreserveScrollPosition(
    route?.forgetScrollPosition ? null : route?.key,
  );
  return (
    <SafeAreaView>
      <FullSizeCenteredView>
        <FullPageAnimationWrapper />
        <ErrorBoundary fallback={null}>
          <TopMobileNavigationBar />
        </ErrorBoundary>
        <NotificationToastWrapper />
        <PreserveScrollPosition
          position={scroll.position}
          routeKey={route?.key}
          setRef={setRef}
          setScrollPosition={setScrollPosition}
        >
          <Scene path={path} />
        </PreserveScrollPosition>
        <ErrorBoundary fallback={null}>
          <BottomNavigationBar scroller={scroll.ref} setScrollPosition={setScrollPosition} />
        </ErrorBoundary>
      </FullSizeCenteredView>
    </SafeAreaView>
  );
}
