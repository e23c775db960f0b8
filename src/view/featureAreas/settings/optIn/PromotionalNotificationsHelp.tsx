/*
 * Draws a sheet with a headline, a text and one button that closes it. No request is sent and
 * nothing is stored.
 */
import {copy} from '#/copy/copy';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalBody, ModalButtonSection, ModalRow, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';

/** Tells how to stop promotional e-mails, which only the e-mails themselves can. */
export const PromotionalNotificationsHelp = ({cancelAction}: {cancelAction: () => void}) => (
  <ModalSheet>
    <ModalBody>
      <ModalRow thin>
        <Headline>{texts.header}</Headline>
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

/**
 * The button's label also serves as its tracking trigger, so a change of this wording changes the
 * reports as well. The constant may stand below the component because it is read only at render.
 */
const texts = copy.notificationCenter.promotionalNotificationHelpModal;
