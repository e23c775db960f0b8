import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import type {LineIncreaseOffer} from '#/reducers/root/zent';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Text} from '#/view/components/text/Text';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useLinkTo} from '#/view/hooks/useLinkTo';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {getNewLimit} from './newLimit';
import {OfferOutcome} from './OfferOutcome';

interface CreditLimitIncreaseRedeemedCardProps {
  lineIncreaseOffer: LineIncreaseOffer;
  onDismiss: () => void;
  trackingLocation: string;
}

const texts = copy.zent.limitIncrease.offerRedeemed;

/** Tells the new limit. */
export function CreditLimitIncreaseRedeemedCard({
  lineIncreaseOffer,
  onDismiss,
  trackingLocation,
}: CreditLimitIncreaseRedeemedCardProps) {
  const linkTo = useLinkTo();
  const isAutoAccepting = useFeatureFlag('ZENT_AUTO_ACCEPT');
  return (
    <OfferOutcome
      {...(isAutoAccepting ? {onPress: onDismiss} : linkTo(routerPaths.overview))}
      picture={<CustomImage alt="" height={175} source={IMAGE_SOURCES.preapproved2} width={175} />}
      text={texts.buttonText}
      title={texts.title}
      tracking={{location: trackingLocation, trigger: 'credit_limit_increase_offer_confirmed'}}
    >
      <Text align="center">{texts.description}</Text>
      <Text color="darkGreen" size="xl" weight="thick">
        {getNewLimit(lineIncreaseOffer)}
      </Text>
      <Text color="gray">{texts.dateOffered(lineIncreaseOffer.formattedStartDate)}</Text>
    </OfferOutcome>
  );
}
