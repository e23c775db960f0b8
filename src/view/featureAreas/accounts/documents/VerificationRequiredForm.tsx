import {useState} from 'react';
import {FormName} from '#/constants/formNames';
import {getAccountName} from '#/selectors/getAccountName';
import {modalDataSelector} from '#/selectors/modals';
import type {ChosenDocument} from '#/services/chosenDocument';
import {Form} from '#/view/components/fields/Form';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {useAppSelector} from '#/view/hooks/store';
import {UploadSucceeded} from './UploadSucceeded';
import {VerificationRequired} from './VerificationRequired';

/** The account that waits for a document. */
export interface AccountToVerify {
  bankAccountId: string | number;
  institutionName: string;
  lastFour: string;
}

export interface DocumentValues extends ChosenDocument {
  bankAccountId: string | number;
}

interface VerificationRequiredFormProps {
  /** By default the one that the sheet was opened with. */
  account?: AccountToVerify;
  cancelAction: () => void;
}

/** The sheet on which the member sends a document that shows whose bank account it is. */
export function VerificationRequiredForm({account, cancelAction}: VerificationRequiredFormProps) {
  const modalData = useAppSelector(modalDataSelector) as AccountToVerify;
  const [{bankAccountId, institutionName, lastFour}] = useState(account ?? modalData);
  const [isSent, setSent] = useState(false);
  const start: DocumentValues = {bankAccountId, file: null, image: null};
  return (
    <ModalSheet>
      {isSent ? (
        <UploadSucceeded cancelAction={cancelAction} />
      ) : (
        <Form
          form={FormName.bankAccountVerificationDocument}
          initialValues={start}
          onSubmitSuccess={() => setSent(true)}
        >
          {form => (
            <VerificationRequired
              {...form}
              accountName={getAccountName(null, institutionName, lastFour)}
              cancelAction={cancelAction}
            />
          )}
        </Form>
      )}
    </ModalSheet>
  );
}
