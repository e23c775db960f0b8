import {Platform, StyleSheet, View, type ViewProps} from 'react-native';

/** Fills its parent and centres its children on both axes. */
export const FullSizeCenteredView = ({style, ...props}: ViewProps) => (
  <View {...props} style={[fullSize, styles.centered, style]} />
);

/** In the browser the window scrolls, so a page fills it at least and may be longer. */
export const fullSize = StyleSheet.create({
  view: {width: '100%', ...(Platform.OS === 'web' ? {flexGrow: 1} : {height: '100%'})},
}).view;

const styles = StyleSheet.create({
  centered: {alignItems: 'center', justifyContent: 'center'},
});
