/*
 * Fills the shared Notice with the question about one typed-in account and sends the deletion when
 * the member confirms. The request's state goes back into Notice as the error line and the busy
 * button.
 */
import {deleteBankAccount} from '#/actions/requests';
import type {SheetProps} from '#/actions/sheets';
import {copy} from '#/copy/copy';
import {useRequest} from '#/view/hooks/useRequest';
import {Notice} from './Notice';

const {body, cta, header} = copy.accountManagement.deleteBankAccountConfirmation;

/** Asks before an account goes that the member typed in. */
export function DeleteBankAccountConfirmation({
  cancelAction,
  id,
  institutionName,
}: SheetProps<'deleteBankAccountConfirmation'>) {
  const {hasFailed, isDone, isWaiting, send} = useRequest();
  return (
    <Notice
      body={body(institutionName)}
      cancelAction={cancelAction}
      hasFailed={hasFailed}
      submitProps={{
        label: cta,
        // This id is the payment account's own, as getRemovalGroups sets it for typed-in accounts,
        // not a connection's.
        onPress: () => send(deleteBankAccount(id)),
        sends: true,
        submitting: isWaiting || isDone,
        tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
      }}
      title={header}
      trackingLocation={TRACKING_LOCATION}
    />
  );
}

const TRACKING_LOCATION = 'delete-bank-account-confirmation';
