import {useState} from 'react';

/**
 * Whether a sheet of the calling component shows, and what opens and closes it. Each opening is closed by its own
 * `hideModal`: a form that is saved after its sheet was closed leaves the next one alone.
 */
export function useModal(initial = {visible: false}) {
  const [opening, setOpening] = useState(initial.visible ? {} : null);
  return {
    hideModal: () => setOpening(current => (current === opening ? null : current)),
    showModal: () => setOpening(current => current ?? {}),
    toggleModal: () => setOpening(opening ? null : {}),
    visible: opening !== null,
  };
}
