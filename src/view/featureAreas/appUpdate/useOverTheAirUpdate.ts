import {useState} from 'react';
import {setRoute} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {routerPaths} from '#/constants/routerPaths';
import {getAuthTokenIfValid} from '#/services/authToken';
import {logError} from '#/services/logger';
import {updates} from '#/services/updates';
import {useAppDispatch} from '#/view/hooks/store';

/** Updates the program without the app store. It fails when no update could be fetched. */
export function useOverTheAirUpdate() {
  const dispatch = useAppDispatch();
  const [isApplyingUpdate, setIsApplyingUpdate] = useState(false);

  async function updateOverTheAir() {
    setIsApplyingUpdate(true);
    try {
      const {isNew, manifest} = await updates.fetch();
      if (isNew) {
        updates.reload().catch(error => logError(error, 'Applying the over-the-air update failed'));
        analyticsEvents.FORCED_UPDATE.ATTEMPTED_TO_FORCE_UPDATE_JS_LAYER.record({manifest});
      } else {
        const token = await getAuthTokenIfValid();
        dispatch(setRoute(token ? routerPaths.overview : routerPaths.login));
      }
    } catch (error) {
      logError(error, 'Fetching the over-the-air update failed');
      throw error;
    } finally {
      setIsApplyingUpdate(false);
    }
  }

  return {isApplyingUpdate, updateOverTheAir};
}
