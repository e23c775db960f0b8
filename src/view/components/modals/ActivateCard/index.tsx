import {useEffect, useState} from 'react';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {cardSelector} from '#/selectors/card';
import {shouldShowZwotActivationSelector} from '#/selectors/memberRepricingDecision';
import {productInteractionHasTypeSelector} from '#/selectors/productInteractions';
import {DismissKeyboardWrapper, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {useAppSelector} from '#/view/hooks/store';
import {ActivationModalContent} from './ActivationModalContent';
import {ActivationVmqModalContent} from './ActivationVmqModalContent';

/** Activates a new card by its digits. Members whose programme has changed are first asked whether it has come. */
export function ActivateCardModal({cancelAction}: {cancelAction: () => void}) {
  const isOfNewProgram = useAppSelector(shouldShowZwotActivationSelector);
  const hasReceivedCard = useAppSelector(hasReceivedCardSelector);
  const isWaiting = useAppSelector(state => cardSelector(state).canBeActivated) === true;
  const [hasWaited] = useState(isWaiting);
  useEffect(() => {
    // The answer to an earlier opening of this sheet may come late.
    if (hasWaited && !isWaiting) cancelAction();
  }, [cancelAction, hasWaited, isWaiting]);
  const Content = isOfNewProgram && !hasReceivedCard ? ActivationVmqModalContent : ActivationModalContent;
  return (
    <ModalSheet>
      <DismissKeyboardWrapper>
        <Content dismissModal={cancelAction} />
      </DismissKeyboardWrapper>
    </ModalSheet>
  );
}

const hasReceivedCardSelector = productInteractionHasTypeSelector(
  productInteractionNames.VMQ_MEMBER_VIEWED_ANIMATION_MODAL,
  productInteractionTypes.COMPLETED,
);
