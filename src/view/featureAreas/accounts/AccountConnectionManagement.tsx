import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Modal} from '#/view/components/sheetParts/Modal';
import {Text} from '#/view/components/text/Text';
import {useModal} from '#/view/hooks/useModal';
import {ManageHiddenAccounts} from './ManageHiddenAccounts';
import {ManageConnections} from './removal/ManageConnections';

/** Leads to the removal of accounts, and to those that the member has hidden. */
export function AccountConnectionManagement({trackingLocation}: {trackingLocation: string}) {
  const connections = useModal();
  const hiddenAccounts = useModal();
  const press = (trigger: string, open: () => void) =>
    trackedPress({location: trackingLocation, trigger}, open);
  return (
    <>
      <Card testID="accountManagementConnectionCard">
        <CardRow
          label={<Text size="large">{copy.accountManagement.removeAccounts}</Text>}
          onPress={press('manage_connections', connections.showModal)}
          padding={[2, 1.5]}
          withBorder
        />
        <CardRow
          label={<Text size="large">{copy.accountManagement.hiddenAccounts}</Text>}
          onPress={press('manage_hidden_accounts', hiddenAccounts.showModal)}
          padding={[2, 1.5]}
        />
      </Card>
      <Modal closeModal={connections.hideModal} modalName="manageConnections" visible={connections.visible}>
        <ManageConnections cancelAction={connections.hideModal} />
      </Modal>
      <Modal
        closeModal={hiddenAccounts.hideModal}
        modalName={ModalName.manageHiddenAccounts}
        visible={hiddenAccounts.visible}
      >
        <ManageHiddenAccounts cancelAction={hiddenAccounts.hideModal} />
      </Modal>
    </>
  );
}
