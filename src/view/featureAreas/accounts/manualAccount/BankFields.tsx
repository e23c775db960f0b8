/*
 * Lays out the fields for the bank's name and the account type, each with its own error line. No
 * values are kept here: a field finds its value and its error by name, so Field and FieldError
 * must be given the same one.
 */
import {copy} from '#/copy/copy';
import {Field, FieldError} from '#/view/components/fields/Form';
import {SelectOneOfGroupHorizontal} from '#/view/components/fields/SelectOneOfGroup/SelectOneOfGroupHorizontal';
import {ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {AccountField} from './AccountField';
import {TRACKING_LOCATION} from './trackingLocation';

const texts = copy.manuallyAddAccount;

export const BankFields = () => (
  <>
    <AccountField autoFocus name="institutionName" placeholder={texts.institutionNamev2} />
    <ModalRow thin verticalizeContent>
      <Field
        accessibilityLabel={texts.accountType}
        component={SelectOneOfGroupHorizontal}
        items={ACCOUNT_TYPE_OPTIONS}
        name="bankAccountType"
        tracking={{location: TRACKING_LOCATION, trigger: 'bankAccountType'}}
      />
      <FieldError name="bankAccountType" />
    </ModalRow>
  </>
);

/**
 * May stand below its use, as it is read only on rendering.
 */
const ACCOUNT_TYPE_OPTIONS = [
  {label: texts.checking, value: 'checking'},
  {label: texts.savings, value: 'savings'},
];
