import {useState} from 'react';
import {FormName} from '#/constants/formNames';
import {getMinPaymentDate} from '#/constants/paymentDates';
import {maxPaymentAmountSelector} from '#/selectors/card';
import {dollarsToCents} from '#/services/money';
import {Form, type FormProps} from '#/view/components/atoms/Form';
import {useAppSelector} from '#/view/hooks';
import {
  defaultPaymentSourceIdSelector,
  initialAmountSelector,
  minimumPaymentAmountSelector,
} from './initialValues';
import {type PaymentFormValues, SchedulePaymentFormContent} from './SchedulePaymentFormContent';
import {validateAmount} from './validateAmount';

type SchedulePaymentFormProps = Pick<FormProps<PaymentFormValues>, 'onSubmitSuccess'>;

/** The form of a one-time payment. It proposes what the member owes, and keeps what they have entered. */
export function SchedulePaymentForm({onSubmitSuccess}: SchedulePaymentFormProps) {
  const amount = useAppSelector(initialAmountSelector);
  const paymentSourceId = useAppSelector(defaultPaymentSourceIdSelector);
  const maxAmount = useAppSelector(maxPaymentAmountSelector);
  const minAmount = useAppSelector(minimumPaymentAmountSelector);
  const [start, setStart] = useState(() => ({amount, date: getMinPaymentDate(), paymentSourceId}));
  const isOutdated = amount !== start.amount || paymentSourceId !== start.paymentSourceId;
  return (
    <Form<PaymentFormValues>
      form={FormName.schedulePayment}
      initialValues={start}
      key={`${start.amount} ${start.paymentSourceId}`}
      onSubmitSuccess={onSubmitSuccess}
      submitOnEnter={false}
      validate={values => validateAmount({formAmount: values.amount, maxAmount, minAmount})}
    >
      {form => (
        <SchedulePaymentFormContent
          {...form}
          isButtonDisabled={maxAmount !== null && dollarsToCents(maxAmount) <= 0}
          restart={
            isOutdated ? () => setStart({amount, date: getMinPaymentDate(), paymentSourceId}) : undefined
          }
        />
      )}
    </Form>
  );
}
