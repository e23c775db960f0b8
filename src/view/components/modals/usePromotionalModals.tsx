import {Platform} from 'react-native';
import {getReferFriendLink} from '#/actions/requests';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {isRepricedSelector} from '#/selectors/memberRepricingDecision';
import {productInteractionHasTypeSelector} from '#/selectors/productInteractions';
import {referralLinkSelector} from '#/selectors/user';
import {askForStoreReview} from '#/services/storeReview';
import {Modal} from '#/view/components/sheetParts/Modal';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import {AppFeedbackForm} from './AppFeedback/AppFeedbackForm';
import {AppReview} from './AppReview';
import {LaunchPlayStore} from './AppReview/LaunchPlayStore';
import {useRememberReview} from './AppReview/useRememberReview';
import {ReferFriend} from './ReferFriend';

/**
 * Asks a member who has just had something good for a review, and one who has given it already for a
 * recommendation. The caller places `modals` among its own elements.
 */
export function usePromotionalModals() {
  const dispatch = useAppDispatch();
  const isRepriced = useAppSelector(isRepricedSelector);
  const hasReviewed = useAppSelector(hasReviewedSelector);
  const referralLink = useAppSelector(referralLinkSelector);
  const rememberReview = useRememberReview();
  const referFriend = useModal();
  const review = useModal();
  const feedback = useModal();
  const playStore = useModal();

  const show = () => {
    if (isRepriced) return;
    // Browsers have no store to review the application in.
    if (!hasReviewed && Platform.OS !== 'web') return review.showModal();
    if (!referralLink) dispatch(getReferFriendLink());
    referFriend.showModal();
  };
  const takePraise = () => {
    review.hideModal();
    if (Platform.OS === 'android') playStore.showModal();
    if (Platform.OS !== 'ios') return;
    rememberReview(productInteractionTypes.COMPLETED);
    askForStoreReview();
  };
  const askForReasons = () => {
    review.hideModal();
    feedback.showModal();
  };

  const modals = (
    <>
      <Modal
        closeModal={referFriend.hideModal}
        modalName={ModalName.referFriend}
        visible={referFriend.visible}
      >
        <ReferFriend cancelAction={referFriend.hideModal} />
      </Modal>
      <Modal closeModal={review.hideModal} modalName={ModalName.appReview} visible={review.visible}>
        <AppReview handleNoPress={askForReasons} handleYesPress={takePraise} />
      </Modal>
      <Modal closeModal={feedback.hideModal} modalName={ModalName.appFeedback} visible={feedback.visible}>
        <AppFeedbackForm cancelAction={feedback.hideModal} />
      </Modal>
      <Modal
        closeModal={playStore.hideModal}
        modalName={ModalName.openPlayStorePrompt}
        visible={playStore.visible}
      >
        <LaunchPlayStore cancelAction={playStore.hideModal} />
      </Modal>
    </>
  );
  return {modals, show};
}

const hasReviewedSelector = productInteractionHasTypeSelector(
  productInteractionNames.APP_STORE_REVIEW_MODAL,
  productInteractionTypes.COMPLETED,
);
