import {type ComponentType, useEffect} from 'react';
import {deactivateModal} from '#/actions/creators';
import {activeModalSelector, firstModalSelector, isModalDismissibleSelector} from '#/selectors/modals';
import {ModalWrapper} from '#/view/components/sheetParts/Modal';
import {In} from '#/view/components/sheetParts/Portal';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {isModal, modals} from './modals';

/**
 * Shows the modal on top of the store's stack. The back key and Escape close every modal; a tap beside the sheet
 * only those that may be dismissed.
 */
export function ReduxModal() {
  const dispatch = useAppDispatch();
  const name = useAppSelector(activeModalSelector);
  const opening = useAppSelector(firstModalSelector);
  const isDismissible = useAppSelector(isModalDismissibleSelector);
  const isStill = Boolean(useFeatureFlag('USE_REACT_NATIVE_MODAL'));
  const isEmpty = name !== null && !isModal(name);
  // It would only keep the modal beneath from showing.
  useEffect(() => {
    if (isEmpty) dispatch(deactivateModal(name));
  }, [dispatch, isEmpty, name]);
  if (!isModal(name)) return null;

  // A form may be saved after its sheet was closed, and opened again.
  const close = () => dispatch(deactivateModal(name, opening));
  const Content = modals[name] as ComponentType<{cancelAction: () => void}>;
  return (
    <In>
      <ModalWrapper closeModal={close} isDismissible={isDismissible} isStill={isStill} key={name}>
        <Content {...(opening?.data as object)} cancelAction={close} />
      </ModalWrapper>
    </In>
  );
}
