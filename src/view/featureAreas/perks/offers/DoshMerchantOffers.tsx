import {range} from 'es-toolkit/math';
import {View} from 'react-native';
import {copy} from '#/copy/copy';
import type {DoshMarketingOffer} from '#/reducers/root/dosh';
import {doshBrandLink} from '#/services/partnerLinks';
import {Pressable} from '#/view/components/buttons/Pressable';
import {LoadingTransaction} from '#/view/components/loading/LoadingTransaction';
import {FeedItem, type FeedRow} from '#/view/components/rows/FeedItem';
import {DoshCardFrame} from './DoshCardFrame';
import {DoshEmptyState} from './DoshEmptyState';

interface DoshMerchantOffersProps {
  loading: boolean;
  /** The partner's page of all offers, with a page below it for each. */
  offersUrl?: string;
  marketingOffers: readonly DoshMarketingOffer[];
  onPressAllOffers: () => void;
  onPressSpecificOffer: (brandId: string) => void;
}

export const DoshMerchantOffers = ({
  loading,
  marketingOffers,
  offersUrl,
  onPressAllOffers,
  onPressSpecificOffer,
}: DoshMerchantOffersProps) => (
  <DoshCardFrame>
    {loading && range(5).map(index => <LoadingTransaction isFirst={index === 0} key={index} />)}
    {!loading &&
      marketingOffers.map(offer => (
        <FeedItem
          handleClick={() => onPressSpecificOffer(offer.brandId)}
          href={offersUrl && offer.brandId ? doshBrandLink(offersUrl, offer.brandId) : undefined}
          item={rowOf(offer)}
          key={offer.id}
          shouldShowImageBorder
        />
      ))}
    {!loading && marketingOffers.length === 0 && <DoshEmptyState />}
    <View style={{padding: 16}}>
      <Pressable
        color="black"
        fontSize="large"
        href={offersUrl}
        onPress={onPressAllOffers}
        text={copy.perks.dosh.offersButton}
        tracking={{location: 'dosh-perks-page', trigger: 'see-offers'}}
      />
    </View>
  </DoshCardFrame>
);

const rowOf = ({availability, id, image, percentage, title}: DoshMarketingOffer): FeedRow => ({
  id,
  image,
  subtitle: availability,
  tagText: percentage,
  title,
});
