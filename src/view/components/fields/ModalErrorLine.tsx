import {StyleSheet} from 'react-native';
import {ErrorLine, type ErrorLineProps} from './Form/ErrorLine';

/** What has gone wrong, between the rows of a sheet and its buttons. It begins where the texts of the rows do. */
export const ModalErrorLine = (props: Omit<ErrorLineProps, 'hasTopPadding' | 'style'>) => (
  <ErrorLine {...props} style={styles.line} />
);

const styles = StyleSheet.create({line: {paddingHorizontal: 8, paddingVertical: 8}});
