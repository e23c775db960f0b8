/*
 * Asks for confirmation with two ways out: back, or on with declining. The sheet keeps no state
 * and sends nothing itself; both outcomes are callbacks of the owner. Declining sits in the cancel
 * position, and keeping the offer is the main button.
 */
import {copy} from '#/copy/copy';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  ModalBody,
  ModalButtonSection,
  ModalHeader,
  ModalRow,
  ModalSheet,
} from '#/view/components/sheetParts/ModalLayout';

interface CreditLimitIncreaseDeclineModalProps {
  declineOfferAction: () => void;
  nevermindAction: () => void;
  trackingLocation: string;
}

const texts = copy.zent.limitIncrease.offerDeclinedModal;

/** Asks once more before an offer is refused for good. */
export function CreditLimitIncreaseDeclineModal({
  declineOfferAction,
  nevermindAction,
  trackingLocation,
}: CreditLimitIncreaseDeclineModalProps) {
  // Shared by the back arrow and the main button, so both do the same and are tracked with the
  // same "close" trigger. Only declining reports "decline".
  const close = {onPress: nevermindAction, tracking: {location: trackingLocation, trigger: 'close'}};
  return (
    <ModalSheet>
      <ModalHeader
        left={<ModalHeader.Icon {...close} iconName="ic_arrow_left" />}
        leftAlign
        title={texts.title}
      />
      <ModalBody>
        <ModalRow borderBottomWidth="0px" thin>
          <ModalBodyText>{texts.description}</ModalBodyText>
        </ModalRow>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          label: texts.declineOfferText,
          onPress: declineOfferAction,
          sends: true,
          tracking: {location: trackingLocation, trigger: 'decline'},
        }}
        submitProps={{...close, label: texts.nevermindButton, sends: false}}
      />
    </ModalSheet>
  );
}
