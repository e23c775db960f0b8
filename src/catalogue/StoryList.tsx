import {ScrollView, StyleSheet, View} from 'react-native';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';
import type {Shelf, Story} from './shelves';

interface StoryListProps {
  onChoose: (story: Story) => void;
  openStory?: Story;
  shelves: readonly Shelf[];
}

/** All components by shelf; the one that shows lists its stories. */
export const StoryList = ({onChoose, openStory, shelves}: StoryListProps) => (
  <ScrollView contentContainerStyle={styles.list}>
    {shelves.map(shelf => (
      <View key={shelf.name} style={styles.shelf}>
        <Text accessibilityRole="header" color="gray" size="small" style={styles.shelfName}>
          {shelf.name}
        </Text>
        {shelf.components.map(({name, stories}) => {
          const isOpen = stories.some(({id}) => id === openStory?.id);
          return (
            <View key={name}>
              <Row isOpen={isOpen} label={name} onPress={() => onChoose(stories[0]!)} />
              {isOpen &&
                stories.map(story => (
                  <Row
                    isOpen={story === openStory}
                    isStory
                    key={story.id}
                    label={story.name}
                    onPress={() => onChoose(story)}
                  />
                ))}
            </View>
          );
        })}
      </View>
    ))}
  </ScrollView>
);

interface RowProps {
  isOpen: boolean;
  isStory?: boolean;
  label: string;
  onPress: () => void;
}

const Row = ({isOpen, isStory, label, onPress}: RowProps) => (
  <Touchable
    aria-current={isOpen}
    hoverColor="lightestGray2"
    onPress={onPress}
    style={[styles.row, isStory && styles.story, isStory && isOpen && styles.openStory]}
    underlayColor="lightestGray"
  >
    <Text
      color={isStory && isOpen ? 'royalBlue' : 'black'}
      size="medSmall"
      weight={isOpen && !isStory ? 'thick' : 'regular'}
    >
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  list: {padding: 12},
  openStory: {backgroundColor: theme.colors.lightestBlue},
  row: {borderRadius: 8, justifyContent: 'center', minHeight: 36, paddingHorizontal: 12, paddingVertical: 6},
  shelf: {marginBottom: 24},
  shelfName: {paddingBottom: 4, paddingHorizontal: 12},
  story: {marginLeft: 16},
});
