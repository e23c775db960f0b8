import {Platform, StyleSheet, View} from 'react-native';
import {Spacing} from '#/view/components/layout/Spacing';
import theme from '#/view/styles/theme';
import {parentOf} from '../authedRoutes';
import {PAGE_WIDTH} from '../pageWidth';
import {useFramePath} from '../useFramePath';
import {BackButton} from './BackButton';
import {PageTitle} from './PageTitle';

export const TOP_BAR_HEIGHT = 60;

/** The bar above a page on phones and in narrow windows: its title, and the way back or to the settings. */
export const TopMobileNavigationBar = () => <TopMobileNavigationBar.Presentation location={useFramePath()} />;

TopMobileNavigationBar.Presentation = ({location}: {location: string}) => (
  <View style={styles.band}>
    {parentOf(location) ? (
      <View style={styles.row}>
        <BackButton location={location} />
        <Spacing right={1} />
        <PageTitle location={location} />
      </View>
    ) : (
      <View style={[styles.row, styles.spread]}>
        <PageTitle location={location} />
        <BackButton location={location} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    backgroundColor: theme.colors.white,
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.04)',
    height: TOP_BAR_HEIGHT,
    justifyContent: 'center',
    width: '100%',
    zIndex: 1,
  },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    maxWidth: Platform.OS === 'web' ? PAGE_WIDTH : undefined,
    paddingLeft: 32,
    paddingRight: 24,
    width: '100%',
  },
  spread: {justifyContent: 'space-between'},
});
