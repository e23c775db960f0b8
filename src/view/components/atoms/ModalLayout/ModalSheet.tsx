/*
 * Draws the card around a sheet's content, with fixed styles first, then the background from the
 * theme, then the caller's `style`, which therefore wins over both.
 */
import {Platform, StyleSheet, View, type ViewProps} from 'react-native';
import breakpoints from '#/view/styles/breakpoints';
import {pixelsOf} from '#/view/styles/pixels';
import theme, {type ColorName, mainContentMaxWidth} from '#/view/styles/theme';

interface ModalSheetProps extends ViewProps {
  backgroundColor?: ColorName;
}

/** The card that holds a sheet's content, at the lower edge of the window. */
export const ModalSheet = ({backgroundColor = 'white', style, ...props}: ModalSheetProps) => (
  <View {...props} style={[styles.sheet, {backgroundColor: theme.colors[backgroundColor]}, style]} />
);

/**
 * Built once, as the module loads. Off the web the condition gives `false`, which spreads to
 * nothing, so the lower corners stay square and no maximum width applies.
 */
const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    marginTop: 32,
    overflow: 'hidden',
    paddingBottom: Platform.OS === 'ios' ? 16 : 0,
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
