import {useState} from 'react';
import {activateModal, updateModalData} from '#/actions/creators';
import type {AutopayFormMetaData, AutopayFormPlace, AutopayFormValues} from '#/actions/sheets';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ModalName} from '#/constants/modalNames';
import {AutopayFormSteps} from '#/constants/payments';
import {routerLocationSelector} from '#/selectors/router';
import {clearAggregatorState, setAggregatorState} from '#/services/linkWidget/storage';
import type {FormContentProps} from '#/view/components/fields/Form';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {paymentSourceOptionsSelector} from '../account/paymentSourceOptions';
import {EditAutoPayAmountType} from './amountType/EditAutoPayAmountType';
import {DisableAutopay} from './DisableAutopay';
import {EditAutopayPaymentDate} from './EditAutopayPaymentDate';
import {EditAutopayPaymentSource} from './EditAutopayPaymentSource';
import {EditAutoPaySummary} from './summary/EditAutoPaySummary';

interface EditAutopayFormStepsProps extends FormContentProps<AutopayFormValues> {
  cancelAction: () => void;
  formMetaData: AutopayFormMetaData;
  place: AutopayFormPlace;
  setPlace: (place: AutopayFormPlace) => void;
}

const {amountType, disable, paymentDate, paymentSource, summary} = AutopayFormSteps;

/** One step at a time: amount, account, day and then the summary, from which each can be opened again. */
export function EditAutopayFormSteps({
  cancelAction,
  fieldErrors,
  formMetaData,
  handleSubmit,
  isSubmitting,
  place,
  setFieldValue,
  setFormError,
  setPlace,
  submitForm,
  values,
}: EditAutopayFormStepsProps) {
  const dispatch = useAppDispatch();
  const route = useAppSelector(routerLocationSelector);
  const paymentSourceOptions = useAppSelector(paymentSourceOptionsSelector);
  const {currentStep, hasViewedSummary} = place;
  /** By the summary, when a part of it was opened. */
  const [valuesShown, setValuesShown] = useState(values);
  const {entryPoint = null} = formMetaData;

  const goTo = (step: AutopayFormSteps) => {
    setFormError('');
    setPlace({currentStep: step, hasViewedSummary: hasViewedSummary || step === summary});
  };
  const goOnTo = (step: AutopayFormSteps) => () => goTo(hasViewedSummary ? summary : step);

  const openPart = (step: AutopayFormSteps) => {
    setValuesShown(values);
    goTo(step);
  };
  /** Leaves a part that was opened from the summary as it was, else does what the step says. */
  const leaveStep = (leave: () => void) => () => {
    if (!hasViewedSummary) return leave();
    for (const [name, value] of Object.entries(valuesShown)) setFieldValue(name, value);
    goTo(summary);
  };

  /** Another sheet is about to take the form's place. */
  const keepPlace = () => {
    const autopay = {...formMetaData, previousFormValues: values, previousState: place};
    dispatch(updateModalData(autopay));
    return autopay;
  };
  const addAccount = () => {
    setAggregatorState({autopay: keepPlace(), route});
    dispatch(activateModal({modalName: ModalName.addBankAccount}));
    analyticsEvents.ON_PRESS.record({
      entryPoint,
      location: 'autopay-payment-source',
      trigger: 'add-account',
    });
  };
  const turnOff = async () => {
    setFieldValue('amountType', '');
    await submitForm();
    // Only a form that was refused is still there. It must not turn AutoPay off by its next submission.
    setFieldValue('amountType', values.amountType);
  };

  switch (currentStep) {
    case amountType:
      return (
        <EditAutoPayAmountType
          fieldValid={!fieldErrors.amountType && !fieldErrors.customAmount}
          formValid={hasViewedSummary}
          onCancel={leaveStep(cancelAction)}
          onSubmit={goOnTo(paymentSource)}
          tracking={{
            amountType: values.amountType,
            customAmount: values.customAmount,
            entryPoint,
            location: 'amount-type',
          }}
        />
      );
    case paymentSource:
      return (
        <EditAutopayPaymentSource
          fieldValid={!fieldErrors.paymentSourceId}
          formValid={hasViewedSummary}
          onAddNewAccount={addAccount}
          onCancel={leaveStep(() => {
            clearAggregatorState();
            goTo(amountType);
          })}
          onLeave={keepPlace}
          onSubmit={goOnTo(paymentDate)}
          paymentSourceOptions={paymentSourceOptions}
          tracking={{entryPoint, location: 'payment-source', paymentSourceId: values.paymentSourceId}}
        />
      );
    case paymentDate:
      return (
        <EditAutopayPaymentDate
          fieldValid={!fieldErrors.paymentDate}
          formValid={hasViewedSummary}
          onCancel={leaveStep(() => goTo(paymentSource))}
          onSubmit={() => goTo(summary)}
          paymentDate={values.paymentDate}
          tracking={{
            entryPoint,
            location: 'payment-date',
            paymentDate: values.paymentDate?.toISOString(),
          }}
        />
      );
    case disable:
      return (
        <DisableAutopay
          onCancel={() => goTo(summary)}
          onSubmit={turnOff}
          submitting={isSubmitting}
          tracking={{entryPoint, location: 'disable'}}
        />
      );
    default:
      return (
        <EditAutoPaySummary
          amountType={values.amountType}
          customAmount={values.customAmount}
          onCancel={cancelAction}
          onDisable={() => goTo(disable)}
          onSubmit={handleSubmit}
          paymentDate={values.paymentDate}
          paymentSourceLabel={paymentSourceOptions.find(({value}) => value === values.paymentSourceId)?.label}
          routeToFormStep={openPart}
          submitting={isSubmitting}
          tracking={{
            amountType: values.amountType,
            customAmount: values.customAmount,
            entryPoint,
            location: 'summary',
            paymentDate: values.paymentDate?.toISOString() ?? '',
            paymentSourceId: values.paymentSourceId,
          }}
        />
      );
  }
}
