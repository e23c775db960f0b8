import {Platform, type ScrollView, StyleSheet} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Spacing} from '#/view/components/layout/Spacing';
import {innerFocusRing} from '#/view/components/rows/rowFeedback';
import {Text} from '#/view/components/text/Text';
import {useLinkTo} from '#/view/hooks/useLinkTo';
import {useFramePath} from '../useFramePath';
import {AlertIcon} from './AlertIcon';
import type {NavigationRoute} from './useBottomNavigationBarRoutes';

interface NavigationBarTabProps {
  route: NavigationRoute;
  scroller?: ScrollView | null;
  setScrollPosition?: (position: number) => void;
}

/** One tab. Pressing the tab of the page shown also returns to the page's top. */
export function NavigationBarTab({route, scroller, setScrollPosition}: NavigationBarTabProps) {
  const linkTo = useLinkTo();
  const {icon, isAlert, key, location, title} = route;
  const isActive = useFramePath() === location;
  const returnToTop = () => {
    if (isActive) {
      scrollToTop(scroller);
      setScrollPosition?.(0);
    }
    analyticsEvents.ON_PRESS.record({location: 'nav_bar', trigger: key});
  };
  return (
    <Touchable
      {...innerFocusRing}
      {...linkTo(location, returnToTop)}
      {...(Platform.OS === 'web'
        ? {'aria-current': isActive ? 'page' : undefined}
        : {accessibilityRole: 'tab', accessibilityState: {selected: isActive}})}
      accessibilityLabel={isAlert ? copy.pages.needsAttention(title) : title}
      style={styles.tab}
      testID={`${key}-tab`}
    >
      <PressableIcon backgroundSize="xs" color={isActive ? 'black' : 'lightGray'} iconName={icon}>
        {isAlert && <AlertIcon />}
      </PressableIcon>
      {isActive && (
        <>
          <Spacing top={0.25} />
          <Text allowFontScaling={false} size="small" weight="thick">
            {title}
          </Text>
        </>
      )}
    </Touchable>
  );
}

function scrollToTop(scroller?: ScrollView | null) {
  if (Platform.OS === 'web') window.scrollTo({behavior: 'smooth', left: 0, top: 0});
  else scroller?.scrollTo({animated: true, x: 0, y: 0});
}

const styles = StyleSheet.create({
  tab: {alignItems: 'center', flex: 1, height: '100%'},
});
