import {useEffect} from 'react';
import {createProductInteraction} from '#/actions/requests';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {isInteractionDueSelector} from '#/selectors/productInteractions';
import {logError} from '#/services/logger';
import {AsyncStorage, storageKeys} from '#/services/storage';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';

const dismissal = {
  lastInteractionType: productInteractionTypes.DISMISSED,
  name: productInteractionNames.ZENT_LINE_INCREASE_OFFER_DISMISSED,
};

/** Earlier versions kept on the device which offer the member had put away. The back-end learns of it here. */
export function useStoredDismissal(offerId: number) {
  const dispatch = useAppDispatch();
  const isUnknown = useAppSelector(isUnknownSelector);
  useEffect(() => {
    if (!isUnknown) return;
    AsyncStorage.get(storageKeys.LINE_INCREASE_OFFER_DISMISSED)
      .then(storedId => {
        if (storedId === String(offerId)) dispatch(createProductInteraction(dismissal));
      })
      .catch(error => logError(error));
  }, [dispatch, isUnknown, offerId]);
}

const isUnknownSelector = isInteractionDueSelector(dismissal.name, dismissal.lastInteractionType);
