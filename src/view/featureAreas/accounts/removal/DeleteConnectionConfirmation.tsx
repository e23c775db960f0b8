/*
 * Asks for consent through the shared Notice, with the accounts at stake listed under the
 * question. The list comes from the store, while the bank's name and the connection's id come from
 * the sheet that opened this one. Confirming sends a single request for the whole connection.
 */
import {deleteConnection} from '#/actions/requests';
import type {SheetProps} from '#/actions/sheets';
import {copy} from '#/copy/copy';
import {institutionAccountsWithConnectionSelector} from '#/selectors/linkedAccounts';
import {useAppSelector} from '#/view/hooks/store';
import {useRequest} from '#/view/hooks/useRequest';
import {AccountsList} from './AccountsList';
import {Notice} from './Notice';

const {body, cta, header} = copy.accountManagement.deleteConnectionConfirmation;

/** Asks before a linked bank goes with all its accounts, hidden ones included. */
export function DeleteConnectionConfirmation({
  cancelAction,
  id,
  institutionName,
}: SheetProps<'deleteConnectionConfirmation'>) {
  // Holds the accounts of all connections, so the list below is narrowed to those whose
  // connectionId equals id.
  const accounts = useAppSelector(institutionAccountsWithConnectionSelector);
  const {hasFailed, isDone, isWaiting, send} = useRequest();
  return (
    <Notice
      body={body(institutionName)}
      cancelAction={cancelAction}
      hasFailed={hasFailed}
      submitProps={{
        label: cta,
        // Takes the connection's id, not that of an account.
        onPress: () => send(deleteConnection(id)),
        sends: true,
        submitting: isWaiting || isDone,
        tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
      }}
      title={header(institutionName)}
      trackingLocation={TRACKING_LOCATION}
    >
      <AccountsList
        accounts={accounts.filter(({connectionId}) => connectionId === id)}
        institutionName={institutionName}
      />
    </Notice>
  );
}

const TRACKING_LOCATION = 'delete-connection-confirmation';
