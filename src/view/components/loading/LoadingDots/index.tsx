import {StyleSheet, View} from 'react-native';
import theme from '#/view/styles/theme';

/** Three dots in a row. */
export const LoadingDots = ({dotWidth = 19}: {dotWidth?: number}) => (
  <View style={styles.row}>
    {[0, 1, 2].map(dot => (
      <View key={dot} style={[styles.dot, {height: dotWidth, width: dotWidth}]} />
    ))}
  </View>
);

export default LoadingDots;

const styles = StyleSheet.create({
  dot: {backgroundColor: theme.colors.darkGray, borderRadius: 100},
  row: {alignItems: 'center', flexDirection: 'row', gap: 20, justifyContent: 'center'},
});
