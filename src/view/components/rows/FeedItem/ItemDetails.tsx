import {StyleSheet, View} from 'react-native';
import {Text} from '#/view/components/text/Text';
import {useLargeTexts} from '#/view/hooks/useLargeTexts';
import {Tag} from '../Tag';
import type {FeedRow} from './types';

type ItemDetailsProps = Pick<
  FeedRow,
  'highlightValueText' | 'subtitle' | 'tagText' | 'title' | 'value' | 'valueSubtext' | 'valueSubtextAsTag'
>;

/** The texts of a row: what it is at the left, what it comes to at the right. */
export function ItemDetails({
  highlightValueText,
  subtitle,
  tagText,
  title,
  value,
  valueSubtext,
  valueSubtextAsTag,
}: ItemDetailsProps) {
  const hasLargeTexts = useLargeTexts();
  return (
    <View style={[styles.column, hasLargeTexts && styles.wideColumn]}>
      <View style={[styles.line, styles.wrapping]}>
        <View style={[styles.title, hasLargeTexts && styles.unbrokenTitle]}>
          <Text
            numberOfLines={hasLargeTexts ? undefined : 1}
            style={styles.shrinking}
            testID="itemTitle"
            weight="thick"
          >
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
      <View style={[styles.line, styles.wrapping]}>
        {subtitle != null && (
          <Text color="gray" size="small" style={styles.subtitle} testID="itemTitleSubtitle" weight="thick">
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
}

const styles = StyleSheet.create({
  column: {flex: 1},
  line: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between'},
  shrinking: {flexShrink: 1},
  subtitle: {marginRight: 8, maxWidth: '70%'},
  tag: {marginLeft: 5},
  title: {alignItems: 'center', flexBasis: 64, flexDirection: 'row', flexGrow: 1, flexShrink: 1},
  /** The amount goes below a word that would break beside it. Phones measure no text that may grow to fill its line. */
  unbrokenTitle: {flexBasis: 'auto', flexGrow: 0},
  value: {marginLeft: 'auto', minWidth: '30%', textAlign: 'right'},
  valueSubtext: {marginLeft: 'auto'},
  /** Goes below the picture where a line beside it would hold no word. */
  wideColumn: {minWidth: 100},
  /** Large texts push the amount below the title, which would otherwise vanish. */
  wrapping: {flexWrap: 'wrap'},
});
