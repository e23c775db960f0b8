import {useEffect, useEffectEvent, useState} from 'react';
import {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {copy} from '#/copy/copy';
import type {ScheduledPayment} from '#/reducers/root/scheduledPayments';
import {scheduledPaymentsArraySelector} from '#/selectors/scheduledPayments';
import type {InterruptedPayment} from '#/services/interruptedPayment';
import {Spacing} from '#/view/components/layout/Spacing';
import {ScheduledPaymentSheets} from '#/view/components/modals/ScheduledPaymentReport/ScheduledPaymentSheets';
import {FeedbackWidget} from '#/view/components/widgets/FeedbackWidget';
import {useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import {useStopwatch} from '#/view/hooks/useStopwatch';
import {SchedulePaymentForm} from './SchedulePaymentForm';

interface PaymentSchedulerProps {
  /** The payment to go on with, as the page opens. */
  interrupted: InterruptedPayment | null;
  /** Called as soon as the form has it. It must not come back once it is paid. */
  onTaken: () => void;
}

/** Takes payments, one after another. Each shows its details once made, from which it can be canceled again. */
export function PaymentScheduler({onTaken, ...props}: PaymentSchedulerProps) {
  const [interrupted] = useState(props.interrupted);
  const take = useEffectEvent(onTaken);
  useEffect(() => take(), []);
  const [paymentCount, setPaymentCount] = useState(0);
  const [paymentId, setPaymentId] = useState<ScheduledPayment['paymentId']>();
  const listed = useAppSelector(scheduledPaymentsArraySelector).find(one => one.paymentId === paymentId);
  const details = useModal();
  const [payment, setPayment] = useState(listed);
  // One for today may be on its way, and off the list, before its details have been read. Once closed, they don't come
  // back for one that is canceled by then.
  if (listed !== payment && (listed || !details.visible)) setPayment(listed);
  const {resetTimer, trackTimeSpent} = useStopwatch();

  /** There is no result to show when the member had left the confirmation. */
  const finish = (result: unknown) => {
    trackTimeSpent('time-to-submit-payment-ppr');
    resetTimer();
    // A new form, without the confirmation that still stands over the old one. Then the details have the room.
    setPaymentCount(count => count + 1);
    if (!result) return;
    setTimeout(() => {
      setPayment(undefined);
      setPaymentId((result as ScheduledPayment).paymentId);
      details.showModal();
    });
  };
  return (
    <>
      <SchedulePaymentForm
        interrupted={paymentCount === 0 ? interrupted : null}
        key={paymentCount}
        onSubmitSuccess={finish}
      />
      <Spacing top={2}>
        <FeedbackWidget
          source={AppFeedbackSource.PAYMENTS}
          subtitle={copy.payments.feedback}
          title={copy.payments.feedbackModalTitle}
          trackingLocation="feedback-widget-payments"
        />
      </Spacing>
      <ScheduledPaymentSheets details={details} payment={payment} />
    </>
  );
}
