import {deleteBankAccount} from '#/actions/requests';
import {copy} from '#/copy/copy';
import {modalDataSelector} from '#/selectors/modals';
import {useAppSelector} from '#/view/hooks/store';
import {useRequest} from '#/view/hooks/useRequest';
import {Notice} from './Notice';

const {body, cta, header} = copy.accountManagement.deleteBankAccountConfirmation;

/** Asks before an account goes that the member typed in. */
export function DeleteBankAccountConfirmation({cancelAction}: {cancelAction: () => void}) {
  const {id, institutionName} = useAppSelector(modalDataSelector) as {id: number; institutionName: string};
  const {hasFailed, isDone, isWaiting, send} = useRequest();
  return (
    <Notice
      body={body(institutionName)}
      cancelAction={cancelAction}
      hasFailed={hasFailed}
      submitProps={{
        label: cta,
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
