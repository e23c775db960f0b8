import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {RadioGroup} from '#/view/components/buttons/RadioGroup';
import type {FieldComponentProps} from '#/view/components/fields/Form/types';

const RATINGS = [
  {color: 'softPink', iconName: 'ic_circle_smile_verysad'},
  {color: 'lightYellow2', iconName: 'ic_circle_smile_sad'},
  {color: 'lightestGray', iconName: 'ic_circle_smile_ok'},
  {color: 'lightestBlue', iconName: 'ic_circle_smile'},
  {color: 'lightestGreen2', iconName: 'ic_circle_smile_love'},
] as const;

/** Five faces, from 1 for the saddest to 5; the component of a `Field`. */
export const RatingRow = ({field, form}: FieldComponentProps<number | null>) => (
  <RadioGroup style={styles.row}>
    {RATINGS.map(({color, iconName}, index) => {
      const rating = index + 1;
      const isChosen = field.value === rating;
      return (
        <PressableIcon
          accessibilityLabel={copy.feedback.rating(rating)}
          accessibilityRole="radio"
          accessibilityState={{checked: isChosen}}
          backgroundColor={isChosen ? color : undefined}
          backgroundSize="large"
          color={isChosen ? 'darkGray' : 'gray'}
          hoverBackgroundColor={color}
          iconName={iconName}
          key={iconName}
          onPress={() => {
            form.setFieldTouched(field.name);
            field.onChange(rating);
          }}
          size="large"
        />
      );
    })}
  </RadioGroup>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', width: '100%'},
});
