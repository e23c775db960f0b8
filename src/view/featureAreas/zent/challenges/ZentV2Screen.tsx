/*
 * Stacks the greeting, an offer if there is one, and the challenges, with a congratulations sheet
 * on top when something was newly completed. The hook below links the store to that sheet: names
 * that are due open it, and are then sent off as dismissed. Closing the sheet only hides it, as
 * the marks were already sent on opening.
 */
import {useEffect, useEffectEvent} from 'react';
import {createProductInteraction} from '#/actions/requests';
import {ModalName} from '#/constants/modalNames';
import {productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {isImpersonatingSelector} from '#/selectors/meta';
import {zentLineIncreaseOfferSelector} from '#/selectors/zent';
import {dueCongratulationsSelector} from '#/selectors/zentChallenges';
import {Modal} from '#/view/components/sheetParts/Modal';
import {shallowEqual} from '#/view/hooks/reactRedux';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import {LineIncreaseOfferCard} from '../offer/LineIncreaseOfferCard';
import {WelcomeToZentCard} from './WelcomeToZentCard';
import {ZentChallengeCongratulationsModal} from './ZentChallengeCongratulationsModal';
import {ZentChallengesCard} from './ZentChallengesCard';

const {buttonText, description} = copy.zentv2.challengeCompleteModal.zentPage;

/** The second version of the programme: challenges that bring badges. */
export function ZentV2Screen() {
  const congratulations = useCongratulations();
  const offer = useAppSelector(zentLineIncreaseOfferSelector);
  return (
    <>
      <WelcomeToZentCard />
      {offer && <LineIncreaseOfferCard lineIncreaseOffer={offer} trackingLocation="zent_v2" version="2" />}
      <ZentChallengesCard />
      <Modal modalName={ModalName.zentChallengeCongratulationsModal} visible={congratulations.visible}>
        <ZentChallengeCongratulationsModal
          buttonText={buttonText}
          cancelAction={congratulations.hideModal}
          description={description}
        />
      </Modal>
    </>
  );
}

/** Opens once for each challenge that is done, and once for several at a time. Staff leave no mark. */
function useCongratulations() {
  const dispatch = useAppDispatch();
  // Compared entry by entry, so that an equal list in a new array doesn't run the effect again and
  // reopen the sheet.
  const due = useAppSelector(dueCongratulationsSelector, shallowEqual);
  const isImpersonating = useAppSelector(isImpersonatingSelector);
  const {hideModal, showModal, visible} = useModal();
  // Reads the latest values without making them dependencies: a change of impersonation alone must
  // not open the sheet.
  const congratulate = useEffectEvent(() => {
    showModal();
    if (isImpersonating) return;
    // With two names due, the sheet opens once and two interactions go out.
    for (const name of due) {
      dispatch(createProductInteraction({lastInteractionType: productInteractionTypes.DISMISSED, name}));
    }
  });
  useEffect(() => {
    // An empty list does nothing, so the sheet stays open when the list empties after the marks
    // are sent.
    if (due.length > 0) congratulate();
  }, [due]);
  return {hideModal, visible};
}
