/*
 * Lays out a modal sheet with a title, a text and one button. It keeps no state and does not close
 * itself: the press is tracked and handed to cancelAction, which has to take the sheet away.
 */
import {copy} from '#/copy/copy';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';

const {body, CTA, header} = copy.availableCreditHintModal;

/** Tells why a payment has not raised the available credit yet. */
export const AvailableCreditHint = ({cancelAction}: {cancelAction: () => void}) => (
  <ModalSheet>
    <ModalBody>
      <ModalRow thin>
        <ModalTitle>{header}</ModalTitle>
      </ModalRow>
      <ModalRow borderBottomWidth="0px" thin verticalizeContent>
        <ModalBodyText>{body}</ModalBodyText>
      </ModalRow>
    </ModalBody>
    <ModalButtonSection
      cancelProps={{
        label: CTA,
        onPress: cancelAction,
        tracking: {location: 'available_credit_hint_modal', trigger: 'cancel'},
      }}
    />
  </ModalSheet>
);
