/*
 * Fills the shared challenge frame with the case for linking a bank. While the challenge is open
 * there is a button and a disclaimer; once it is completed, both give way to a notice. Pressing
 * the button closes this sheet first and starts the linking afterwards.
 */
import {Platform} from 'react-native';
import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {ModalButtonSection} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';
import {useBankLinking} from '#/view/hooks/useBankLinking';
import {type ChallengeModalProps, ChallengeSheet, CompletedNotice} from './ChallengeSheet';

const {button, completed, description, disclaimer, title} = copy.zentv2.bankLinkingChallengeModal;

/** Why a linked bank is worth it, and the way to link one. */
export function ZentBankLinkingChallengeModal(props: ChallengeModalProps) {
  const {cancelAction, challenge} = props;
  const dispatch = useAppDispatch();
  const linkBank = useBankLinking();
  const openLinking = () => {
    // Runs at once, while the linking waits for a later turn of the event loop.
    cancelAction();
    // This sheet has to be gone before the next one comes.
    setTimeout(() => {
      linkBank();
      // Only the web gets a loader sheet, opened after the linking has been started; other
      // platforms go on without one.
      if (Platform.OS === 'web') dispatch(activateModal({modalName: ModalName.loaderModal}));
    });
  };
  return (
    <ChallengeSheet
      {...props}
      buttons={
        !challenge.isCompleted && (
          <ModalButtonSection submitProps={{label: button, onPress: openLinking, sends: false}} />
        )
      }
      title={title}
    >
      {challenge.isCompleted && <CompletedNotice text={completed} />}
      <Text align="center">{description}</Text>
      {!challenge.isCompleted && (
        <Text align="center" color="gray" size="small">
          {disclaimer}
        </Text>
      )}
    </ChallengeSheet>
  );
}
