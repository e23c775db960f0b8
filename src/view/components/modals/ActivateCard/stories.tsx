import {action} from '#/catalogue/actions';
import {withMockStore, withModals, withSafeArea, withWrapper} from '#/catalogue/decorators';
import {initialState} from '#/catalogue/initialState';
import type {StoryGroup} from '#/catalogue/stories';
import {CARD_PROGRAM} from '#/constants/card';
import {FeatureFlag} from '#/constants/featureFlags';
import {ModalName} from '#/constants/modalNames';
import type {CardState} from '#/reducers/root/card';
import {Modal} from '#/view/components/sheetParts/Modal';
import {ActivateCardModal} from '.';
import {ActivationModalContent} from './ActivationModalContent';
import {ActivationVmqModalContent} from './ActivationVmqModalContent';

const cardWith = (changes: Partial<CardState>) =>
  withMockStore({
    card: {...initialState.card, ...changes},
    featureFlags: {[FeatureFlag.SHOW_VMQ_ZWOT_ACTIVATION]: 'newModal'},
  });

const digits = () => <ActivationModalContent dismissModal={() => {}} />;
const receipt = () => <ActivationVmqModalContent dismissModal={() => {}} />;

const title = 'Card/Activation';
const frame = withWrapper({backgroundColor: 'white', maxWidth: 600, width: '100%'});

const stories: StoryGroup[] = [
  {
    title: 'Modals/ActivateCard',
    decorators: [withModals, withMockStore(), withSafeArea],
    stories: {
      standard: () => (
        <Modal closeModal={action('ActivateCard')} modalName={ModalName.activateCard} visible>
          <ActivateCardModal cancelAction={action('cancelAction')} />
        </Modal>
      ),
    },
  },
  {
    title,
    decorators: [frame, cardWith({activationError: 'These are other digits.'})],
    stories: {'wrong digits': digits},
  },
  {
    title,
    decorators: [frame, cardWith({activationError: '', program: CARD_PROGRAM.ZWOT})],
    stories: {'changed programme': receipt, 'changed programme, wrong digits': digits},
  },
  {
    title,
    decorators: [frame, cardWith({isActivationLocked: true})],
    stories: {locked: digits},
  },
];

export default stories;
