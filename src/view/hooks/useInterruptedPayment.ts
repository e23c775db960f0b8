import {useEffect, useState} from 'react';
import {type InterruptedPayment, interruptedPayment} from '#/services/interruptedPayment';

/** The payment that waits for another bank account; null if there is none, undefined until that is known. */
export function useInterruptedPayment() {
  const [payment, setPayment] = useState<InterruptedPayment | null>();
  useEffect(() => {
    interruptedPayment.get().then(setPayment);
  }, []);
  const forget = () => {
    setPayment(null);
    interruptedPayment.clear();
  };
  return {forget, payment};
}
