import type {AppAction} from '#/actions/types';
import {analyticsEvents} from '#/constants/analyticsEvents';

/** Records each opening of a modal that the store holds, whether or not it was open already. */
// biome-ignore lint/correctness/useYield: it only records
export function* recordModalViewed({payload: {data, modalName}}: AppAction) {
  analyticsEvents.MODAL_VIEWED.record({name: modalName, triggerLocation: data?.triggerLocation});
}

// biome-ignore lint/correctness/useYield: it only records
export function* recordModalClosed({payload: {modal}}: AppAction) {
  analyticsEvents.MODAL_CLOSED.record({name: modal});
}
