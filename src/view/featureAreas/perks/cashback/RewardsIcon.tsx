import {PressableIcon} from '#/view/components/buttons/PressableIcon';

export const RewardsIcon = () => (
  <PressableIcon
    backgroundColor="lightestGreen"
    backgroundSize="small"
    color="darkGreen"
    iconName="ic_rewards"
    size="small"
  />
);
