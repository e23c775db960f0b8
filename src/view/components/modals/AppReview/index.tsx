import {copy} from '#/copy/copy';
import {BirdQuestion} from './BirdQuestion';

interface AppReviewProps {
  handleNoPress: () => void;
  handleYesPress: () => void;
}

const TRACKING_LOCATION = 'are_you_enjoying_tovra_modal';

/** Members who enjoy the application are led to its store, the others to the feedback form. */
export const AppReview = ({handleNoPress, handleYesPress}: AppReviewProps) => (
  <BirdQuestion
    cancelProps={{
      label: copy.appReview.explain,
      onPress: handleNoPress,
      testID: 'app-review-modal-no-button',
      tracking: {location: TRACKING_LOCATION, trigger: 'no'},
    }}
    question={copy.areYouEnjoyingTovra}
    submitProps={{
      label: copy.appReview.enjoy,
      onPress: handleYesPress,
      sends: true,
      tracking: {location: TRACKING_LOCATION, trigger: 'yes'},
    }}
    testID="app-review-modal"
  />
);
