/*
 * Lays out the texts of a row in two lines, title and value above, their smaller companions below.
 * Apart from the title and its tag, a text is left out only when null or undefined, so an amount
 * of 0 still shows. An empty `valueSubtext` is drawn as plain text even where a tag is asked for,
 * which avoids an empty green tag.
 */
import {StyleSheet, View} from 'react-native';
import {Tag} from '../Tag';
import {Text} from '../Text';
import type {FeedRow} from './types';

type ItemDetailsProps = Pick<
  FeedRow,
  'highlightValueText' | 'subtitle' | 'tagText' | 'title' | 'value' | 'valueSubtext' | 'valueSubtextAsTag'
>;

/** The texts of a row: what it is at the left, what it comes to at the right. */
export const ItemDetails = ({
  highlightValueText,
  subtitle,
  tagText,
  title,
  value,
  valueSubtext,
  valueSubtextAsTag,
}: ItemDetailsProps) => (
  <View style={styles.column}>
    <View style={[styles.line, styles.wrapping]}>
      <View style={[styles.title, value != null && styles.besideValue]}>
        <Text numberOfLines={1} style={styles.shrinking} testID="itemTitle" weight="thick">
          {title}
        </Text>
        {tagText ? <Tag color="green" style={styles.tag} text={tagText} textTransform="lowercase" /> : null}
      </View>
      {value != null && (
        <Text
          color={highlightValueText ? 'green' : 'darkGray'}
          style={styles.value}
          testID="itemValue"
          weight="thick"
        >
          {value}
        </Text>
      )}
    </View>
    <View style={styles.line}>
      {subtitle != null && (
        <Text color="gray" size="small" style={styles.besideValue} testID="itemTitleSubtitle" weight="thick">
          {subtitle}
        </Text>
      )}
      {valueSubtext != null && (
        <View style={styles.valueSubtext} testID="itemValueSubtitle">
          {valueSubtextAsTag && valueSubtext ? (
            <Tag color="green" text={valueSubtext} textTransform="lowercase" />
          ) : (
            <Text color="gray" size="small" weight="thick">
              {valueSubtext}
            </Text>
          )}
        </View>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  besideValue: {maxWidth: '70%'},
  column: {flex: 1},
  line: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between'},
  shrinking: {flexShrink: 1},
  tag: {marginLeft: 5},
  title: {alignItems: 'center', flexBasis: 64, flexDirection: 'row', flexGrow: 1, flexShrink: 1},
  value: {marginLeft: 'auto'},
  valueSubtext: {marginLeft: 'auto'},
  /** Large texts push the amount below the title, which would otherwise vanish. */
  wrapping: {flexWrap: 'wrap'},
});
