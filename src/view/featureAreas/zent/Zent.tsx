/*
 * Decides what the Zent route shows. Hooks read two feature flags' worth of state, namely the flag
 * itself and how the fetch of all flags went, together with what the store knows of the member;
 * the returns below then go from failure through waiting to one of two screens. A switched-off
 * flag doesn't change what is returned here, but sends the member to the overview route.
 */
import {useEffect} from 'react';
import {setRoute} from '#/actions/creators';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {routerPaths} from '#/constants/routerPaths';
import {isZentDecidedSelector, isZentOnSelector} from '#/selectors/zent';
import {zentVersionSelector} from '#/selectors/zentChallenges';
import {LoadingSkeleton} from '#/view/components/loading/LoadingSkeleton';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {useScreenViewedEvent} from '#/view/hooks/useScreenViewedEvent';
import {ZentV2Screen} from './challenges/ZentV2Screen';
import {useIncreaseConfetti} from './useIncreaseConfetti';
import {ZentV1Screen} from './ZentV1Screen';

/** The Zent tab, in the version of the programme that the member takes part in. */
export function Zent() {
  const dispatch = useAppDispatch();
  // Strictly compared with false: a flag that has no value yet must not redirect.
  const isTurnedOff = useFeatureFlag('ZENT') === false;
  const haveFlagsFailed = useFetchStatus('getFeatureFlags') === FETCH_STATUS.FAIL;
  const isOn = useAppSelector(isZentOnSelector);
  const isDecided = useAppSelector(isZentDecidedSelector);
  const version = useAppSelector(zentVersionSelector);
  useScreenViewedEvent(routerPaths.zent);
  useIncreaseConfetti();
  useEffect(() => {
    if (isTurnedOff) dispatch(setRoute(routerPaths.overview));
  }, [dispatch, isTurnedOff]);

  // Without the flags nobody knows whether the member takes part, and nothing of the programme is read.
  if (haveFlagsFailed && !isOn) return <ErrorCard />;
  // Comes after the error check, since a member still undecided after failed flags would otherwise
  // see the skeleton instead of the error.
  if (!isDecided) return <LoadingSkeleton />;
  return version === 'zentV2' || version === 'zentV2Challenges' ? <ZentV2Screen /> : <ZentV1Screen />;
}
