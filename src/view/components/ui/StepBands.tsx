import {Platform, StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native';
import breakpoints from '#/view/styles/breakpoints';
import {pixelsOf} from '#/view/styles/pixels';
import theme, {mainContentMaxWidth} from '#/view/styles/theme';

/**
 * The bands of a page that leads a member through something outside the signed-in frame, from top to bottom. In the
 * browser, where the window scrolls, the button stays in sight.
 */
export const HeaderWrapper = ({style, ...props}: ViewProps) => (
  <View {...props} style={[styles.column, style]} />
);

export const ChildrenWrapper = ({style, ...props}: ViewProps) => (
  <View {...props} style={[styles.children, style]} />
);

export const ButtonWrapper = ({style, ...props}: ViewProps) => (
  <View {...props} style={[styles.button, style]} />
);

export const ButtonInnerWrapper = ({style, ...props}: ViewProps) => (
  <View
    {...props}
    style={[styles.column, styles.inset, breakpoints.min('tablet') && styles.withoutSides, style]}
  />
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: theme.colors.white,
    boxShadow: '0px -1px 2px rgba(0, 0, 0, 0.08)',
    justifyContent: 'flex-end',
    width: '100%',
    ...(Platform.OS === 'web' && ({bottom: 0, position: 'sticky'} as unknown as ViewStyle)),
  },
  children: {alignItems: 'center', backgroundColor: theme.colors.lightestGray, flexGrow: 1, width: '100%'},
  column: {alignSelf: 'center', maxWidth: pixelsOf(mainContentMaxWidth), width: '100%'},
  inset: {padding: 16},
  withoutSides: {paddingHorizontal: 0},
});
