/*
 * Draws a form field as a column of radio rows, with an optional extra row below them that is not
 * part of the radio group. The form owns the value: a press calls `field.onChange`, and the new
 * `field.value` decides which row is drawn as chosen. Options and the extra row share one layout
 * component, so their edges and lines match.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {RadioGroup} from '#/view/components/buttons/RadioGroup';
import {Touchable, type TouchableProps} from '#/view/components/buttons/Touchable';
import {FontIcon, type FontIconProps} from '#/view/components/icons/FontIcon';
import {type Tracking, trackedPress} from '#/view/components/press/trackedPress';
import {rowFeedback} from '#/view/components/rows/rowFeedback';
import {Tag} from '#/view/components/rows/Tag';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';
import {errorPropsOf, shownErrorOf} from '../Form/errorProps';
import {FieldError} from '../Form/FieldError';
import type {FieldComponentProps} from '../Form/types';

export interface GroupOption {
  /**
   * Serves only as the key in the list, so it must be unique; the form gets `value`.
   */
  id: string;
  label: string;
  /** Shows under the label, as does the tag. */
  labelDescription?: string;
  /**
   * Null, undefined and an empty text all leave the tag out.
   */
  labelTagText?: string | null;
  value: number | string;
}

interface SelectOneOfGroupProps extends FieldComponentProps {
  accessibilityLabel?: string;
  items: readonly GroupOption[];
  /**
   * Its `value` is replaced by the label of the option pressed, so a caller may leave it out.
   */
  tracking?: Partial<Tracking>;
  /** For a sheet, whose body has its own edges. */
  isFlush?: boolean;
  /** One more row, which leads elsewhere in place of being an option. */
  lastItem?: Pick<TouchableProps, 'href'> & {
    /**
     * Drawn at the right of the text; without it the row holds the text alone.
     */
    iconName?: FontIconProps['iconName'];
    onPress: () => void;
    text: string;
    /**
     * Passed on unchanged, unlike the options' tracking, which gets the label as its value.
     */
    tracking?: Tracking;
  };
  /**
   * Underlines whatever row comes last: the extra row if there is one, otherwise the last option.
   */
  lastItemHasBorder?: boolean;
}

/** The field of a form that takes one of several values; for `component` of a `Field`. */
export function SelectOneOfGroup({
  accessibilityLabel,
  field,
  form,
  isFlush = false,
  items,
  lastItem,
  lastItemHasBorder = false,
  tracking,
}: SelectOneOfGroupProps) {
  const isWrong = Boolean(shownErrorOf({field, form}));
  // Lines separate rows, so the last option has none unless a row follows or the caller asks for
  // it. With three items and neither prop set, rows 0 and 1 are underlined and row 2 is not.
  const hasBorder = (index: number) =>
    lastItem !== undefined || lastItemHasBorder || index < items.length - 1;
  return (
    <View style={!isFlush && styles.inset}>
      <FieldError name={field.name} />
      <RadioGroup {...errorPropsOf({field, form}, isWrong)} accessibilityLabel={accessibilityLabel}>
        {items.map((item, index) => (
          <Option
            hasBorder={hasBorder(index)}
            isFlush={isFlush}
            isChosen={field.value === item.value}
            item={item}
            key={item.id}
            onPress={trackedPress(tracking && {...tracking, value: item.label}, () => {
              // Pressing the option already held leaves the form untouched. Both sides are
              // compared as text, so 2 and '2' count as the same value.
              if (String(item.value) !== String(field.value)) field.onChange(item.value);
            })}
            testID={`radio${index}`}
          />
        ))}
      </RadioGroup>
      {lastItem && (
        <Touchable
          {...rowFeedback}
          href={lastItem.href}
          onPress={trackedPress(lastItem.tracking, lastItem.onPress)}
        >
          <Row hasBorder={lastItemHasBorder} isFlush={isFlush}>
            <Text color="blue" weight="thick">
              {lastItem.text}
            </Text>
            {lastItem.iconName && <FontIcon color="blue" iconName={lastItem.iconName} />}
          </Row>
        </Touchable>
      )}
    </View>
  );
}

interface OptionProps {
  isFlush: boolean;
  hasBorder: boolean;
  isChosen: boolean;
  item: GroupOption;
  onPress: () => void;
  testID: string;
}

/**
 * Holds no state of its own: `isChosen` sets the checked state for screen readers, the colour of
 * the tag, and the icon with its colour. The words take the free width, which keeps the icon at
 * the right edge.
 */
const Option = ({hasBorder, isChosen, isFlush, item, onPress, testID}: OptionProps) => (
  <Touchable
    {...rowFeedback}
    accessibilityState={{checked: isChosen}}
    onPress={onPress}
    role="radio"
    testID={testID}
  >
    <Row hasBorder={hasBorder} isFlush={isFlush}>
      <View style={styles.words}>
        <Text weight="thick">{item.label}</Text>
        {item.labelTagText ? (
          <Tag color={isChosen ? 'blue' : 'gray'} style={styles.tag} text={item.labelTagText} />
        ) : null}
        {item.labelDescription ? (
          <Text color="gray" size="small" style={styles.description}>
            {item.labelDescription}
          </Text>
        ) : null}
      </View>
      <FontIcon
        color={isChosen ? 'blue' : 'gray'}
        iconName={isChosen ? 'ic_circle_check_knockout' : 'ic_circle_empty'}
      />
    </Row>
  </Touchable>
);

interface RowProps extends Pick<OptionProps, 'hasBorder' | 'isFlush'> {
  children: ReactNode;
}

/**
 * `flush` comes after `row` in the list so that its padding wins. Inside a sheet the content
 * starts 8 px from the edge; elsewhere it is 14 from the inset plus 12 from the row, so 26.
 */
const Row = ({children, hasBorder, isFlush}: RowProps) => (
  <View style={[styles.row, isFlush && styles.flush, hasBorder && styles.underlined]}>{children}</View>
);

/**
 * The inset wraps the whole group while the line belongs to a row, so outside a sheet the lines
 * stop 14 px short of both edges.
 */
const styles = StyleSheet.create({
  description: {marginTop: 2},
  /** As the other rows of a sheet. */
  flush: {paddingHorizontal: 8},
  inset: {paddingHorizontal: 14},
  row: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 16,
  },
  tag: {alignSelf: 'flex-start', marginTop: 4},
  underlined: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2},
  words: {flex: 1, marginRight: 16},
});
