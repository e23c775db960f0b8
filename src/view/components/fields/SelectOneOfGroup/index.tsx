/*
 * Draws a column of radio rows for a choice that the caller holds, without needing a form. The
 * caller passes the chosen item as `currentItem`; a press reports only the new value, and the
 * caller must find the matching item and pass it back for the row to change. Rows that are not
 * chosen are faded and keep their description hidden.
 */
import {StyleSheet, View} from 'react-native';
import {RadioGroup} from '#/view/components/buttons/RadioGroup';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Spacing} from '#/view/components/layout/Spacing';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {type Tracking, trackedPress} from '#/view/components/press/trackedPress';
import {Tag} from '#/view/components/rows/Tag';
import {Text} from '#/view/components/text/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import theme from '#/view/styles/theme';

export interface GroupItem {
  id: number;
  label: string;
  /** Shows while the item is chosen. */
  labelDescription?: string;
  labelTagText?: string;
  /**
   * An item without a value is reported as an empty text.
   */
  value?: string | number;
}

export interface SelectOneOfGroupProps {
  items: readonly GroupItem[];
  /**
   * Only its `value` is compared with the items, so it need not be the same object as the one in
   * the list. Null or undefined means that nothing is chosen.
   */
  currentItem?: GroupItem | null;
  onChange: (value: string | number) => void;
  lastItemHasBorder?: boolean;
  tracking?: Tracking;
  /** What is chosen here, for screen readers. */
  accessibilityLabel?: string;
}

/** A list of which one item may be chosen. */
export function SelectOneOfGroupNew({
  accessibilityLabel,
  currentItem,
  items,
  lastItemHasBorder = false,
  onChange,
  tracking,
}: SelectOneOfGroupProps) {
  return (
    <RadioGroup accessibilityLabel={accessibilityLabel}>
      {items.map((item, index) => {
        // The check for a current item matters for items without a value: with nothing chosen,
        // `undefined === undefined` would otherwise mark them as checked.
        const isChecked = Boolean(currentItem) && currentItem?.value === item.value;
        // The line separates rows, so the last one goes without unless asked: of four items,
        // indexes 0 to 2 have it.
        const hasBorder = lastItemHasBorder || index < items.length - 1;
        // Reports nothing when the row pressed already holds the current value. The values are
        // compared as text, so 1 and '1' are the same; with no current item every press is
        // reported.
        const choose = () => {
          if (!currentItem || String(item.value) !== String(currentItem.value)) onChange(item.value ?? '');
        };
        return (
          <Touchable
            accessibilityLabel={item.label}
            accessibilityState={{checked: isChecked}}
            key={item.id}
            onPress={trackedPress(tracking && {...tracking, value: item.label}, choose)}
            role="radio"
            style={styles.target}
            testID={`radio${index}`}
          >
            <View style={[styles.item, !isChecked && styles.faint, hasBorder && styles.underlined]}>
              <View style={styles.header}>
                <View style={styles.label}>
                  <Text size="large">{item.label}</Text>
                </View>
                <CustomImage
                  alt=""
                  height={24}
                  source={isChecked ? IMAGE_SOURCES.checkedCheckbox : IMAGE_SOURCES.emptyGrayCircle}
                  width={24}
                />
              </View>
              {item.labelTagText ? (
                <View style={styles.tag}>
                  <Tag color={isChecked ? 'blue' : 'gray'} text={item.labelTagText} />
                </View>
              ) : null}
              {isChecked && item.labelDescription ? (
                <Spacing top={1}>
                  <Text>{item.labelDescription}</Text>
                </Spacing>
              ) : null}
            </View>
          </Touchable>
        );
      })}
    </RadioGroup>
  );
}

/**
 * The same component under both names, so either kind of import works.
 */
export default SelectOneOfGroupNew;

/**
 * The side padding is on the touchable and the line on the view inside it, so the line stops 14 px
 * short of each edge while the whole width can be pressed. `maxWidth` keeps a long label clear of
 * the picture.
 */
const styles = StyleSheet.create({
  faint: {opacity: 0.5},
  header: {alignItems: 'flex-start', flexDirection: 'row', justifyContent: 'space-between'},
  item: {paddingHorizontal: 12, paddingVertical: 26},
  label: {flexShrink: 1, maxWidth: '90%'},
  tag: {alignItems: 'flex-start', marginTop: 3},
  target: {paddingHorizontal: 14},
  underlined: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2},
});
