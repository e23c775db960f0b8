import {useState} from 'react';
import {Animated, Pressable} from 'react-native';
import isNative from '#/view/styles/isNative';
import {isMotionReduced} from '#/view/styles/motion';
import {CenteredView} from '../CenteredView';
import {FontIcon} from '../FontIcon';

interface AnimatedCaretIconProps {
  isPointingDown: boolean;
  onPress: () => void;
}

/** Turns at each press on it, and only then. */
export function AnimatedCaretIcon({isPointingDown, onPress}: AnimatedCaretIconProps) {
  const [turn] = useState(() => new Animated.Value(isPointingDown ? 0 : 1));
  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '180deg']});
  const turnOver = () => {
    onPress();
    const duration = isMotionReduced() ? 0 : 150;
    Animated.timing(turn, {duration, toValue: isPointingDown ? 1 : 0, useNativeDriver: isNative}).start();
  };
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={!isPointingDown}
      aria-label={isPointingDown ? 'Show more' : 'Show less'}
      hitSlop={4}
      onPress={turnOver}
    >
      <Animated.View style={{transform: [{rotate}]}}>
        <CenteredView testID={AnimatedCaretIcon.testID}>
          <FontIcon color="lightGray" iconName="ic_caret_down" size="large" />
        </CenteredView>
      </Animated.View>
    </Pressable>
  );
}

AnimatedCaretIcon.testID = 'AnimatedCaretIcon';
