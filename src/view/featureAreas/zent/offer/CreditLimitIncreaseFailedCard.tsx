import {LineIncreaseOfferStatus} from '#/constants/paymentStreak';
import {copy} from '#/copy/copy';
import {Text} from '#/view/components/text/Text';
import {OfferOutcome} from './OfferOutcome';

interface CreditLimitIncreaseFailedCardProps {
  onPressSubmit: () => void;
  reason: typeof LineIncreaseOfferStatus.DECLINED | typeof LineIncreaseOfferStatus.EXPIRED;
  trackingLocation: string;
}

const texts = copy.zent.limitIncrease.offerFailed;

/** An offer that the member refused or let lapse. */
export const CreditLimitIncreaseFailedCard = ({
  onPressSubmit,
  reason,
  trackingLocation,
}: CreditLimitIncreaseFailedCardProps) => (
  <OfferOutcome
    onPress={onPressSubmit}
    text={copy.done}
    title={reason === LineIncreaseOfferStatus.DECLINED ? texts.declinedTitle : texts.expiredTitle}
    tracking={{location: trackingLocation, trigger: `credit_limit_increase_offer_${reason}_done`}}
  >
    <Text align="center">{texts.description}</Text>
  </OfferOutcome>
);
