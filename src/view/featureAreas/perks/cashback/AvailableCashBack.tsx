import {copy} from '#/copy/copy';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';

const {available, header, lifetime, pending} = copy.availableCashBack;

/** Explains the amounts of the cash-back card. */
export const AvailableCashBack = ({cancelAction}: {cancelAction: () => void}) => (
  <ModalSheet>
    <ModalBody>
      <ModalRow thin>
        <ModalTitle>{header}</ModalTitle>
      </ModalRow>
      {[available, pending, lifetime].map(part => (
        <ModalRow
          borderBottomWidth={part === lifetime ? '0px' : '2px'}
          key={part.header}
          thin
          verticalizeContent
        >
          <Text weight="thick">{part.header}</Text>
          <ModalBodyText>{part.body}</ModalBodyText>
        </ModalRow>
      ))}
    </ModalBody>
    <ModalButtonSection
      cancelProps={{
        label: copy.cta.close,
        onPress: cancelAction,
        tracking: {location: 'available_cashback_modal', trigger: 'cancel'},
      }}
    />
  </ModalSheet>
);
