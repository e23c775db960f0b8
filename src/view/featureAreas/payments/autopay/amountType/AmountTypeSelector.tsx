import type {AutopayFormValues} from '#/actions/sheets';
import {AmountType} from '#/constants/payments';
import {copy} from '#/copy/copy';
import {autopayAmountText} from '#/selectors/autopayAmountText';
import {Field} from '#/view/components/fields/Form';
import {useFormContext} from '#/view/components/fields/Form/FormContext';
import {type GroupOption, SelectOneOfGroup} from '#/view/components/fields/SelectOneOfGroup/SelectOneOfGroup';
import {FormFields} from '../formRules';
import type {StepProps} from '../StepButtons';

const {CURRENT_BALANCE, CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM, MINIMUM_PAYMENT, OTHER, STATEMENT_BALANCE} =
  AmountType;

export function AmountTypeSelector({tracking: {entryPoint, location}}: Pick<StepProps, 'tracking'>) {
  const {amountType} = useFormContext().values as Partial<AutopayFormValues>;
  return (
    <Field
      accessibilityLabel={copy.autopay.amountTypeTitle}
      component={SelectOneOfGroup}
      isFlush
      items={getAmountTypeItems(amountType)}
      name={FormFields.amountType}
      tracking={{entryPoint, location}}
    />
  );
}

/** Both kinds of custom amount are one row, which stands for the one that is chosen. */
const getAmountTypeItems = (current: AutopayFormValues['amountType'] | undefined): GroupOption[] =>
  [
    CURRENT_BALANCE,
    STATEMENT_BALANCE,
    MINIMUM_PAYMENT,
    current === OTHER ? OTHER : CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM,
  ].map((value, index) => ({
    id: String(index + 1),
    label: autopayAmountText({amountType: value}),
    labelDescription: copy.autopay.amountTypeDescriptions[value],
    value,
  }));
