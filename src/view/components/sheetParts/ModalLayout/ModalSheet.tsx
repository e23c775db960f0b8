import {Platform, StyleSheet, View, type ViewProps} from 'react-native';
import {useSafeAreaInsets} from '#/view/components/layout/safeArea';
import breakpoints from '#/view/styles/breakpoints';
import {pixelsOf} from '#/view/styles/pixels';
import theme, {type ColorName, mainContentMaxWidth} from '#/view/styles/theme';

interface ModalSheetProps extends ViewProps {
  backgroundColor?: ColorName;
}

/** The card that holds a sheet's content, at the lower edge of the window. */
export function ModalSheet({backgroundColor = 'white', style, ...props}: ModalSheetProps) {
  const ground = {backgroundColor: theme.colors[backgroundColor], paddingBottom: useSheetFoot()};
  return <View {...props} style={[styles.sheet, ground, style]} />;
}

/** What a sheet leaves free below its content. Android's own buttons lie there. */
export function useSheetFoot(): number {
  const {bottom} = useSafeAreaInsets();
  return Platform.OS === 'ios' ? 16 : bottom;
}

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    ...(Platform.OS === 'web' && {
      alignSelf: 'center',
      borderBottomLeftRadius: 16,
      borderBottomRightRadius: 16,
      maxWidth: pixelsOf(mainContentMaxWidth),
      width: '100%',
      ...(breakpoints.min('desktop') && {marginBottom: 24}),
    }),
  },
});
