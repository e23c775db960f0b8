import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import {accountIdsSelector} from '#/selectors/paymentSources';
import {interruptedPayment} from '#/services/interruptedPayment';
import {setAggregatorState} from '#/services/linkWidget/storage';
import {Card} from '#/view/components/rows/Card';
import {useAppSelector} from '#/view/hooks/store';
import {SelectPaymentSource} from './account/SelectPaymentSource';
import {DatePicker} from './date/DatePicker';
import {FormStep} from './FormStep';
import type {PaymentFormValues} from './SchedulePaymentFormContent';

interface DateAndAccountProps {
  change: (name: keyof PaymentFormValues, value: unknown) => void;
  /** Absent while no account is chosen that can pay. */
  paymentSource?: PaymentSourceAccount;
  values: PaymentFormValues;
}

/** The second step of a payment. */
export function DateAndAccount({
  change,
  paymentSource,
  values: {amount, date, paymentSourceId},
}: DateAndAccountProps) {
  const knownAccounts = useAppSelector(accountIdsSelector);

  const keepPayment = () => {
    interruptedPayment.set({amount, date: date.toISOString(), knownAccounts, paymentSourceId});
    // A bank's own sign-in comes back by this.
    setAggregatorState({route: routerPaths.payments});
  };
  return (
    <FormStep isEntered name={copy.payments.chooseDateAndAccount}>
      <Card>
        <DatePicker projectedPaymentDate={date} setDate={next => change('date', next)} />
        <SelectPaymentSource
          onAddAccount={keepPayment}
          paymentSource={paymentSource}
          setPaymentSourceId={id => change('paymentSourceId', id)}
        />
      </Card>
    </FormStep>
  );
}
