import {useState} from 'react';
import type {AutopayFormMetaData, AutopayFormPlace, AutopayFormValues} from '#/actions/sheets';
import {FormName} from '#/constants/formNames';
import {AutopayFormSteps} from '#/constants/payments';
import {
  autopayAmountTypeSelector,
  autopayCustomAmountSelector,
  autopayEnabledSelector,
  autopayPaymentSourceIdSelector,
  autopayRawInitialDayOfMonthSelectionSelector,
} from '#/selectors/autopaySettings';
import {allocatedCreditLimitSelector} from '#/selectors/card';
import {Form} from '#/view/components/fields/Form';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {useAppSelector} from '#/view/hooks/store';
import {EditAutopayFormSteps} from './EditAutopayFormSteps';
import {type AutopayFormErrors, getInitialErrors, getValidationSchema} from './formRules';

interface AutopayFormProps {
  cancelAction: () => void;
  formMetaData: AutopayFormMetaData;
}

/** Holds the values and the member's place in the steps. Both outlive whatever the store hears meanwhile. */
export function AutopayForm({cancelAction, formMetaData}: AutopayFormProps) {
  const {previousFormValues, previousState} = formMetaData;
  const savedValues: AutopayFormValues = {
    amountType: useAppSelector(autopayAmountTypeSelector),
    customAmount: useAppSelector(autopayCustomAmountSelector),
    paymentDate: useAppSelector(autopayRawInitialDayOfMonthSelectionSelector),
    paymentSourceId: useAppSelector(autopayPaymentSourceIdSelector),
  };
  const isEnabled = useAppSelector(autopayEnabledSelector) === true;
  const allocatedCreditLimit = useAppSelector(allocatedCreditLimitSelector);
  const initialErrors = isEnabled ? {} : getInitialErrors(previousFormValues);
  const [place, setPlace] = useState(previousState ?? startOf(initialErrors));
  const {currentStep, hasViewedSummary} = place;
  return (
    <Form<AutopayFormValues>
      // Settings that were being saved when the member came back arrive while the form is open.
      enableReinitialize
      form={FormName.editAutopayWithCustomAmount}
      initialErrors={initialErrors}
      initialValues={previousFormValues ?? savedValues}
      // The Enter key saves from the amount too. The summary tells how that ends.
      onSubmit={() => currentStep === AutopayFormSteps.amountType && setPlace(SUMMARY)}
      submitOnEnter={currentStep === AutopayFormSteps.amountType && hasViewedSummary}
      validate={getValidationSchema(allocatedCreditLimit)}
    >
      {form => (
        <ModalSheet testID="autopay-edit-modal">
          <EditAutopayFormSteps
            {...form}
            cancelAction={cancelAction}
            formMetaData={formMetaData}
            place={place}
            setPlace={setPlace}
          />
        </ModalSheet>
      )}
    </Form>
  );
}

const SUMMARY: AutopayFormPlace = {currentStep: AutopayFormSteps.summary, hasViewedSummary: true};

/** Complete settings start with their summary, others with the first question. */
const startOf = (errors: AutopayFormErrors): AutopayFormPlace =>
  Object.keys(errors).length === 0
    ? SUMMARY
    : {currentStep: AutopayFormSteps.amountType, hasViewedSummary: false};
