import {copy} from '#/copy/copy';
import {ModalBodyText} from '#/view/components/atoms/ModalBodyText';
import {ModalHeadline} from '#/view/components/atoms/ModalHeadline';
import {ModalBody, ModalButtonSection, ModalRow, ModalSheet} from '#/view/components/atoms/ModalLayout';

/** Tells how to stop promotional e-mails, which only the e-mails themselves can. */
export const PromotionalNotificationsHelp = ({cancelAction}: {cancelAction: () => void}) => (
  <ModalSheet>
    <ModalBody>
      <ModalRow thin>
        <ModalHeadline>{texts.header}</ModalHeadline>
      </ModalRow>
      <ModalRow borderBottomWidth="0px" thin>
        <ModalBodyText>{texts.body}</ModalBodyText>
      </ModalRow>
    </ModalBody>
    <ModalButtonSection
      cancelProps={{
        label: texts.buttonLabel,
        onPress: cancelAction,
        tracking: {location: 'promotional_notification_help_modal', trigger: texts.buttonLabel},
      }}
    />
  </ModalSheet>
);

const texts = copy.notificationCenter.promotionalNotificationHelpModal;
