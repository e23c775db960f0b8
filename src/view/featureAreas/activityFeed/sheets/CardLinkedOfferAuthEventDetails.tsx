import {copy} from '#/copy/copy';
import type {OfferAuthEvent} from '#/reducers/root/cardLinkedOffers';
import {DetailSheet} from '#/view/components/sheetParts/DetailSheet';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalRow, ModalTitle} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';

interface CardLinkedOfferAuthEventDetailsProps extends Pick<OfferAuthEvent, 'merchant' | 'offerTitle'> {
  cancelAction: () => void;
}

/** A purchase that will earn cash back through a merchant's offer. */
export const CardLinkedOfferAuthEventDetails = ({
  cancelAction,
  merchant,
  offerTitle,
}: CardLinkedOfferAuthEventDetailsProps) => (
  <DetailSheet cancelAction={cancelAction} trackingLocation="clo-auth-event-details-modal">
    <ModalRow thin>
      <ModalTitle>{merchant}</ModalTitle>
    </ModalRow>
    <ModalRow thin>
      <Text color="gray" weight="thick">
        {offerTitle}
      </Text>
    </ModalRow>
    <ModalRow thin>
      <ModalBodyText>{copy.perks.cardLinkedOffers.offerAuthEventDetailsModal.description}</ModalBodyText>
    </ModalRow>
  </DetailSheet>
);
