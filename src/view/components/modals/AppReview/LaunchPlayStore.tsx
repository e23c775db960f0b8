import {productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {askForStoreReview} from '#/services/storeReview';
import {BirdQuestion} from './BirdQuestion';
import {useRememberReview} from './useRememberReview';

const TRACKING_LOCATION = 'launch_play_store_modal';

/** Asks members of Android before the store does. */
export function LaunchPlayStore({cancelAction}: {cancelAction: () => void}) {
  const rememberReview = useRememberReview();
  return (
    <BirdQuestion
      cancelProps={{
        label: copy.appReview.noThanks,
        onPress: () => {
          rememberReview(productInteractionTypes.DISMISSED);
          cancelAction();
        },
        sends: true,
        tracking: {location: TRACKING_LOCATION, trigger: 'no'},
      }}
      question={copy.appReview.rateOnPlayStore}
      submitProps={{
        label: copy.appReview.rate,
        onPress: () => {
          rememberReview(productInteractionTypes.COMPLETED);
          askForStoreReview();
          cancelAction();
        },
        sends: true,
        tracking: {location: TRACKING_LOCATION, trigger: 'yes'},
      }}
    />
  );
}
