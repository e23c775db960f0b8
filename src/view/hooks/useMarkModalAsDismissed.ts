import {markModalAsDismissed} from '#/actions/creators';
import type {ModalName} from '#/constants/modalNames';
import {useAppDispatch} from './store';

/** Remembers for the rest of the run that the member has dismissed a modal, so that it isn't offered again. */
export function useMarkModalAsDismissed(modalName: ModalName) {
  const dispatch = useAppDispatch();
  return {
    markModalAsDismissed: () => {
      dispatch(markModalAsDismissed(modalName));
    },
  };
}
