import {StyleSheet, View, type ViewStyle} from 'react-native';
import {ScrollLockContext} from '#/view/components/layout/ScrollLockContext';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {NotificationToastWrapper} from '#/view/components/notices/NotificationToast';
import {useFocusOnNewPage} from '#/view/hooks/useFocusOnNewPage';
import {usePageTitle} from '#/view/hooks/usePageTitle';
import theme from '#/view/styles/theme';
import {findAuthedRoute, getHeaderTitle} from './authedRoutes';
import {FullPageAnimationWrapper} from './FullPageAnimation';
import {BottomNavigationBar, NAVIGATION_BAR_HEIGHT} from './NavigationBar/BottomNavigationBar';
import {DesktopWidthAuthedHeader, HEADER_HEIGHT} from './NavigationBar/DesktopWidthAuthedHeader';
import {NavMenu, SIDEBAR_WIDTH} from './NavigationBar/NavMenu';
import {TOP_BAR_HEIGHT, TopMobileNavigationBar} from './NavigationBar/TopMobileNavigationBar';
import {Scene} from './Scene';
import {useFocusAfterRemoval} from './useFocusAfterRemoval';
import {useFramePath} from './useFramePath';
import {useIsWideWindow} from './useIsWideWindow';
import {usePageInset} from './usePageInset';
import {useScrollLock, useScrollMemory, useScrollPadding} from './windowScroll';

export {preloadPage} from './authedRoutes';

/** The frame around every signed-in page in the browser: the window scrolls, the bars stay. */
export function Authed() {
  const path = useFramePath();
  const isWideWindow = useIsWideWindow();
  const route = findAuthedRoute(path);
  usePageTitle(getHeaderTitle(path));
  useScrollMemory(path, route?.forgetScrollPosition ? undefined : route?.key);
  useScrollPadding(isWideWindow ? [HEADER_HEIGHT, 0] : [TOP_BAR_HEIGHT, NAVIGATION_BAR_HEIGHT]);
  usePageInset(isWideWindow ? PAGE_LEFT : 0);
  const page = useFocusOnNewPage(path);
  useFocusAfterRemoval(page);
  const [Top, Side] = isWideWindow
    ? [DesktopWidthAuthedHeader, NavMenu]
    : [TopMobileNavigationBar, BottomNavigationBar];
  return (
    <View style={[styles.frame, isWideWindow ? styles.wide : styles.narrow]}>
      <FullPageAnimationWrapper />
      <ErrorBoundary fallback={null}>
        <View {...fixedBar} role="banner" style={styles.top}>
          <Top />
        </View>
      </ErrorBoundary>
      <ErrorBoundary fallback={null}>
        <View {...fixedBar} role="navigation" style={isWideWindow ? styles.side : styles.bottom}>
          <Side />
        </View>
      </ErrorBoundary>
      <NotificationToastWrapper style={isWideWindow ? styles.toastBesideMenu : styles.toast} />
      <View aria-label={getHeaderTitle(path)} ref={page} role="main" style={styles.page} tabIndex={-1}>
        <ScrollLockContext value={useScrollLock()}>
          <Scene key={path} path={path} />
        </ScrollLockContext>
      </View>
    </View>
  );
}

/** Where the part of a wide window that the page has for itself begins. */
const PAGE_LEFT = SIDEBAR_WIDTH + 8;

/** Marks it for the rules of the page. */
const fixedBar = {dataSet: {bar: 'fixed'}};

const fixed = {position: 'fixed' as ViewStyle['position'], zIndex: 1};

const styles = StyleSheet.create({
  frame: {backgroundColor: theme.colors.lightestGray, flexGrow: 1},
  narrow: {paddingBottom: NAVIGATION_BAR_HEIGHT, paddingTop: TOP_BAR_HEIGHT},
  wide: {paddingLeft: PAGE_LEFT, paddingTop: HEADER_HEIGHT},
  page: {flexGrow: 1, outlineWidth: 0, paddingBottom: 50, paddingTop: 20},
  top: {...fixed, left: 0, right: 0, top: 0, zIndex: 2},
  bottom: {...fixed, bottom: 0, left: 0, right: 0},
  side: {...fixed, bottom: 0, left: 0, top: HEADER_HEIGHT},
  toast: {top: TOP_BAR_HEIGHT},
  toastBesideMenu: {left: SIDEBAR_WIDTH, top: HEADER_HEIGHT},
});
