import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS, SUPPORT_PHONE_NUMBER_STRING} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalBody, ModalRow, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {ModalHeaderWithClose} from '#/view/components/sheetParts/ModalLayout/ModalHeader';
import {Text} from '#/view/components/text/Text';

interface NonEditableFieldModalProps {
  cancelAction: () => void;
  /** As it stands in a sentence. */
  fieldName: string;
}

/** Tells whom to call about a detail that can't be changed here. */
export const NonEditableFieldModal = ({cancelAction, fieldName}: NonEditableFieldModalProps) => (
  <ModalSheet>
    <ModalHeaderWithClose
      cancelAction={cancelAction}
      leftAlign
      title={copy.settingsSections.nonEditableFieldModal.title(fieldName)}
      trackingLocation="name_info_modal"
    />
    <ModalBody>
      <ModalRow borderBottomWidth="0px" style={styles.text} thin verticalizeContent>
        <ModalBodyText>{copy.settingsSections.nonEditableFieldModal.body(fieldName)}</ModalBodyText>
        <Link isExternal openInExternalApp to={EXTERNAL_LINKS.dynamic.phoneSupport}>
          <Text weight="thick">{SUPPORT_PHONE_NUMBER_STRING}</Text>
        </Link>
      </ModalRow>
    </ModalBody>
  </ModalSheet>
);

const styles = StyleSheet.create({text: {gap: 24}});
