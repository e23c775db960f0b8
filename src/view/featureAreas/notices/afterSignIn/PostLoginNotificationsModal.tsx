import {type ComponentType, useEffect, useEffectEvent, useState} from 'react';
import {markModalAsDismissed} from '#/actions/creators';
import {createProductInteraction} from '#/actions/requests';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';
import {isImpersonatingSelector} from '#/selectors/meta';
import {
  areNoticesDecidedSelector,
  getDueNotices,
  type NoticeAfterSignIn,
} from '#/selectors/noticesAfterSignIn';
import {whenNoSheetIsOpen} from '#/services/openSheets';
import {onDemand} from '#/view/components/loading/onDemand';
import {CardSuspendedModalContent} from '#/view/components/modals/CardSuspended';
import {Modal} from '#/view/components/sheetParts/Modal';
import {useStore} from '#/view/hooks/reactRedux';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';

/** Shows the notices that are due when the home page opens, one after the other, each until it is answered. */
export function PostLoginNotificationsModal() {
  const {getState} = useStore<RootState>();
  const isDecided = useAppSelector(areNoticesDecidedSelector);
  const {hideModal, showModal, visible} = useModal();
  const [notices, setNotices] = useState<NoticeAfterSignIn[] | null>(null);
  const [index, setIndex] = useState(0);
  const rememberDismissal = useRememberDismissal();

  const isWaiting = isDecided && notices === null;
  const showWhenFree = useEffectEvent(() => {
    const due = getDueNotices(getState());
    if (due.length === 0) return setNotices([]);
    // While the next one was fetched, a press would reach the page behind.
    for (const name of due) contents[name].preload?.().catch(() => {});
    return whenNoSheetIsOpen(() => {
      setNotices(getDueNotices(getState()));
      showModal();
    });
  });
  useEffect(() => (isWaiting ? showWhenFree() : undefined), [isWaiting]);

  const name = notices?.[index];
  if (!name) return null;
  const leave = () => {
    hideModal();
    rememberDismissal(name);
  };
  const dismiss = () => {
    if (index + 1 === notices.length) return leave();
    setIndex(index + 1);
    rememberDismissal(name);
  };
  const Content = contents[name];
  return (
    <Modal modalName={name} testID="PostLoginNotificationsModal" visible={visible}>
      <Content dismissModal={dismiss} leaveModal={leave} />
    </Modal>
  );
}

export interface NoticeProps {
  /** Goes on to the next notice. */
  dismissModal: () => void;
  /** For a member who goes elsewhere: the next notice then waits until the home page opens again. */
  leaveModal: () => void;
}

type NoticeContent = ComponentType<NoticeProps> & {preload?: () => Promise<unknown>};

const contents: Record<NoticeAfterSignIn, NoticeContent> = {
  [ModalName.cardSuspendedNotification]: ({dismissModal}) => (
    <CardSuspendedModalContent cancelAction={dismissModal} />
  ),
  [ModalName.bankRelinking]: onDemand(
    async () => (await import('./BankRelinkingModalContent')).BankRelinkingModalContent,
  ),
  [ModalName.incomeUpdate]: onDemand(
    async () => (await import('#/view/components/modals/IncomeUpdate')).IncomeUpdateModalContent,
  ),
};

/** The income form has a memory of its own, which begins when it shows. */
function useRememberDismissal() {
  const dispatch = useAppDispatch();
  const isImpersonating = useAppSelector(isImpersonatingSelector);
  return (name: NoticeAfterSignIn) => {
    if (name === ModalName.bankRelinking && !isImpersonating) {
      dispatch(
        createProductInteraction({
          lastInteractionType: productInteractionTypes.DISMISSED,
          name: productInteractionNames.BANK_RELINKING_MODAL_DISMISSED,
        }),
      );
    }
    dispatch(markModalAsDismissed(name));
  };
}
