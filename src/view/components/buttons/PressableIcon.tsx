import type {ReactNode} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {pressLabelOf} from '#/copy/pressLabels';
import {FontIcon, type FontIconProps} from '#/view/components/icons/FontIcon';
import {
  BACKGROUND_SIZE_MAP,
  getBackgroundColor,
  getColor,
  getSize,
  type IconBackgroundSize,
} from '#/view/components/icons/iconStyles';
import {type Tracking, trackedPress} from '#/view/components/press/trackedPress';
import useHover from '#/view/hooks/useHover';
import type {ColorName} from '#/view/styles/theme';
import {Touchable, type TouchableProps} from './Touchable';

interface IconBorder {
  color?: ColorName;
  /** A length text. */
  size?: string;
  style?: ViewStyle['borderStyle'];
}

export interface PressableIconProps
  extends Omit<FontIconProps, 'style'>,
    Pick<TouchableProps, 'accessibilityRole' | 'accessibilityState' | 'href'> {
  /** Colour of the circle around the glyph. */
  backgroundColor?: ColorName;
  /** Without it the circle is as large as its content. */
  backgroundSize?: IconBackgroundSize;
  border?: IconBorder;
  hoverBackgroundColor?: ColorName;
  hoverColor?: ColorName;
  onPress?: TouchableProps['onPress'];
  disabled?: boolean;
  tracking?: Tracking;
  /** What screen readers call the button; by default what the icon commonly stands for. */
  accessibilityLabel?: string;
  /** Drawn over the circle, behind the glyph in order. */
  children?: ReactNode;
}

const TOUCH_TARGET = 44;

/** A glyph in a circle, which is a button when it has something to do. */
export function PressableIcon({
  accessibilityLabel,
  accessibilityRole,
  accessibilityState,
  backgroundColor,
  backgroundSize,
  border,
  children,
  color,
  disabled = false,
  hoverBackgroundColor,
  hoverColor,
  href,
  iconName,
  onPress,
  size,
  testID = PressableIcon.testID,
  tracking,
}: PressableIconProps) {
  const {hovered, ...hoverHandlers} = useHover();
  const isHovered = Boolean(onPress) && hovered;
  const diameter = backgroundSize && Number.parseInt(BACKGROUND_SIZE_MAP[backgroundSize], 10);
  const ground = (isHovered && hoverBackgroundColor) || backgroundColor;
  const circle = (
    <View
      {...(Platform.OS === 'web' && onPress ? hoverHandlers : undefined)}
      accessible={false}
      style={[
        styles.circle,
        {backgroundColor: getBackgroundColor(ground), height: diameter, width: diameter},
        borderStyleOf(border),
      ]}
    >
      <FontIcon color={(isHovered && hoverColor) || color} iconName={iconName} size={size} testID={testID} />
      {children}
    </View>
  );
  if (!onPress) return circle;

  const drawnSize = diameter ?? Number.parseInt(getSize(size), 10);
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel ?? pressLabelOf(iconName)}
      accessibilityRole={accessibilityRole}
      accessibilityState={accessibilityState}
      disabled={disabled}
      href={href}
      hitSlop={Math.max(0, (TOUCH_TARGET - drawnSize) / 2)}
      onPress={trackedPress(tracking, onPress)}
      style={styles.target}
    >
      {circle}
    </Touchable>
  );
}

PressableIcon.testID = 'PressableIconTestID';

/** An empty record is no border. */
function borderStyleOf({color, size, style}: IconBorder = {}): ViewStyle | undefined {
  if (!color && !size && !style) return undefined;
  return {
    borderColor: getColor(color),
    borderStyle: style ?? 'solid',
    borderWidth: Number.parseFloat(size ?? '1px'),
  };
}

const styles = StyleSheet.create({
  circle: {alignItems: 'center', borderRadius: 100, justifyContent: 'center'},
  target: {borderRadius: 100},
});
