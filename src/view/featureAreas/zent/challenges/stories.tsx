/*
 * Puts the congratulations sheet into the component catalogue, once with the texts of each page
 * that has its own. Both entries share one render function and differ only in button text and
 * description.
 */
import {withModals} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {Modal} from '#/view/components/sheetParts/Modal';
import {ZentChallengeCongratulationsModal} from './ZentChallengeCongratulationsModal';

const {dashboardPage, zentPage} = copy.zentv2.challengeCompleteModal;

/**
 * The modal is permanently visible and its cancel action is empty, so pressing the button leaves
 * it open.
 */
const stories: StoryGroup[] = [
  {
    title: 'Atoms/Zent/ZentChallengeCongratulationsModal',
    decorators: [withModals],
    stories: storiesOf(
      {'rendered on Dashboard page': dashboardPage, 'rendered on Zent page': zentPage},
      ({buttonText, description}) => (
        <Modal modalName={ModalName.zentChallengeCongratulationsModal} visible>
          <ZentChallengeCongratulationsModal
            buttonText={buttonText}
            cancelAction={() => {}}
            description={description}
          />
        </Modal>
      ),
    ),
  },
];

export default stories;
