import {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import {isOperationInFlightSelectorV2} from '#/selectors/operations';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {FeedbackWidget} from '#/view/components/widgets/FeedbackWidget';
import {useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {PostRoutePerksModals} from './notices/PostRoutePerksModals';
import {DoshOffersCard} from './offers/DoshOffersCard';
import {PerksBody} from './PerksBody';
import {TovraPartnerShelf} from './TovraPartnerShelf';

/** The page of cash back and of partners' offers. */
export function Perks() {
  const hasEnrollmentFailed = useFetchStatus('updateChallengeEnrollment') === FETCH_STATUS.FAIL;
  const isCardLoading = useAppSelector(isCardLoadingSelector);
  const isCashbackLoading = useAppSelector(isCashbackLoadingSelector);
  const isDoshLoading = useAppSelector(isDoshLoadingSelector);
  const hasPartners = useFeatureFlag('SHOW_TOVRA_PARTNERS');
  const {modalTitle, subtitle} = copy.perks.feedback;
  return (
    <>
      {hasEnrollmentFailed && <ErrorCard />}
      <PerksBody loading={isCardLoading || isCashbackLoading} />
      {hasPartners && <TovraPartnerShelf />}
      <DoshOffersCard loading={isDoshLoading} />
      <FeedbackWidget
        source={AppFeedbackSource.OFFERS}
        subtitle={subtitle}
        title={modalTitle}
        trackingLocation="feedback-widget-offers"
      />
      <PostRoutePerksModals />
    </>
  );
}

const isCardLoadingSelector = isOperationInFlightSelectorV2('card');
const isCashbackLoadingSelector = isOperationInFlightSelectorV2('getCashback');
const isDoshLoadingSelector = isOperationInFlightSelectorV2('getDoshJwtToken');
