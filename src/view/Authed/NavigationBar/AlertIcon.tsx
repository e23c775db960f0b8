import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import theme from '#/view/styles/theme';

/** The green dot at the corner of an icon: something there wants a look. Screen readers hear it from the label. */
export const AlertIcon = ({style}: {style?: StyleProp<ViewStyle>}) => <View style={[styles.dot, style]} />;

const styles = StyleSheet.create({
  dot: {
    backgroundColor: '#00C27C',
    borderColor: theme.colors.white,
    borderRadius: 5,
    borderWidth: 1.5,
    height: 10,
    position: 'absolute',
    right: 0,
    top: 0,
    width: 10,
    zIndex: 5,
  },
});
