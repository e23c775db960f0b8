import {View} from 'react-native';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {accountDataFetchStatusSelector} from '#/selectors/accountData';
import {productInteractionHasTypeSelector} from '#/selectors/productInteractions';
import {LoadingOrErrorView} from '#/view/components/atoms/LoadingOrErrorView';
import {ReferFriendWidget} from '#/view/components/ui/ReferFriendWidget';
import {useAppSelector, useFeatureFlag} from '#/view/hooks';
import {DashboardHeader} from '../accountNotices/DashboardHeader';
import {ActivityFeed} from '../activityFeed/ActivityFeed';
import {CloseAccountPendingCTA} from './CloseAccountPendingCTA';
import {SummaryCard} from './summary/SummaryCard';
import {TovraPerksCard} from './TovraPerksCard';
import {UpcomingPaymentsCard} from './UpcomingPaymentsCard';

/** The home page. Its cards stand in a fixed order, and most of them decide by themselves whether they show. */
export function Dashboard() {
  const fetchStatus = useAppSelector(accountDataFetchStatusSelector);
  const hasPartners = useFeatureFlag('SHOW_TOVRA_PARTNERS');
  const isPartnerDismissed = useAppSelector(isPartnerDismissedSelector);
  return (
    <LoadingOrErrorView loadingState={fetchStatus}>
      {loading => (
        <View testID="overviewScreen">
          <CloseAccountPendingCTA />
          <DashboardHeader loading={loading} />
          <SummaryCard loading={loading} />
          {hasPartners && !isPartnerDismissed && <TovraPerksCard />}
          <ReferFriendWidget dismissable loading={loading} textColor="black" trackingLocation="dashboard" />
          <UpcomingPaymentsCard loading={loading} />
          <ActivityFeed loading={loading} />
        </View>
      )}
    </LoadingOrErrorView>
  );
}

const isPartnerDismissedSelector = productInteractionHasTypeSelector(
  productInteractionNames.ZODIZ_HOME_PAGE_CARD_LOGO_DISMISSED,
  productInteractionTypes.DISMISSED,
);
