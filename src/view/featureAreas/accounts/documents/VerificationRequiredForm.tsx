/*
 * Starts a form with the account's id and no document, hands the form's props to
 * VerificationRequired, and puts UploadSucceeded in its place once the submit has succeeded. That
 * switch goes one way: isSent is never set back, so sending another document takes a newly mounted
 * sheet.
 */
import {useState} from 'react';
import type {SheetProps} from '#/actions/sheets';
import {FormName} from '#/constants/formNames';
import {getAccountName} from '#/selectors/getAccountName';
import type {ChosenDocument} from '#/services/chosenDocument';
import {Form} from '#/view/components/fields/Form';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {UploadSucceeded} from './UploadSucceeded';
import {VerificationRequired} from './VerificationRequired';

/**
 * The id is kept among the values, so the submitted document says which account it belongs to.
 */
export interface DocumentValues extends ChosenDocument {
  bankAccountId: string | number;
}

/** The sheet on which the member sends a document that shows whose bank account it is. */
export function VerificationRequiredForm({
  bankAccountId,
  cancelAction,
  institutionName,
  lastFour,
}: SheetProps<'verifyBankDocuments'>) {
  const [isSent, setSent] = useState(false);
  // With null in both fields the sheet opens with neither preview, file name nor submit button.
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
