import {put, select} from 'typed-redux-saga';
import {deactivateModal} from '#/actions/creators';
import {activeModalSelector, modalsSelector} from '#/selectors/modals';

/** What was begun on a page goes with it: a form for a new address, say, would stay open above any other. */
export function* closeSheets() {
  if (!(yield* select(activeModalSelector))) return;
  for (const {name} of yield* select(modalsSelector)) yield* put(deactivateModal(name));
}
