/*
 * Draws the push and e-mail halves of one notice group and sends a change when a switch is
 * pressed. Each medium has its own request, so one can wait without dimming the other, while both
 * share a single error line. The switches show the values passed in as props, so they move only
 * when new preferences come down from the parent. The e-mail half has three forms, depending on
 * whether it can be switched and on the group.
 */
import {StyleSheet, View} from 'react-native';
import {activateModal} from '#/actions/creators';
import {updateNotificationPreference} from '#/actions/requests';
import {ModalName} from '#/constants/modalNames';
import {NotificationGroup, NotificationMedia} from '#/constants/notifications';
import {copy} from '#/copy/copy';
import type {NotificationPreference} from '#/reducers/root/notificationPreferences';
import {QuestionMarkIcon} from '#/view/components/buttons/QuestionMarkIcon';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';
import {useLargeTexts} from '#/view/hooks/useLargeTexts';
import {useRequest} from '#/view/hooks/useRequest';
import theme from '#/view/styles/theme';
import {NotificationSelector, SelectorArea} from './NotificationSelector';

/**
 * The parent spreads a stored preference into these props. All its fields are optional here, and a
 * missing one counts as false, so a gap in the data shows as off and not switchable.
 */
interface NotificationSelectorsProps extends Partial<NotificationPreference> {
  notificationGroup: NotificationGroup;
}

/** Whether notices of one group come by push and by e-mail. */
export function NotificationSelectors({
  canToggleEmail = false,
  email = false,
  notificationGroup,
  push = false,
}: NotificationSelectorsProps) {
  const dispatch = useAppDispatch();
  // Decides whether the halves stand side by side or one above the other, and whether a vertical
  // or a horizontal line parts them.
  const hasLargeTexts = useLargeTexts();
  const {title} = texts[notificationGroup];
  // The last argument is the state after the change. If push is now true, the text is made for
  // false, matching the value that a press would send.
  const pushChange = useRequest(texts.toast(copy.push, title, !push));
  const emailChange = useRequest(texts.toast(copy.email, title, !email));
  // Only builds the request action; send on the matching request hook sets it off. The caller
  // passes the new value, not the current one.
  const updateOf = (notificationMedia: NotificationMedia, active: boolean) =>
    updateNotificationPreference({active, notificationGroup, notificationMedia});
  const tracking = {location: 'notification-center', notificationGroup};
  // Shared by all three forms of the e-mail half. A press where nothing can be switched is still
  // reported as "update-email", and canToggleEmail tells such presses apart.
  const emailTracking = {
    ...tracking,
    canToggleEmail,
    trigger: 'update-email',
    updateActiveRequested: !email,
  };
  // If e-mail can be switched, its half is a switch. If not, promotions get a question mark that
  // opens the help sheet, and other groups get a grey text. With canToggleEmail false and email
  // true, purchases would read as always on.
  return (
    <>
      <View style={!hasLargeTexts && styles.row}>
        <NotificationSelector
          isSelected={push}
          isWaiting={pushChange.isWaiting}
          label={copy.push}
          notificationGroup={notificationGroup}
          onPress={() => pushChange.send(updateOf(NotificationMedia.push, !push))}
          tracking={{...tracking, trigger: 'update-push', updateActiveRequested: !push}}
        />
        <View style={hasLargeTexts ? styles.line : styles.divider} />
        {canToggleEmail ? (
          <NotificationSelector
            isSelected={email}
            isWaiting={emailChange.isWaiting}
            label={copy.email}
            notificationGroup={notificationGroup}
            onPress={() => emailChange.send(updateOf(NotificationMedia.email, !email))}
            tracking={emailTracking}
          />
        ) : notificationGroup === NotificationGroup.promotions ? (
          <SelectorArea
            accessibilityLabel={texts.selectorLabel(copy.email, texts[notificationGroup].title)}
            onPress={() => dispatch(activateModal({modalName: ModalName.promotionalNotificationsHelp}))}
            tracking={emailTracking}
          >
            <Text weight="thick">{copy.email}</Text>
            <QuestionMarkIcon />
          </SelectorArea>
        ) : (
          <SelectorArea isIdle tracking={emailTracking}>
            <Text color="lightGray" weight="thick">
              {email ? texts.emailAlwaysOn : texts.emailAlwaysOff}
            </Text>
          </SelectorArea>
        )}
      </View>
      <ErrorLine
        errorToShow={texts.notificationFailed}
        hasTopPadding={false}
        showError={pushChange.hasFailed || emailChange.hasFailed}
        style={styles.error}
      />
    </>
  );
}

const texts = copy.notificationCenter;

/**
 * The divider sets no height because a row stretches its children, and the line sets no width
 * because a column does the same the other way.
 */
const styles = StyleSheet.create({
  divider: {backgroundColor: theme.colors.lightestGray, width: 2},
  error: {
    borderTopColor: theme.colors.lightestGray,
    borderTopWidth: 2,
    paddingHorizontal: 26,
    paddingVertical: 16,
  },
  line: {backgroundColor: theme.colors.lightestGray, height: 2},
  row: {flexDirection: 'row'},
});
