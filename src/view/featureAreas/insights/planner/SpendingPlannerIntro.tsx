import {activateModal, deactivateModal} from '#/actions/creators';
import {createProductInteraction} from '#/actions/requests';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalImageWrapper} from '#/view/components/sheetParts/ModalImageWrapper';
import {
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {useAppDispatch} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';

const {body, cancel, header, submit} = copy.spendingPlanner.introModal;
const TRACKING_LOCATION = 'spending-planner-intro-modal';

/** Introduces the spending planner, until the member has answered once. */
export function SpendingPlannerIntro({cancelAction}: {cancelAction: () => void}) {
  const dispatch = useAppDispatch();
  const markAsSeen = () =>
    dispatch(
      createProductInteraction({
        lastInteractionType: productInteractionTypes.COMPLETED,
        name: productInteractionNames.SPENDING_PLANNER_WELCOME,
      }),
    );
  const setUp = () => {
    markAsSeen();
    dispatch(deactivateModal(ModalName.spendingPlannerIntro));
    dispatch(activateModal({modalName: ModalName.editSpendingPlanner}));
  };
  const postpone = () => {
    markAsSeen();
    cancelAction();
  };
  return (
    <ModalSheet>
      <ModalBody>
        <ModalImageWrapper>
          <CustomImage alt="" height={143} source={IMAGE_SOURCES.spendingPlanner} width={143} />
        </ModalImageWrapper>
        <ModalRow borderBottomWidth="0px" style={{gap: 18}} thin verticalizeContent>
          <ModalTitle>{header}</ModalTitle>
          <ModalBodyText>{body}</ModalBodyText>
        </ModalRow>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          label: cancel,
          onPress: postpone,
          tracking: {location: TRACKING_LOCATION, trigger: 'cancel'},
        }}
        submitProps={{
          label: submit,
          onPress: setUp,
          sends: false,
          tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
        }}
      />
    </ModalSheet>
  );
}
