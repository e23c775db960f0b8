import {useState} from 'react';
import {now} from '#/constants/dates';
import {willPostTomorrow} from '#/constants/paymentDates';
import {useEverySecond} from '../useEverySecond';

/** The present moment, and whether payments made today have stopped posting today since the component came up. */
export function useConfirmationClock() {
  const [moment, setMoment] = useState(now);
  const [isAfterSameDayCutoffTime, setAfterCutoff] = useState(() => willPostTomorrow());
  useEverySecond(true, () => {
    setMoment(now());
    if (willPostTomorrow()) setAfterCutoff(true);
  });
  return {isAfterSameDayCutoffTime, moment};
}
