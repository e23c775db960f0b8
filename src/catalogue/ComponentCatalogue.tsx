import {useState} from 'react';
import {Platform, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';
import {Touchable} from '#/view/components/buttons/Touchable';
import {useSafeAreaInsets} from '#/view/components/layout/safeArea';
import {Text} from '#/view/components/text/Text';
import {breakpointMinWidths} from '#/view/styles/breakpoints';
import theme from '#/view/styles/theme';
import {ActionsPanel} from './ActionsPanel';
import {Stage} from './Stage';
import {StoryList} from './StoryList';
import {arrange, type Story} from './shelves';
import {storyGroups} from './storyModules';
import {useOpenStory} from './useOpenStory';

/** Shows the application's components one state at a time, beside the list of all, or on phones in its place. */
export function ComponentCatalogue({groups = storyGroups}) {
  const shelves = arrange(groups);
  const stories = shelves.flatMap(({components}) => components.flatMap(component => component.stories));
  const isWide = useWindowDimensions().width > breakpointMinWidths.desktop;
  const {open, story} = useOpenStory(stories);
  const [isListOpen, setListOpen] = useState(false);
  const {bottom: paddingBottom, top: paddingTop} = useSafeAreaInsets();
  const choose = (chosen: Story) => {
    open(chosen);
    setListOpen(false);
  };
  const list = <StoryList onChoose={choose} openStory={story} shelves={shelves} />;
  return (
    <View style={[styles.window, {paddingBottom, paddingTop}]}>
      {isWide && (
        <View role="navigation" style={styles.side}>
          {list}
        </View>
      )}
      <View role="main" style={styles.main}>
        <View style={styles.header}>
          <View style={styles.heading}>
            <Text color="gray" size="small">
              {story?.title}
            </Text>
            <Text accessibilityRole="header" numberOfLines={1} weight="thick">
              {story?.name}
            </Text>
          </View>
          {!isWide && (
            <Touchable hitSlop={12} onPress={() => setListOpen(!isListOpen)}>
              <Text color="blue">{isListOpen ? 'Close' : 'All stories'}</Text>
            </Touchable>
          )}
        </View>
        {isListOpen && !isWide ? (
          list
        ) : (
          <>
            {story && <Stage story={story} />}
            <ActionsPanel />
          </>
        )}
      </View>
    </View>
  );
}

const line = {borderColor: theme.colors.lighterGrayEEE};

const styles = StyleSheet.create({
  header: {
    ...line,
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 16,
    height: 64,
    paddingHorizontal: 16,
  },
  heading: {flex: 1},
  main: {flex: 1, minWidth: 0},
  side: {...line, borderRightWidth: 1, width: 280},
  window: {
    ...StyleSheet.absoluteFill,
    ...(Platform.OS === 'web' && ({position: 'fixed'} as unknown as ViewStyle)),
    backgroundColor: theme.colors.white,
    flexDirection: 'row',
  },
});
