import {StyleSheet, Text, type TextProps} from 'react-native';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';
import theme from '#/view/styles/theme';

/** Says inside a sheet that its request failed. Screen readers speak it as it appears. */
export function RequestErrorText({style, ...props}: TextProps) {
  useAnnouncement(props.children);
  return (
    <Text
      accessibilityLiveRegion="polite"
      accessibilityRole="alert"
      {...props}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({
  text: {
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
    borderRadius: 10,
    color: theme.colors.firePink,
    fontFamily: theme.fonts.thick,
    padding: 10,
    textAlign: 'center',
  },
});
