/*
 * Sets up catalogue entries for the account sheets, so that they can be looked at on their own.
 * The decorators supply what the components expect around them, such as a store, and the callbacks
 * are catalogue actions in place of real handlers. All account details are made-up samples.
 */
import {action} from '#/catalogue/actions';
import {withMockStore, withModals, withSafeArea, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {ModalName} from '#/constants/modalNames';
import {INVALID_DETAILS_AUTH_CODES} from '#/constants/payments';
import {InvalidPaymentSource} from '#/view/components/modals/InvalidPaymentSource';
import {Modal} from '#/view/components/sheetParts/Modal';
import {LowBalanceWarningModal} from '../payments/confirmation/LowBalanceWarningModal';
import {AddBankAccount} from './AddBankAccount';
import {VerificationRequiredForm} from './documents/VerificationRequiredForm';

/**
 * Each group names its own decorators, so a new story has to suit those of the group it joins. The
 * invalid account takes the first of the known codes, which requires that list to have at least
 * one entry.
 */
const stories: StoryGroup[] = [
  {
    title: 'Modals/AddBankAccount',
    decorators: [withModals, withMockStore(), withSafeArea],
    stories: {
      // AddBankAccount is wrapped in a Modal here, whereas the stories below render their
      // components directly.
      standard: () => (
        <Modal closeModal={action('closeModal')} modalName={ModalName.addBankAccount} visible>
          <AddBankAccount cancelAction={action('cancelAction')} showHeader={false} />
        </Modal>
      ),
    },
  },
  {
    title: 'Accounts/Trouble',
    decorators: [
      withWrapper({alignSelf: 'center', maxWidth: '100%', width: 390}),
      withModals,
      withMockStore(),
    ],
    stories: {
      'Document wanted': () => (
        <VerificationRequiredForm
          bankAccountId={7}
          cancelAction={action('Closed')}
          institutionName="Harbour Bank"
          lastFour="0101"
        />
      ),
      'Invalid account': () => (
        <InvalidPaymentSource
          depositoryType="checking"
          hideModal={action('Closed')}
          id={7}
          label="Harbour Bank - 0101"
          lastAuthCode={INVALID_DETAILS_AUTH_CODES[0]!}
          visible
        />
      ),
      'Low balance': () => (
        <LowBalanceWarningModal cancelAction={action('Closed')} onSubmit={action('Confirmed')} />
      ),
    },
  },
];

export default stories;
