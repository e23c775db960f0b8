import {StyleSheet, View} from 'react-native';
import {withMockedPersonaStore, withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {CARD_PROGRAM} from '#/constants/card';
import {routerPaths} from '#/constants/routerPaths';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';
import {BackButton} from './BackButton';
import {BottomNavigationBar} from './BottomNavigationBar';
import {TopMobileNavigationBar} from './TopMobileNavigationBar';
import {getBottomNavigationBarRoutes} from './useBottomNavigationBarRoutes';

const inFrame = [withWrapper({width: 400}), withModals, withMockedPersonaStore(CARD_PROGRAM.TOVRA_2, '202')];

const paths = Object.values(routerPaths);

const stories: StoryGroup[] = [
  {
    title: 'Navigation/Bottom/BottomNavigationBar',
    decorators: inFrame,
    stories: storiesOf(
      {
        standard: getBottomNavigationBarRoutes(true, false),
        'without zent': getBottomNavigationBarRoutes(false, false),
        'with alert on Accounts': getBottomNavigationBarRoutes(true, true),
      },
      routes => <BottomNavigationBar.Presentation navigationRoutes={routes} scroller={null} />,
    ),
  },
  {
    title: 'Navigation/Top/Mobile/TopMobileNavigationBar',
    decorators: inFrame,
    stories: {
      default: () => (
        <View style={styles.bars}>
          {paths.map(path => (
            <View key={path} style={styles.bar}>
              <Text>{path}</Text>
              <TopMobileNavigationBar.Presentation location={path} />
            </View>
          ))}
        </View>
      ),
    },
  },
  {
    title: 'Navigation/Top/BackButton',
    decorators: [withMockStore()],
    stories: {
      default: () => (
        <View style={styles.grid}>
          {paths.map(path => (
            <View key={path} style={styles.cell}>
              <BackButton location={path} />
              <Text color="gray">{path}</Text>
            </View>
          ))}
        </View>
      ),
    },
  },
];

export default stories;

const styles = StyleSheet.create({
  bar: {gap: 8},
  bars: {gap: 32, paddingVertical: 32},
  cell: {borderColor: theme.colors.gray, borderRadius: 8, borderWidth: 2, padding: 32},
  grid: {alignItems: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 16},
});
