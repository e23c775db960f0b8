import {useState} from 'react';

/** Whether a sheet of the calling component shows, and what opens and closes it. */
export function useModal(initial = {visible: false}) {
  const [visible, setVisible] = useState(initial.visible);
  return {
    hideModal: () => setVisible(false),
    showModal: () => setVisible(true),
    toggleModal: () => setVisible(!visible),
    visible,
  };
}
