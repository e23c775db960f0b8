import {useEffect, useEffectEvent} from 'react';
import type {AutopayFormValues} from '#/actions/sheets';
import {AmountType} from '#/constants/payments';
import {autopayCustomAmountSelector, isCustom} from '#/selectors/autopaySettings';
import {useFormContext} from '#/view/components/fields/Form/FormContext';
import {useAppSelector} from '#/view/hooks/store';
import {FormFields} from '../formRules';
import type {StepProps} from '../StepButtons';
import {CustomAmountInputView} from './CustomAmountInputView';
import {PayAtLeastMinimumToggle} from './PayAtLeastMinimumToggle';

interface CustomAmountContainerProps extends Pick<StepProps, 'tracking'> {
  /** Asks whether the member means to pay less than the minimum, should that be more than the amount. */
  askToPayLess: () => void;
}

const {CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM} = AmountType;
const DEFAULT_CUSTOM_AMOUNT_VALUE = 100;

/** The member's own amount, while that is what AutoPay pays. */
export function CustomAmountContainer({askToPayLess, tracking}: CustomAmountContainerProps) {
  const {setFieldValue, values} = useFormContext();
  const amountType = values.amountType as AmountType;
  const isCustomAmount = isCustom(amountType);
  useSetCustomAmountEffect(isCustomAmount);
  // The input selects the suggested amount when it appears.
  if (!isCustomAmount || values.customAmount == null) return null;

  const paysMinimum = amountType === CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM;
  return (
    <CustomAmountInputView name={FormFields.customAmount}>
      <PayAtLeastMinimumToggle
        isActive={paysMinimum}
        onPress={
          paysMinimum
            ? askToPayLess
            : () => setFieldValue(FormFields.amountType, CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM)
        }
        tracking={tracking}
      />
    </CustomAmountInputView>
  );
}

/** Keeps an amount in the form as long as it is asked for. An emptied input holds the empty text, and stays empty. */
function useSetCustomAmountEffect(isCustomAmount: boolean) {
  const {initialValues, setFieldValue, values} = useFormContext();
  const {customAmount} = values as Partial<AutopayFormValues>;
  const {customAmount: previousAmount} = initialValues as Partial<AutopayFormValues>;
  const savedAmount = useAppSelector(autopayCustomAmountSelector);
  const amount = isCustomAmount
    ? (customAmount ?? previousAmount ?? savedAmount ?? DEFAULT_CUSTOM_AMOUNT_VALUE)
    : null;
  const setAmount = useEffectEvent(() => {
    if (amount !== customAmount) setFieldValue(FormFields.customAmount, amount);
  });
  useEffect(() => setAmount(), [amount, customAmount]);
}
