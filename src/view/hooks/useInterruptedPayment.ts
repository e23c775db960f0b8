import {useEffect, useState} from 'react';
import {type InterruptedPayment, interruptedPayment} from '#/services/interruptedPayment';

/** The payment that waits for another bank account; null if there is none, undefined until that is known. */
export function useInterruptedPayment(): InterruptedPayment | null | undefined {
  const [payment, setPayment] = useState<InterruptedPayment | null>();
  useEffect(() => {
    interruptedPayment.get().then(setPayment);
  }, []);
  return payment;
}
