import {StyleSheet, View, type ViewProps} from 'react-native';
import {useStartAtTop} from '#/view/components/layout/ScrollerContext';

/** The rows of a sheet, above its buttons. Those of another step show from their top. */
export function ModalBody({style, ...props}: ViewProps) {
  useStartAtTop();
  return <View {...props} style={[styles.body, style]} />;
}

const styles = StyleSheet.create({body: {paddingHorizontal: 16, paddingTop: 4}});
