import {copy} from '#/copy/copy';
import {hiddenAccountsSelector, isLoadingAccountsSelector} from '#/selectors/linkedAccounts';
import {LoadingBar} from '#/view/components/rows/LoadingBar';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {useAppSelector} from '#/view/hooks/store';
import {HiddenAccounts} from './HiddenAccounts';

const {noHiddenAccountsModal} = copy.accountManagement;

/** The accounts that the member has hidden, to be shown again. */
export function ManageHiddenAccounts({cancelAction}: {cancelAction: () => void}) {
  const accounts = useAppSelector(hiddenAccountsSelector);
  const isLoading = useAppSelector(isLoadingAccountsSelector);
  if (accounts.length > 0) return <HiddenAccounts accounts={accounts} cancelAction={cancelAction} />;
  return (
    <ModalSheet>
      <ModalBody>
        <ModalRow thin>
          <ModalTitle>{copy.accountManagement.hiddenAccounts}</ModalTitle>
        </ModalRow>
        <ModalRow borderBottomWidth="0px" style={{gap: 16}} thin verticalizeContent>
          {isLoading ? (
            <LoadingBar fullWidth />
          ) : (
            <>
              <ModalBodyText>{noHiddenAccountsModal.topCopy}</ModalBodyText>
              <ModalBodyText>{noHiddenAccountsModal.bottomCopy}</ModalBodyText>
            </>
          )}
        </ModalRow>
      </ModalBody>
      <ModalButtonSection cancelProps={closeButton(cancelAction, 'no-hidden-accounts-modal')} />
    </ModalSheet>
  );
}
