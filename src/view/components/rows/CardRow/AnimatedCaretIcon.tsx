import {Pressable} from 'react-native';
import {commonTexts} from '#/copy/common';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {CenteredView} from '#/view/components/layout/CenteredView';
import {Turning} from './Turning';

interface AnimatedCaretIconProps {
  isPointingDown: boolean;
  onPress: () => void;
}

/** Turns over with the row that it opens. */
export const AnimatedCaretIcon = ({isPointingDown, onPress}: AnimatedCaretIconProps) => (
  <Pressable
    accessibilityRole="button"
    aria-expanded={!isPointingDown}
    aria-label={isPointingDown ? commonTexts.controls.showMore : commonTexts.controls.showLess}
    hitSlop={4}
    onPress={onPress}
  >
    <Turning isTurned={!isPointingDown}>
      <CenteredView testID={AnimatedCaretIcon.testID}>
        <FontIcon color="lightGray" iconName="ic_caret_down" size="large" />
      </CenteredView>
    </Turning>
  </Pressable>
);

AnimatedCaretIcon.testID = 'AnimatedCaretIcon';
