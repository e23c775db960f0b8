import {useState} from 'react';
import {View} from 'react-native';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {accountDataFetchStatusSelector} from '#/selectors/accountData';
import {productInteractionHasTypeSelector} from '#/selectors/productInteractions';
import {LoadingOrErrorView} from '#/view/components/loading/LoadingOrErrorView';
import {ReferFriendWidget} from '#/view/components/widgets/ReferFriendWidget';
import {useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {DashboardHeader} from '../accountNotices/DashboardHeader';
import {ActivityFeed} from '../activityFeed/ActivityFeed';
import {PostLoginNotificationsModal} from '../notices/afterSignIn/PostLoginNotificationsModal';
import {CloseAccountPendingCTA} from './CloseAccountPendingCTA';
import {IncomeUpdateCtaCard} from './income/IncomeUpdateCtaCard';
import {IncomeVerificationCard} from './income/IncomeVerificationCard';
import {SummaryCard} from './summary/SummaryCard';
import {TovraPerksCard} from './TovraPerksCard';
import {UpcomingPaymentsCard} from './UpcomingPaymentsCard';
import {ZentLimitIncreaseNotification} from './ZentLimitIncreaseNotification';

/** The home page. Its cards stand in a fixed order, and most of them decide by themselves whether they show. */
export function Dashboard() {
  const fetchStatus = useShownStatus(useAppSelector(accountDataFetchStatusSelector));
  const hasIncomeVerification = useFeatureFlag('INCOME_VERIFICATION_FORM');
  const hasPartners = useFeatureFlag('SHOW_TOVRA_PARTNERS');
  const isPartnerDismissed = useAppSelector(isPartnerDismissedSelector);
  return (
    <LoadingOrErrorView loadingState={fetchStatus}>
      {loading => (
        <View testID="overviewScreen">
          <CloseAccountPendingCTA />
          <ZentLimitIncreaseNotification />
          <IncomeUpdateCtaCard trackingLocation="dashboard" />
          {hasIncomeVerification && <IncomeVerificationCard />}
          <DashboardHeader loading={loading} />
          <SummaryCard loading={loading} />
          {hasPartners && !isPartnerDismissed && <TovraPerksCard />}
          <ReferFriendWidget dismissable loading={loading} textColor="black" trackingLocation="dashboard" />
          <UpcomingPaymentsCard loading={loading} />
          <ActivityFeed loading={loading} />
          <PostLoginNotificationsModal />
        </View>
      )}
    </LoadingOrErrorView>
  );
}

/** What shows stays while it is read anew: placeholders would be shorter, and take the member to another place. */
function useShownStatus(status: FETCH_STATUS): FETCH_STATUS {
  const [shown, setShown] = useState(status);
  const isReadAnew = shown === FETCH_STATUS.SUCCESS && status === FETCH_STATUS.FETCHING;
  if (status !== shown && !isReadAnew) setShown(status);
  return isReadAnew ? shown : status;
}

const isPartnerDismissedSelector = productInteractionHasTypeSelector(
  productInteractionNames.ZODIZ_HOME_PAGE_CARD_LOGO_DISMISSED,
  productInteractionTypes.DISMISSED,
);
