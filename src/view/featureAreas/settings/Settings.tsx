/*
 * Stacks the settings sections into one page, in the order in which they are written. It passes
 * them only fixed props and no member data. Its one decision is whether the page shows at all,
 * which depends on the aggregator being busy.
 */
import {StyleSheet, View} from 'react-native';
import {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {copy} from '#/copy/copy';
import {isAggregatorBusySelector} from '#/selectors/institutions';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {AddToWalletWidget} from '#/view/components/widgets/AddToWalletWidget';
import {CardDetails} from '#/view/components/widgets/CardDetails';
import {FeedbackWidget} from '#/view/components/widgets/FeedbackWidget';
import {ReferFriendWidget} from '#/view/components/widgets/ReferFriendWidget';
import {useAppSelector} from '#/view/hooks/store';
import {AppVersionText} from './AppVersionText';
import {AutopayCard} from './AutopayCard';
import {BiometricsSetting} from './BiometricsSetting';
import {ForceUpdateAppCard} from './ForceUpdateAppCard';
import {FreezeCardSetting} from './FreezeCardSetting';
import {InternalSettingsRoutes} from './InternalSettingsRoutes';
import {LegalCard} from './LegalCard';
import {LogoutButton} from './LogoutButton';
import {SpendingPlanner} from './SpendingPlanner';

/** Everything that members set for themselves, their card and this device. */
export function Settings() {
  // A member who comes back from a bank may land here before the bank is linked.
  if (useAppSelector(isAggregatorBusySelector)) return <LoadingCard />;
  // The selector hook runs before the early return on every render, so the order of hooks stays
  // the same. While the aggregator is busy, the loading card takes the place of the whole view.
  // The sections are then unmounted, and whatever they keep in local state starts afresh when the
  // page returns.
  return (
    <View style={styles.page} testID="settingsScreen">
      <ReferFriendWidget textColor="darkGray" trackingLocation="settings" />
      <AddToWalletWidget />
      <InternalSettingsRoutes />
      <BiometricsSetting />
      <FreezeCardSetting />
      <AutopayCard />
      <SpendingPlanner />
      <CardDetails hasTitle isSettingsPage size="medium" />
      <LegalCard />
      <ForceUpdateAppCard />
      <FeedbackWidget
        source={AppFeedbackSource.SETTINGS}
        title={copy.settingsSections.feedbackModalTitle}
        trackingLocation="feedback-widget-settings"
      />
      <LogoutButton />
      <AppVersionText />
    </View>
  );
}

const styles = StyleSheet.create({page: {width: '100%'}});
