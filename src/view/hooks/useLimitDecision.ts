import {useEffect, useState} from 'react';
import {getCreditLineUpgrade, startCreditLineUpgradeEvaluation} from '#/actions/requests';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {useAppDispatch, useAppSelector} from './store';
import {useRequest} from './useRequest';

const {EVALUATION_IN_PROGRESS, NOT_STARTED} = CreditLineUpgradeStatus;

/** Once started, the decision takes a moment to show in the offer. One that never does can be asked for again. */
const STARTING_MS = 10_000;
/** The task that follows a decision ends with the page and with a lost connection. No news means that it has. */
const SILENCE_MS = 3000;
/** Whoever still waits then finds the decision when they open the page again. */
const PATIENCE_MS = 120_000;

/** Starts the decision on a higher limit, and tells whether it is under way. */
export function useLimitDecision() {
  const dispatch = useAppDispatch();
  const upgrade = useAppSelector(creditLineUpgradeSelector);
  const {hasFailed, isWaiting, send} = useRequest();
  const [isStarting, setStarting] = useState(false);
  const [waitsSince, setWaitsSince] = useState(() => Date.now());
  const isStarted =
    upgrade?.status === EVALUATION_IN_PROGRESS || (isStarting && upgrade?.status === NOT_STARTED);
  const isUnderWay = isWaiting || isStarted;

  // Each answer brings another record, and so a new wait.
  useEffect(() => {
    if (!isStarted) return undefined;
    const timer = setInterval(() => {
      if (Date.now() < waitsSince + PATIENCE_MS) dispatch(getCreditLineUpgrade());
    }, SILENCE_MS);
    return () => clearInterval(timer);
  }, [dispatch, isStarted, upgrade, waitsSince]);

  const start = () =>
    send(startCreditLineUpgradeEvaluation(), {
      onSuccess() {
        setStarting(true);
        setWaitsSince(Date.now());
        setTimeout(() => setStarting(false), STARTING_MS);
      },
    });
  return {hasFailed: hasFailed && !isUnderWay, isUnderWay, start};
}
