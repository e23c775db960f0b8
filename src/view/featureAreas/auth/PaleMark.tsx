import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useKeyboardVisibility} from '#/view/hooks/useKeyboardVisibility';
import {BrandMark} from './BrandMark';

const LOWEST_WINDOW = 700;

/** The brand mark once more, large and pale in the corner, where there is room for it. */
export function PaleMark() {
  const isKeyboardUp = useKeyboardVisibility();
  const {height} = useWindowDimensions();
  if (isKeyboardUp || height < LOWEST_WINDOW) return null;
  return (
    <View aria-hidden style={styles.page}>
      <View style={styles.mark}>
        <BrandMark opacity={0.16} size={390} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {bottom: -128, position: 'absolute', right: -96},
  page: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
});
