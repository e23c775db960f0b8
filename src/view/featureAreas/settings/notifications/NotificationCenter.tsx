/*
 * Draws a card for each notice group, with its title, its text and its switches. Preferences come
 * from the store and pass through a filter that also looks at a feature flag. The filter starts
 * from the groups known here and not from the keys that were sent, so an unknown key does not
 * reach the lookup of texts.
 */
import {StyleSheet, View} from 'react-native';
import {BLACKLISTED_NOTIFICATION_GROUPS, NotificationGroup} from '#/constants/notifications';
import {copy} from '#/copy/copy';
import type {NotificationPreferencesState} from '#/reducers/root/notificationPreferences';
import type {RootState} from '#/reducers/root/types';
import {LoadingOrErrorView} from '#/view/components/loading/LoadingOrErrorView';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import theme from '#/view/styles/theme';
import {NotificationSelectors} from './NotificationSelectors';

/** Which notices the member gets, and how. */
export function NotificationCenter() {
  const status = useFetchStatus('getNotificationPreferences');
  const preferences = useAppSelector(notificationPreferencesSelector);
  // A flag without a value counts as false, which leaves the blacklisted groups hidden.
  const showAll = Boolean(useFeatureFlag('I2C_PUSH_API_NOTIFICATIONS'));
  // The child is a function, so filtering and drawing wait until loading is over.
  return (
    <LoadingOrErrorView loadingState={status}>
      {isLoading =>
        !isLoading &&
        filterNotificationGroups(preferences, showAll).map(group => (
          <Card key={group}>
            <View style={styles.texts}>
              <CardRow label={<Text weight="thick">{texts[group].title}</Text>} padding={[3, 1.5, 1]} />
              <CardRow label={<Text>{texts[group].body}</Text>} padding={[0, 1.5, 2]} />
            </View>
            <NotificationSelectors {...preferences[group]} notificationGroup={group} />
          </Card>
        ))
      }
    </LoadingOrErrorView>
  );
}

/**
 * Looked up by group, so each group that passes the filter needs a title and a body here. Without
 * an entry, reading its title would throw.
 */
const texts = copy.notificationCenter;

/**
 * Returns the whole slice. The filter tests it by group, and the same key then picks the props to
 * spread into the switches.
 */
const notificationPreferencesSelector = (state: RootState) => state.notificationPreferences;

/** The groups to show, always in the same order. The back-end may send some that this version does not know. */
export const filterNotificationGroups = (preferences: NotificationPreferencesState, showAll: boolean) =>
  Object.values(NotificationGroup)
    .filter(group => preferences[group] && (showAll || !BLACKLISTED_NOTIFICATION_GROUPS.includes(group)))
    .toSorted();

const styles = StyleSheet.create({
  texts: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2},
});
