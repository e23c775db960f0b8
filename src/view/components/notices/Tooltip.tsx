import type {ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {namesAsValues, type ValueOf} from '#/constants/namesAsValues';
import {Touchable, type TouchableProps} from '#/view/components/buttons/Touchable';
import theme from '#/view/styles/theme';

/** Where the pointer sits at the bubble. */
export const ToolTipStyle = namesAsValues('CENTER', 'LEFT', 'RIGHT');
export type ToolTipStyle = ValueOf<typeof ToolTipStyle>;

export const TOOLTIP_WIDTH = 80;

interface TooltipProps {
  visible: boolean;
  tooltipStyle?: ToolTipStyle;
  /** A filled bubble in place of a framed one. */
  isNegative?: boolean;
  /** Under the parent, where figures stand above it. */
  isBelow?: boolean;
  onPress?: TouchableProps['onPress'];
  children?: ReactNode;
}

/** A speech bubble above the middle of its parent, or below. */
export function Tooltip({
  children,
  isBelow = false,
  isNegative = false,
  onPress,
  tooltipStyle = ToolTipStyle.CENTER,
  visible,
}: TooltipProps) {
  if (!visible) return null;
  const Bubble = onPress ? Touchable : View;
  return (
    <View style={[styles.anchored, isBelow ? styles.below : styles.above, places[tooltipStyle]]}>
      <Bubble {...(onPress && {onPress})}>
        <View style={[styles.centered, isBelow && styles.mirrored]}>
          <View style={[styles.pointer, styles.outerPointer, outerPointers[tooltipStyle]]} />
          <View style={[styles.bubble, isNegative ? styles.filled : styles.framed]}>
            {!isNegative && (
              <View style={[styles.pointer, styles.innerPointer, innerPointers[tooltipStyle]]} />
            )}
            <View style={[styles.content, isBelow && styles.mirrored]}>{children}</View>
          </View>
        </View>
      </Bubble>
    </View>
  );
}

/** The pointer stands over the parent's middle, however wide the content is. */
const places: Record<ToolTipStyle, ViewStyle> = {
  CENTER: {left: '50%', transform: [{translateX: '-50%'}]},
  LEFT: {left: '50%'},
  RIGHT: {right: '50%'},
};

/** Triangles are made of borders: the top one is seen, those at its sides cut it off. */
const small: ViewStyle = {borderLeftWidth: 6, borderRightWidth: 6, borderTopWidth: 6};

const outerPointers: Record<ToolTipStyle, ViewStyle> = {
  CENTER: small,
  LEFT: {borderRightWidth: 24, borderTopWidth: 24, left: 0},
  RIGHT: {borderLeftWidth: 24, borderTopWidth: 24, right: 0},
};

const innerPointers: Record<ToolTipStyle, ViewStyle> = {
  CENTER: {...small, bottom: -5},
  LEFT: {borderRightWidth: 20, borderTopWidth: 20, bottom: -3, left: 0},
  RIGHT: {borderLeftWidth: 20, borderTopWidth: 20, bottom: -3, right: 0},
};

const styles = StyleSheet.create({
  above: {bottom: '100%', marginBottom: 10},
  anchored: {position: 'absolute'},
  below: {marginTop: 8, top: '100%'},
  bubble: {
    alignItems: 'center',
    borderRadius: 20,
    minWidth: TOOLTIP_WIDTH,
    paddingHorizontal: 16,
    paddingVertical: 8,
    zIndex: 1,
  },
  centered: {alignItems: 'center'},
  content: {flexDirection: 'row', zIndex: 1},
  filled: {backgroundColor: theme.colors.firePink},
  framed: {backgroundColor: theme.colors.white, borderColor: theme.colors.firePink, borderWidth: 2},
  innerPointer: {borderTopColor: theme.colors.white, zIndex: 1},
  /** Puts the pointer at the top; the content is mirrored back. */
  mirrored: {transform: [{scaleY: -1}]},
  outerPointer: {borderTopColor: theme.colors.firePink, bottom: -6},
  pointer: {
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderStyle: 'solid',
    height: 0,
    position: 'absolute',
    width: 0,
  },
});
