import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {ModalButtonSection} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';
import {type ChallengeModalProps, ChallengeSheet, CompletedNotice} from './ChallengeSheet';

const {completed, description, title} = copy.zentv2.autoPayChallengeModal;

/** Why AutoPay is worth it, and the way to turn it on. */
export function ZentAutoPayChallengeModal(props: ChallengeModalProps) {
  const {cancelAction, challenge, trackingLocation} = props;
  const dispatch = useAppDispatch();
  const openAutopay = () => {
    cancelAction();
    // This sheet has to be gone before the next one comes.
    setTimeout(() => dispatch(activateModal({data, isDismissible: true, modalName: ModalName.autopayEdit})));
  };
  return (
    <ChallengeSheet
      {...props}
      buttons={
        !challenge.isCompleted && (
          <ModalButtonSection
            submitProps={{
              label: title,
              onPress: openAutopay,
              sends: false,
              tracking: {...data, location: trackingLocation, trigger: 'submit'},
            }}
          />
        )
      }
      title={title}
    >
      {challenge.isCompleted && <CompletedNotice text={completed} />}
      <Text align="center">{description}</Text>
    </ChallengeSheet>
  );
}

/** The reports count whoever comes from here among those without an entry point. */
const data = {entryPoint: null};
