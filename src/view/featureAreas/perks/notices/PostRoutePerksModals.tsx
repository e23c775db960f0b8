import {type ComponentType, useEffect, useEffectEvent, useState} from 'react';
import {createProductInteraction, updateProductInteraction} from '#/actions/requests';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';
import {isImpersonatingSelector} from '#/selectors/meta';
import {currentModalSelector} from '#/selectors/modals';
import {
  arePerksNoticesDecidedSelector,
  cashbackTierUnlockedInteractionSelector,
  getDuePerksNotices,
  type PerksNotice,
} from '#/selectors/perksNotices';
import {productInteractionSelector} from '#/selectors/productInteractions';
import {whenNoSheetIsOpen} from '#/services/openSheets';
import {Modal} from '#/view/components/sheetParts/Modal';
import {useStore} from '#/view/hooks/reactRedux';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import {CashbackTierUnlocked} from './CashbackTierUnlocked';
import {PerksEarned} from './PerksEarned';
import {PerksIntro} from './PerksIntro';

/**
 * Shows the notices that are due when the page opens, one after the other. Each is remembered as soon as it shows,
 * except for members of the staff, who would otherwise take it from the member: they see it once a visit.
 */
export function PostRoutePerksModals() {
  const dispatch = useAppDispatch();
  const {getState} = useStore<RootState>();
  const isDecided = useAppSelector(arePerksNoticesDecidedSelector);
  const {hideModal, showModal, visible} = useModal();
  const [shown, setShown] = useState<readonly PerksNotice[]>([]);

  const showNext = useEffectEvent(() => {
    const findNext = () => getDuePerksNotices(getState()).find(name => !shown.includes(name));
    if (!isDecided || visible || currentModalSelector(getState()) || !findNext()) return undefined;
    return whenNoSheetIsOpen(() => {
      const next = findNext();
      if (!next) return;
      setShown([...shown, next]);
      showModal();
      const record = recordOf(next, getState());
      if (record && !isImpersonatingSelector(getState())) dispatch(record);
    });
  });
  // Only the page's opening and the end of a notice are moments for the next one.
  useEffect(() => showNext(), [isDecided, visible]);

  const name = shown.at(-1);
  const Content = name && contents[name];
  return Content ? (
    <Modal closeModal={hideModal} modalName={name} visible={visible}>
      <Content cancelAction={hideModal} />
    </Modal>
  ) : null;
}

const contents: Record<PerksNotice, ComponentType<{cancelAction: () => void}>> = {
  [ModalName.cashbackTierUnlocked]: CashbackTierUnlocked,
  [ModalName.perksEarned]: PerksEarned,
  [ModalName.perksIntro]: PerksIntro,
};

/** The request by which the back-end remembers that the member has seen a notice. */
function recordOf(notice: PerksNotice, state: RootState) {
  const lastInteractionType = productInteractionTypes.COMPLETED;
  if (notice === ModalName.cashbackTierUnlocked) {
    const name = cashbackTierUnlockedInteractionSelector(state);
    return name && createProductInteraction({lastInteractionType, name});
  }
  if (notice === ModalName.perksIntro) {
    return createProductInteraction({lastInteractionType, name: productInteractionNames.PERKS_WELCOME});
  }
  const name = productInteractionNames.PERKS_MONTHLY_EARNED_STATUS;
  const uuid = productInteractionSelector(name)(state)?.uuid;
  // One whose creation has not been answered has no identifier yet.
  return uuid
    ? updateProductInteraction({lastInteractionType, name, uuid})
    : createProductInteraction({lastInteractionType, name});
}
