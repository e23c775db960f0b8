import {Platform, type ScrollView, StyleSheet, View} from 'react-native';
import {useKeyboardVisibility} from '#/view/hooks/useKeyboardVisibility';
import theme from '#/view/styles/theme';
import {PAGE_WIDTH} from '../pageWidth';
import {NavigationBarTab} from './NavigationBarTab';
import {type NavigationRoute, useBottomNavigationBarRoutes} from './useBottomNavigationBarRoutes';

export const NAVIGATION_BAR_HEIGHT = Platform.OS === 'ios' ? 64 : 72;

interface BottomNavigationBarProps {
  /** The view that scrolls the page, when it is to return to its top; in the browser the window does. */
  scroller?: ScrollView | null;
  setScrollPosition?: (position: number) => void;
}

/** The tabs under a page. They make room for the keyboard. */
export function BottomNavigationBar(props: BottomNavigationBarProps) {
  const navigationRoutes = useBottomNavigationBarRoutes();
  const isKeyboardVisible = useKeyboardVisibility();
  return isKeyboardVisible ? null : (
    <BottomNavigationBar.Presentation {...props} navigationRoutes={navigationRoutes} />
  );
}

BottomNavigationBar.Presentation = ({
  navigationRoutes,
  ...scrolling
}: BottomNavigationBarProps & {navigationRoutes: NavigationRoute[]}) => (
  <View style={styles.bar}>
    <View role={Platform.OS === 'web' ? undefined : 'tablist'} style={styles.tabs}>
      {navigationRoutes.map(route => (
        <NavigationBarTab key={route.key} route={route} {...scrolling} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: theme.colors.white,
    boxShadow: '0px -1px 1px rgba(0, 0, 0, 0.1)',
    height: NAVIGATION_BAR_HEIGHT,
    minWidth: '100%',
    paddingTop: 16,
  },
  tabs: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-around',
    maxWidth: Platform.OS === 'web' ? PAGE_WIDTH : undefined,
    width: '100%',
  },
});
