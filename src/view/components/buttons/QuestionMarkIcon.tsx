import {PressableIcon, type PressableIconProps} from './PressableIcon';

/** Opens an explanation of what stands beside it. */
export const QuestionMarkIcon = ({
  color = 'gray',
  onPress,
}: Pick<PressableIconProps, 'color' | 'onPress'>) => (
  <PressableIcon
    backgroundSize="xs"
    color={color}
    iconName="ic_questionmark"
    onPress={onPress}
    size="medium"
  />
);
