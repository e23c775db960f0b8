import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import theme, {type ColorName} from '#/view/styles/theme';

interface CenteredViewProps {
  children?: ReactNode;
  /** As wide as its content in place of its parent. */
  noWidth?: boolean;
  backgroundColor?: ColorName;
  testID?: string;
}

/** Centres its children on both axes. */
export const CenteredView = ({backgroundColor, children, noWidth, testID}: CenteredViewProps) => (
  <View
    style={[
      styles.centered,
      !noWidth && styles.fullWidth,
      backgroundColor && {backgroundColor: theme.colors[backgroundColor]},
    ]}
    testID={testID}
  >
    {children}
  </View>
);

export default CenteredView;

const styles = StyleSheet.create({
  centered: {alignItems: 'center', justifyContent: 'center'},
  fullWidth: {width: '100%'},
});
