import {isDevice} from 'expo-device';
import {Animated, Platform, StyleSheet, type ViewStyle} from 'react-native';
import {Touchable} from '#/view/components/buttons/Touchable';
import {alertBird} from '#/view/components/sheetParts/ModalLayout/alertBird';
import theme from '#/view/styles/theme';
import {useDrag} from './useDrag';

/** A button that can be dragged out of the way of what lies under it. */
export function DevMenuButton({onPress}: {onPress: () => void}) {
  const {handlers, position, press} = useDrag(onPress);
  return (
    <Animated.View {...handlers} style={[styles.place, {transform: position.getTranslateTransform()}]}>
      <Touchable
        accessibilityLabel="Developer menu"
        onPress={press}
        style={styles.button}
        testID="DevMenuButton"
      >
        {alertBird}
      </Touchable>
    </Animated.View>
  );
}

/** On a phone in the hand it is easily missed. */
const SCALE = Platform.OS !== 'web' && isDevice ? 1.35 : 1;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: theme.colors.white,
    borderRadius: 44,
    boxShadow: '0px 4px 4px rgba(0, 0, 0, 0.05)',
    height: 48,
    justifyContent: 'center',
    padding: 4,
    transform: [{scale: SCALE}],
    width: 48,
  },
  place: {
    position: Platform.OS === 'web' ? ('fixed' as ViewStyle['position']) : 'absolute',
    right: '25%',
    top: '5%',
    zIndex: 8,
  },
});
