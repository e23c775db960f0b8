import {StyleSheet, View, type ViewStyle} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import theme from '#/view/styles/theme';
import {useFramePath} from '../useFramePath';
import {StyledNavLink} from './LinkContent';
import {useBottomNavigationBarRoutes} from './useBottomNavigationBarRoutes';
import {useLogOut} from './useLogOut';

export const SIDEBAR_WIDTH = 200;

const TRACKING_LOCATION = 'nav_bar';

/** The menu at the left of a wide window. */
export function NavMenu() {
  const location = useFramePath();
  const logOut = useLogOut();
  return (
    <View role="list" style={styles.column}>
      <View>
        {useBottomNavigationBarRoutes().map(({icon, isAlert, key, location: to, title}) => (
          <StyledNavLink
            icon={icon}
            isAlert={isAlert}
            key={key}
            location={location}
            role="listitem"
            text={title}
            to={to}
            tracking={{location: TRACKING_LOCATION, trigger: key}}
          />
        ))}
      </View>
      <StyledNavLink
        icon="ic_logout"
        location={location}
        onPress={logOut}
        role="listitem"
        text={copy.logOut}
        to={routerPaths.logout}
        tracking={{location: TRACKING_LOCATION, trigger: 'logout'}}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightestGray,
    borderRightWidth: 2,
    justifyContent: 'space-between',
    height: '100%',
    overflow: 'auto' as ViewStyle['overflow'],
    paddingBottom: 24,
    paddingLeft: 48,
    paddingTop: 16,
    width: SIDEBAR_WIDTH,
  },
});
