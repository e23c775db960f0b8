import {action} from '#/catalogue/actions';
import {withMockStore, withModals, withSafeArea} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {ModalName} from '#/constants/modalNames';
import {Modal} from '#/view/components/atoms/Modal';
import {AddBankAccount} from './AddBankAccount';

const stories: StoryGroup[] = [
  {
    title: 'Modals/AddBankAccount',
    decorators: [withModals, withMockStore(), withSafeArea],
    stories: {
      standard: () => (
        <Modal closeModal={action('closeModal')} modalName={ModalName.addBankAccount} visible>
          <AddBankAccount cancelAction={action('cancelAction')} showHeader={false} />
        </Modal>
      ),
    },
  },
];

export default stories;
