import {StyleSheet, View, type ViewProps} from 'react-native';

/** The rows of a sheet, above its buttons. */
export const ModalBody = ({style, ...props}: ViewProps) => <View {...props} style={[styles.body, style]} />;

const styles = StyleSheet.create({body: {paddingHorizontal: 16, paddingTop: 4}});
