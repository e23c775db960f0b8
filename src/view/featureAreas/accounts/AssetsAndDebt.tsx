import {useState} from 'react';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {tovraCategories, tovraTypes} from '#/constants/institutions';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {
  hasPostConnectionErrorSelector,
  isAddingAccountSelector,
  isLoadingAccountsSelector,
  type LinkedAccount,
  OWN_ACCOUNT_ID,
} from '#/selectors/linkedAccounts';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {DefaultErrorIcon} from '#/view/components/notices/DefaultErrorIcon';
import {Card} from '#/view/components/rows/Card';
import {CardRow, LabelText} from '#/view/components/rows/CardRow';
import {Modal} from '#/view/components/sheetParts/Modal';
import {useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import {AccountDetails} from './AccountDetails';
import {AddInstitutionConnection} from './AddInstitutionConnection';
import {Category} from './Category';
import {ManuallyAddedAccounts} from './ManuallyAddedAccounts';

interface AssetsAndDebtProps {
  accounts: readonly LinkedAccount[];
  trackingLocation: string;
}

/** The member's accounts by kind, each with its details, and the ways to add more. */
export function AssetsAndDebt({accounts, trackingLocation}: AssetsAndDebtProps) {
  const loading = useAppSelector(isLoadingAccountsSelector);
  const isAddingAccount = useAppSelector(isAddingAccountSelector);
  const couldNotConnect = useAppSelector(hasPostConnectionErrorSelector);
  const [chosen, setChosen] = useState<LinkedAccount | null>(null);
  const details = useModal();

  const openDetails = (account: LinkedAccount) => {
    analyticsEvents.ON_PRESS.record({location: trackingLocation, trigger: 'account_pressed'});
    setChosen(account);
    details.showModal();
  };
  const hasAssets = accounts.some(({tovraType}) => tovraType === tovraTypes.ASSET);
  const listed = hasAssets || loading ? accounts : [noAccount, ...accounts];
  return (
    <>
      {Object.values(tovraCategories).map(category => (
        <Category
          accounts={listed.filter(({tovraCategory}) => tovraCategory === category)}
          category={category}
          key={category}
          loading={loading}
          onPressAccount={openDetails}
          trackingLocation={trackingLocation}
        />
      ))}
      {isAddingAccount && <LoadingCard aria-hidden={false} aria-label={copy.addingAccount} />}
      {couldNotConnect && (
        <Card>
          <CardRow
            label={<LabelText accessibilityRole="alert" text={copy.aggregatorConnectionError} />}
            padding={[2, 1.5]}
            value={<DefaultErrorIcon />}
          />
        </Card>
      )}
      <ManuallyAddedAccounts />
      <AddInstitutionConnection />
      <Modal closeModal={details.hideModal} modalName={ModalName.accountDetails} visible={details.visible}>
        {chosen && <AccountDetails account={chosen} cancelAction={details.hideModal} />}
      </Modal>
    </>
  );
}

/** Stands where the first account will be. */
const noAccount: LinkedAccount = {
  balance: '0',
  connection: {id: OWN_ACCOUNT_ID, institutionName: copy.accounts.noneConnected, status: 'good'},
  depositoryType: null,
  id: OWN_ACCOUNT_ID,
  isHidden: false,
  lastFour: '',
  lastSuccessfulUpdate: '',
  nickname: null,
  tovraCategory: tovraCategories.CASH,
  tovraType: tovraTypes.ASSET,
  userSetName: null,
};
