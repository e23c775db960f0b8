import {StyleSheet, View} from 'react-native';
import {Notification, type NotificationProps, NotificationType} from '#/view/components/notices/Notification';

/** A notice within a card or a sheet, which see to the distances themselves. */
export const InnerNotice = (props: Pick<NotificationProps, 'innerText' | 'notificationStyle'>) => (
  <View style={styles.notice}>
    <Notification {...props} centered notificationType={NotificationType.alert} />
  </View>
);

/** Takes back the distance that notices keep from the next card. */
const styles = StyleSheet.create({notice: {marginBottom: -16}});
