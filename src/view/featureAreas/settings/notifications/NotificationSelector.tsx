/*
 * Provides the pressable half of a notice row and, built on it, a switch with a check mark or an
 * empty circle. Neither part keeps state: what is chosen and whether a request is under way come
 * in as props. Presses go through trackedPress, so callers hand over plain handlers together with
 * their tracking data.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {NotificationGroup} from '#/constants/notifications';
import {copy} from '#/copy/copy';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Touchable, type TouchableProps} from '#/view/components/buttons/Touchable';
import {pointerOnly} from '#/view/components/press/pointerOnly';
import {type Tracking, trackedPress} from '#/view/components/press/trackedPress';
import {innerFocusRing} from '#/view/components/rows/rowFeedback';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';

interface NotificationSelectorProps {
  /**
   * Sets both the icon and the checked state for screen readers, so the two can't differ.
   */
  isSelected: boolean;
  /**
   * Dims the mark to half opacity and reports the switch as busy.
   */
  isWaiting: boolean;
  label: string;
  /**
   * Needed only for the spoken label, which joins the way of notice with the group's title. The
   * visible label alone would sound the same in every group.
   */
  notificationGroup: NotificationGroup;
  onPress: () => void;
  tracking: Tracking;
}

/** A switch for one way of notices. It shows the old choice until the back-end has taken the new one. */
export const NotificationSelector = ({
  isSelected,
  isWaiting,
  label,
  notificationGroup,
  onPress,
  tracking,
}: NotificationSelectorProps) => (
  <SelectorArea
    accessibilityLabel={texts.selectorLabel(label, texts[notificationGroup].title)}
    accessibilityRole="switch"
    accessibilityState={{busy: isWaiting, checked: isSelected}}
    onPress={onPress}
    tracking={tracking}
  >
    <Text weight="thick">{label}</Text>
    <View style={isWaiting && styles.waiting}>
      {isSelected ? (
        <PressableIcon
          backgroundColor="blue"
          backgroundSize="xs"
          color="white"
          iconName="ic_check"
          size="xxs"
        />
      ) : (
        <View style={styles.emptyCircle} />
      )}
    </View>
  </SelectorArea>
);

const texts = copy.notificationCenter;

/**
 * The order of the spreads matters. A caller's props override the focus ring, and the idle props
 * override the caller's. The press handler and the style come last, so a style passed in by a
 * caller has no effect.
 */
interface SelectorAreaProps extends Omit<TouchableProps, 'children'> {
  children: ReactNode;
  /** There is nothing to switch. A press is only recorded. */
  isIdle?: boolean;
  /**
   * Required for idle areas too, since their presses are still recorded.
   */
  tracking: Tracking;
}

/** Half of the row under a group's text. */
export const SelectorArea = ({isIdle = false, onPress, tracking, ...props}: SelectorAreaProps) => (
  <Touchable
    {...innerFocusRing}
    {...props}
    {...(isIdle && pointerOnly)}
    onPress={trackedPress(tracking, onPress)}
    style={[styles.area, isIdle && styles.idle]}
    underlayColor="transparent"
  />
);

/**
 * With flex 1 on both, two areas side by side share the row evenly. The empty circle is round
 * because its radius of 12 is half its side of 24.
 */
const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 26,
    paddingVertical: 20,
  },
  emptyCircle: {borderColor: theme.colors.gray, borderRadius: 12, borderWidth: 2, height: 24, width: 24},
  idle: {cursor: 'auto'},
  waiting: {opacity: 0.5},
});
