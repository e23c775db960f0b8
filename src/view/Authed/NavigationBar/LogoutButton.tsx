import {copy} from '#/copy/copy';
import {PressableIcon} from '#/view/components/atoms/PressableIcon';
import {useLogOut} from './useLogOut';

/** Phones sign out in the settings. Until there are settings to open, the button stands in their place. */
export const LogoutButton = () => (
  <PressableIcon
    accessibilityLabel={copy.logOut}
    backgroundSize="small"
    color="lightGray"
    hoverBackgroundColor="lightestGray"
    iconName="ic_logout"
    onPress={useLogOut()}
    tracking={{location: 'nav_bar', trigger: 'logout'}}
  />
);
