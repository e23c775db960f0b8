import type {ReactNode} from 'react';
import {Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Touchable, type TouchableProps} from '#/view/components/buttons/Touchable';
import useHover from '#/view/hooks/useHover';
import theme, {type ColorName} from '#/view/styles/theme';

export interface CardProps extends Pick<TouchableProps, 'accessible' | 'href' | 'role' | 'tabIndex'> {
  children?: ReactNode;
  backgroundColor?: ColorName;
  /** "transparent" draws no border. */
  borderColor?: ColorName;
  borderRadius?: 'small' | 'large';
  /** One of several notices under one another: closer together, without a shadow. */
  stacked?: boolean;
  /** Lifts the card while the pointer is over it. */
  webHighlightOnHover?: boolean;
  webBorderColorOnHover?: ColorName;
  accessibilityLabel?: string;
  onPress?: TouchableProps['onPress'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The rounded container of card rows. */
export function Card({
  backgroundColor,
  borderColor,
  borderRadius = 'large',
  href,
  onPress,
  stacked,
  style,
  webHighlightOnHover,
  webBorderColorOnHover,
  ...props
}: CardProps) {
  const hover = useHover();
  const isHighlighted = hover.hovered && webHighlightOnHover;
  const hoverBorder = hover.hovered && webBorderColorOnHover && theme.colors[webBorderColorOnHover];
  const look = [
    styles.card,
    styles[borderRadius],
    stacked && styles.stacked,
    backgroundColor && {backgroundColor: theme.colors[backgroundColor]},
    borderColor && {borderColor: theme.colors[borderColor]},
    isHighlighted && styles.highlighted,
    hoverBorder && {borderColor: hoverBorder},
    style,
  ];
  const {onMouseEnter, onMouseLeave} = hover;
  const hoverProps = Platform.OS === 'web' &&
    (webHighlightOnHover || webBorderColorOnHover) && {onMouseEnter, onMouseLeave};

  return onPress ? (
    <Touchable {...props} {...hoverProps} href={href} onPress={onPress} style={look} />
  ) : (
    <View {...props} {...hoverProps} style={look} />
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lighterGrayEEE,
    borderWidth: 1,
    boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.04)',
    marginBottom: 16,
    overflow: 'hidden',
    ...(Platform.OS === 'web' && {
      transitionDuration: '150ms',
      transitionProperty: 'border-color, box-shadow, opacity',
    }),
  },
  small: {borderRadius: 8},
  large: {borderRadius: 16},
  stacked: {boxShadow: 'none', marginBottom: 8},
  highlighted: {borderColor: theme.colors.lighterGray, boxShadow: '0px 4px 12px rgba(0, 0, 0, 0.08)'},
});
