import {useEffect} from 'react';
import {getDoshMarketingOffers} from '#/actions/requests';
import {doshMarketingOffersSelector, doshOffersUrlSelector} from '#/selectors/dosh';
import {isOperationInFlightSelectorV2, operationErrorSelector} from '#/selectors/operations';
import {browserTab} from '#/services/browserTab';
import {logError} from '#/services/logger';
import {doshBrandLink} from '#/services/partnerLinks';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {DoshErrorCard} from './DoshErrorCard';
import {DoshLoadingCard} from './DoshLoadingCard';
import {DoshMerchantOffers} from './DoshMerchantOffers';
import {openOffersPage} from './openOffersPage';
import {usePosition} from './usePosition';

/** Offers of merchants that pay cash back, once the partner who makes them knows the member. */
export function DoshOffersCard({loading}: {loading: boolean}) {
  const hasFailed = useAppSelector(tokenErrorSelector) !== null;
  if (hasFailed) return <DoshErrorCard />;
  return loading ? <DoshLoadingCard /> : <DoshMerchantOffersContainer />;
}

function DoshMerchantOffersContainer() {
  const dispatch = useAppDispatch();
  const offersUrl = useAppSelector(doshOffersUrlSelector);
  const marketingOffers = useAppSelector(doshMarketingOffersSelector);
  const isLoading = useAppSelector(areOffersLoadingSelector);
  const {isWaiting, position} = usePosition();
  useEffect(() => {
    if (!isWaiting) dispatch(getDoshMarketingOffers(position));
  }, [dispatch, isWaiting, position]);
  useEffect(() => browserTab.close, []);

  if (!offersUrl) return null;
  const viewSpecificOffer = (brandId: string) =>
    brandId
      ? openOffersPage(doshBrandLink(offersUrl, brandId))
      : logError(`See offers failed upon invalid Dosh url or brand id: ${brandId}`);
  return (
    <DoshMerchantOffers
      loading={isWaiting || isLoading}
      marketingOffers={marketingOffers?.slice(0, OFFERS_SHOWN) ?? []}
      offersUrl={offersUrl}
      onPressAllOffers={() => openOffersPage(offersUrl)}
      onPressSpecificOffer={viewSpecificOffer}
    />
  );
}

const OFFERS_SHOWN = 5;

const tokenErrorSelector = operationErrorSelector('getDoshJwtToken');
const areOffersLoadingSelector = isOperationInFlightSelectorV2('getDoshMarketingOffers');
