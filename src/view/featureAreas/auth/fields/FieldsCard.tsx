import {type ReactNode, useContext} from 'react';
import {StyleSheet, View} from 'react-native';
import {ErrorContext} from '#/view/components/fields/Form/ErrorContext';
import {useFormContext} from '#/view/components/fields/Form/FormContext';
import {Card} from '#/view/components/rows/Card';
import {useGetFocusValue} from '#/view/hooks/useGetFocusValue';
import theme from '#/view/styles/theme';

/** The frame that the fields of a form share. Its colour tells where the member writes, and when something is wrong. */
export function FieldsCard({children}: {children: ReactNode}) {
  const {isFocused, onBlur, onFocus} = useGetFocusValue();
  const hasError = useHasShownError();
  return (
    <View onBlur={onBlur} onFocus={onFocus}>
      <Card style={[styles.card, isFocused && styles.focused, hasError && styles.wrong]}>{children}</Card>
    </View>
  );
}

/** The place of one field in the frame; at its right there may be a button. */
export const FieldRow = ({children, withBorder}: {children: ReactNode; withBorder?: boolean}) => (
  <View style={[styles.row, withBorder && styles.border]}>{children}</View>
);

/** Whether the line below the fields shows an error. */
export function useHasShownError() {
  const {formError} = useContext(ErrorContext);
  const {errors, touched} = useFormContext();
  const [firstField] = Object.keys(errors);
  return Boolean(formError || (firstField && touched[firstField]));
}

/** A thicker border that takes no room, so that nothing moves. */
const frameOf = (color: string) => ({borderColor: color, boxShadow: `0px 0px 0px 1px ${color}`});

const styles = StyleSheet.create({
  border: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2},
  card: {marginBottom: 0},
  focused: frameOf(theme.colors.blue),
  row: {alignItems: 'center', flexDirection: 'row', gap: 16, height: 64, paddingHorizontal: 20},
  wrong: frameOf(theme.colors.errorInputBorder),
});
