import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {CustomImage} from '#/view/components/atoms/CustomImage';
import {useKeyboardVisibility} from '#/view/hooks/useKeyboardVisibility';
import IMAGE_SOURCES from '#/view/styles/imageSources';

const LOWEST_WINDOW = 700;

/** The brand mark once more, large and pale in the corner, where there is room for it. */
export function PaleMark() {
  const isKeyboardUp = useKeyboardVisibility();
  const {height} = useWindowDimensions();
  if (isKeyboardUp || height < LOWEST_WINDOW) return null;
  return (
    <View aria-hidden style={styles.page}>
      <View style={styles.mark}>
        <CustomImage alt="" height={390} opacity={0.16} source={IMAGE_SOURCES.brandMark} width={390} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {bottom: -128, position: 'absolute', right: -96},
  page: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
});
