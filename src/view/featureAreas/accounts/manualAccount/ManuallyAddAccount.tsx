/*
 * Runs the form for a bank account and steers it by the answers of the back-end. A refusal with
 * data is kept as the finding, which either swaps the whole sheet for VerificationRequiredForm or,
 * through the rules, makes the content ask for the bank and the validation demand it. A success
 * closes the sheet, and during onboarding brings up the AutoPay sheet as well.
 */
import {useState} from 'react';
import {activateModal} from '#/actions/creators';
import type {AccountToVerify, SheetProps} from '#/actions/sheets';
import {BankAccountVerificationStatus} from '#/constants/bankAccountVerification';
import {FormName, type FormRejection} from '#/constants/formNames';
import {ModalName} from '#/constants/modalNames';
import {institutionAccountsSelector} from '#/selectors/institutions';
import {userFullNameSelector} from '#/selectors/user';
import {Form} from '#/view/components/fields/Form';
import {onDemand} from '#/view/components/loading/onDemand';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {ManuallyAddAccountContent} from './ManuallyAddAccountContent';
import {type AccountValues, validateAccount} from './validateAccount';

/** Also a sheet of its own. Few members ever need it. */
const VerificationRequiredForm = onDemand(
  async () => (await import('../documents/VerificationRequiredForm')).VerificationRequiredForm,
);

const {MustUploadDocumentsToVerify, NoData} = BankAccountVerificationStatus;

/** What the back-end found, and the account that it wants documents for. */
interface Finding extends Partial<AccountToVerify> {
  errorCode: BankAccountVerificationStatus;
}

/** The sheet on which the member types in a bank account. It asks for more when the back-end does. */
export function ManuallyAddAccount({cancelAction, isOnboarding}: SheetProps<'manuallyAddAccount'>) {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(institutionAccountsSelector);
  const ownerName = useAppSelector(userFullNameSelector) ?? '';
  // Outlives a refusal without data: if a lost connection follows NoData, the bank is still asked
  // for.
  const [finding, setFinding] = useState<Finding | null>(null);
  // Speaks of the latest refusal alone, so in that same case the link to help goes while the
  // finding stays.
  const [hasHelpLink, setHelpLink] = useState(false);

  // A refusal for another reason, such as a lost connection, changes nothing about what was found before.
  const takeRefusal = (rejection: FormRejection) => {
    if (rejection.data) setFinding(rejection.data as Finding);
    setHelpLink(Boolean(rejection.data));
  };
  const finish = () => {
    if (isOnboarding) {
      dispatch(activateModal({data: {isOnboarding: true}, modalName: ModalName.autopayEdit}));
    }
    cancelAction();
  };

  // This form is a sheet too, so it stands in place of ModalSheet and not inside it. The cast
  // relies on the back-end to send the account along with this code.
  if (finding?.errorCode === MustUploadDocumentsToVerify) {
    return <VerificationRequiredForm {...(finding as AccountToVerify)} cancelAction={cancelAction} />;
  }
  // Worked out anew in each render, so that validation follows both the store and the finding.
  // After NoData, an institutionName of three spaces trims to nothing and counts as missing.
  const rules = {
    needsBank: finding?.errorCode === NoData,
    takenNicknames: accounts.map(({nickname}) => nickname),
  };
  return (
    <ModalSheet>
      <Form
        form={FormName.manuallyAddAccount}
        initialValues={{...emptyAccount, ownerName}}
        onSubmitFail={takeRefusal}
        onSubmitSuccess={finish}
        validate={values => validateAccount(values, rules)}
      >
        {form => (
          <ManuallyAddAccountContent
            {...form}
            cancelAction={cancelAction}
            helpFor={hasHelpLink ? finding?.errorCode : undefined}
            needsBank={rules.needsBank}
          />
        )}
      </Form>
    </ModalSheet>
  );
}

const emptyAccount: AccountValues = {
  accountNumber: '',
  bankAccountType: '',
  confirmAccountNumber: '',
  institutionName: '',
  nickname: '',
  ownerName: '',
  routingNumber: '',
};
