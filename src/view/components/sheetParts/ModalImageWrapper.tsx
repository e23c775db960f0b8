import {StyleSheet, View, type ViewProps} from 'react-native';

/** Centres the picture at the head of a sheet. */
export const ModalImageWrapper = ({style, ...props}: ViewProps) => (
  <View {...props} style={[styles.wrapper, style]} />
);

const styles = StyleSheet.create({wrapper: {alignItems: 'center', marginTop: 30}});
