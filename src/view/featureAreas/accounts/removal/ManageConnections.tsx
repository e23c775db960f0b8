/*
 * Shows linked banks and typed-in accounts as groups, each with a button that starts its removal.
 * A press does not delete anything: askToRemove looks up whether the group's payment accounts are
 * in use, closes this sheet and then opens either a notice about that use or the matching
 * confirmation. The groups come from getRemovalGroups, and the ids to look up from
 * getPaymentSourceIds.
 */
import {StyleSheet, View} from 'react-native';
import {activateModal} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import type {RootState} from '#/reducers/root/types';
import {
  institutionAccountsWithConnectionSelector,
  isLoadingAccountsSelector,
  manuallyAddedPaymentSourcesSelector,
} from '#/selectors/linkedAccounts';
import {
  hasPaymentUseFailedSelector,
  isPaymentUseKnownSelector,
  noticeOfUseSelector,
} from '#/selectors/paymentAccountUse';
import {paymentSourcesSelector} from '#/selectors/paymentSources';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {ModalErrorLine} from '#/view/components/fields/ModalErrorLine';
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
import {Text} from '#/view/components/text/Text';
import {useStore} from '#/view/hooks/reactRedux';
import {useAppSelector} from '#/view/hooks/store';
import {useReadFailedAgain} from '#/view/hooks/useReadFailedAgain';
import {AccountsList} from './AccountsList';
import {getPaymentSourceIds, getRemovalGroups, type RemovalGroup} from './removalGroups';

/** Lists what can be removed. The removal itself is asked about on a sheet of its own. */
export function ManageConnections({cancelAction}: {cancelAction: () => void}) {
  // The store itself is needed for reading the state at the moment of a press and for dispatching
  // after this sheet has closed.
  const store = useStore<RootState>();
  const isLoading = useAppSelector(isLoadingAccountsSelector);
  const accounts = useAppSelector(institutionAccountsWithConnectionSelector);
  const manualSources = useAppSelector(manuallyAddedPaymentSourcesSelector);
  // Until this is known the remove buttons stay disabled, because askToRemove could not tell
  // whether a notice is due.
  const isPaymentUseKnown = useAppSelector(isPaymentUseKnownSelector);
  const hasFailed = useAppSelector(hasPaymentUseFailedSelector);
  useReadFailedAgain();
  // Stands below the hooks, which have to run in the loading state as well.
  if (isLoading) {
    return (
      <ModalSheet>
        <ModalBody>
          <ModalRow borderBottomWidth="0px">
            <LoadingBar fullWidth />
          </ModalRow>
        </ModalBody>
      </ModalSheet>
    );
  }

  // A connection and a payment account may share an id, so the row's key below joins it with the
  // kind: "false 3" and "true 3" stay apart.
  const groups = getRemovalGroups(accounts, manualSources);
  const askToRemove = (group: RemovalGroup) => {
    const {id, institutionName, isManuallyAddedBankAccount} = group;
    analyticsEvents.ON_PRESS.record({
      isManuallyAddedBankAccount,
      location: TRACKING_LOCATION,
      trigger: 'request-delete-account',
    });
    // One snapshot serves both selectors, so the ids and their use are judged by the same state.
    const state = store.getState();
    // A linked bank may stand for several payment accounts, a typed-in one for just its own id. If
    // a notice comes back, it goes before the confirmation.
    const notice = noticeOfUseSelector(state, getPaymentSourceIds(group, paymentSourcesSelector(state)));
    // The kind decides how the id is read later: as a payment account's for deleteBankAccount, or
    // as a connection's for deleteConnection.
    const confirmation = isManuallyAddedBankAccount
      ? ModalName.deleteBankAccountConfirmation
      : ModalName.deleteConnectionConfirmation;
    // All that the next sheet needs has been worked out by now, so the callback below does not
    // depend on this component still being mounted.
    cancelAction();
    // The next sheet comes up once this one has gone.
    setTimeout(() =>
      store.dispatch(
        notice
          ? activateModal({data: {isHide: false}, modalName: notice})
          : activateModal({data: {id, institutionName}, modalName: confirmation}),
      ),
    );
  };
  return (
    <ModalSheet>
      <ModalBody>
        <ModalRow thin>
          <ModalTitle>{copy.accountManagement.removeAccounts}</ModalTitle>
        </ModalRow>
        {groups.length === 0 && (
          <ModalRow borderBottomWidth="0px" thin>
            <ModalBodyText>{copy.accounts.noneConnected}</ModalBodyText>
          </ModalRow>
        )}
        {groups.map((group, index) => (
          <ModalRow
            borderBottomWidth={index === groups.length - 1 ? '0px' : undefined}
            key={`${group.isManuallyAddedBankAccount} ${group.id}`}
            thin
          >
            <View style={styles.group}>
              <Text weight="thick">{group.institutionName}</Text>
              <AccountsList accounts={group.accounts} institutionName={group.institutionName} />
            </View>
            <PressableIcon
              accessibilityLabel={copy.accountManagement.remove(group.institutionName)}
              backgroundColor="softPink"
              backgroundSize="medium"
              color="firePink"
              disabled={!isPaymentUseKnown}
              iconName="ic_trash"
              onPress={() => askToRemove(group)}
              size="small"
            />
          </ModalRow>
        ))}
        <ModalErrorLine errorToShow={copy.genericError} showError={hasFailed} />
      </ModalBody>
      <ModalButtonSection cancelProps={closeButton(cancelAction, TRACKING_LOCATION)} />
    </ModalSheet>
  );
}

const TRACKING_LOCATION = 'manage-connections-modal';
const styles = StyleSheet.create({group: {flex: 1, gap: 4, marginRight: 16}});
