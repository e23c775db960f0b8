/*
 * Draws a form field as radio buttons side by side. It keeps no state: the form's `field.value`
 * decides which option is checked, and a press hands the new value to `field.onChange`. An error
 * found for the field goes to the group as a whole, not to a single option.
 */
import {StyleSheet, View} from 'react-native';
import {RadioGroup} from '#/view/components/buttons/RadioGroup';
import {Touchable} from '#/view/components/buttons/Touchable';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {type Tracking, trackedPress} from '#/view/components/press/trackedPress';
import {Text} from '#/view/components/text/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {errorPropsOf, shownErrorOf} from '../Form/errorProps';
import type {FieldComponentProps} from '../Form/types';

interface SelectOneOfGroupHorizontalProps extends FieldComponentProps {
  accessibilityLabel: string;
  /**
   * `value` is also the key in the list, so no two options may share one. `label` is what is
   * shown, read aloud and tracked.
   */
  items: readonly {label: string; value: string}[];
  tracking?: Tracking;
}

/** A few short options in one row; for `component` of a `Field`. */
export function SelectOneOfGroupHorizontal({
  accessibilityLabel,
  field,
  form,
  items,
  tracking,
}: SelectOneOfGroupHorizontalProps) {
  const isWrong = Boolean(shownErrorOf({field, form}));
  return (
    <RadioGroup
      {...errorPropsOf({field, form}, isWrong)}
      accessibilityLabel={accessibilityLabel}
      style={styles.row}
    >
      {items.map(({label, value}, index) => {
        // A strict comparison is enough here, as the options' values are all strings. If the field
        // holds none of them, no option is checked.
        const isChosen = field.value === value;
        // Pressing the checked option does not call the form again, so a choice cannot be undone
        // by a second press.
        const choose = () => {
          if (!isChosen) field.onChange(value);
        };
        // The picture has an empty `alt` because the checked state already tells screen readers
        // what it shows.
        return (
          <Touchable
            accessibilityLabel={label}
            accessibilityState={{checked: isChosen}}
            key={value}
            onPress={trackedPress(tracking && {...tracking, value: label}, choose)}
            role="radio"
            testID={`radio${index}`}
          >
            <View style={styles.option}>
              <CustomImage
                alt=""
                height={24}
                source={isChosen ? IMAGE_SOURCES.checkedCheckbox : IMAGE_SOURCES.emptyGrayCircle}
                width={24}
              />
              <Text color={isChosen ? 'black' : 'gray'} size="large">
                {label}
              </Text>
            </View>
          </Touchable>
        );
      })}
    </RadioGroup>
  );
}

/**
 * `minHeight` keeps each option at least 44 high to press, although its picture is only 24.
 */
const styles = StyleSheet.create({
  option: {alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 44},
  row: {flexDirection: 'row', gap: 32},
});
