import {FullSizeCenteredView} from '#/view/components/layout/FullSizeCenteredView';
import {SafeAreaView} from '#/view/components/layout/SafeAreaView';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {NotificationToastWrapper} from '#/view/components/notices/NotificationToast';
import {usePreserveScrollPosition} from '#/view/hooks/usePreserveScrollPosition';
import {findAuthedRoute} from './authedRoutes';
import {FullPageAnimationWrapper} from './FullPageAnimation';
import {BottomNavigationBar} from './NavigationBar/BottomNavigationBar';
import {TopMobileNavigationBar} from './NavigationBar/TopMobileNavigationBar';
import {PreserveScrollPosition} from './PreserveScrollPosition';
import {Scene} from './Scene';
import {useFramePath} from './useFramePath';

export {preloadPage} from './authedRoutes';

/** The frame around every signed-in page of a phone. */
export function Authed() {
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
