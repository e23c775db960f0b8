import {serviceStatusSelector} from '#/selectors/meta';
import {useAppSelector} from '#/view/hooks/store';
import {Notification, NotificationStyle} from './Notification';

/** What the back-end has to say to all members, such as a disturbance of the service. */
export function ServiceStatusNotification({isLoginScreen = false}) {
  const status = useAppSelector(serviceStatusSelector);
  if (!status) return null;
  return isLoginScreen ? (
    <Notification innerText={status} notificationStyle={NotificationStyle.gray} />
  ) : (
    <Notification
      iconName="ic_circle_exclamation"
      innerText={status}
      notificationStyle={NotificationStyle.white}
    />
  );
}
