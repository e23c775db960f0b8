import {PressableIcon, type PressableIconProps} from '#/view/components/buttons/PressableIcon';

/** Stands beside the words that say what failed. */
export const DefaultErrorIcon = ({iconName = 'ic_error_severe'}: Pick<PressableIconProps, 'iconName'>) => (
  <PressableIcon color="firePink" iconName={iconName} size="medium" />
);
