/*
 * Shows a challenge's badge as a button and owns the sheet that opens from it. The key of the
 * challenge selects both the sheet's content and its modal name from one table, so all challenges
 * share the same way of opening and closing.
 */
import type {ComponentType} from 'react';
import {useWindowDimensions} from 'react-native';
import {ModalName} from '#/constants/modalNames';
import type {ZentChallenge} from '#/selectors/zentChallenges';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Modal} from '#/view/components/sheetParts/Modal';
import {useModal} from '#/view/hooks/useModal';
import type {ChallengeModalProps} from './ChallengeSheet';
import {challengeLooks} from './looks';
import {ZentAutoPayChallengeModal} from './ZentAutoPayChallengeModal';
import {ZentBankLinkingChallengeModal} from './ZentBankLinkingChallengeModal';
import {ZentChallengeBadge} from './ZentChallengeBadge';
import {ZentCreditLimitIncreaseChallengeModal} from './ZentCreditLimitIncreaseChallengeModal';

/** One challenge; pressing it tells more. */
export function ZentChallengeItem({challenge}: {challenge: ZentChallenge}) {
  const {hideModal, showModal, visible} = useModal();
  const {isCompleted, key, progress} = challenge;
  // The table stands further down the module, which works because it is read only during
  // rendering, after the module has loaded.
  const {Content, modalName} = sheets[key];
  const {fontScale} = useWindowDimensions();
  // Only the ring needs words for its percentage: at 40 the label is the title followed by "40%".
  // At 0, or when completed, no label is set.
  const isUnderWay = !isCompleted && progress > 0;
  return (
    <>
      <Touchable
        accessibilityLabel={isUnderWay ? `${challengeLooks[key].title}, ${progress}%` : undefined}
        onPress={showModal}
        style={{width: WIDTH * Math.max(1, fontScale)}}
      >
        <ZentChallengeBadge challenge={challenge} />
      </Touchable>
      <Modal modalName={modalName} visible={visible}>
        <Content cancelAction={hideModal} challenge={challenge} trackingLocation="zent_v2" />
      </Modal>
    </>
  );
}

/**
 * Typed by the challenge keys, so a new key doesn't compile until it has a sheet here.
 */
const sheets: Record<
  ZentChallenge['key'],
  {Content: ComponentType<ChallengeModalProps>; modalName: ModalName}
> = {
  'earn-a-cli': {
    Content: ZentCreditLimitIncreaseChallengeModal,
    modalName: ModalName.zentCreditLimitIncreaseChallengeModal,
  },
  autopay: {Content: ZentAutoPayChallengeModal, modalName: ModalName.zentAutoPayChallengeModal},
  'bank-linking': {
    Content: ZentBankLinkingChallengeModal,
    modalName: ModalName.zentBankLinkingChallengeModal,
  },
};

/** Holds the longest word of a title; larger texts need more room. */
const WIDTH = 96;
