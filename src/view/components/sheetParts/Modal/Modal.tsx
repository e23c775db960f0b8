import {type ReactNode, useEffect, useState} from 'react';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {In} from '../Portal/In';
import {ModalWrapper} from './ModalWrapper';

interface ModalProps {
  children?: ReactNode;
  /** Called by the back key, by Escape and by a tap beside the sheet. Without it only the content can close. */
  closeModal?: () => void;
  /** Names the sheet in the reports; mostly one of `ModalName`. */
  modalName: string;
  trackingData?: Record<string, unknown>;
  visible: boolean;
  testID?: string;
}

/** A sheet that the calling screen opens and closes itself; see `useModal`. */
export function Modal({children, closeModal, modalName, testID, trackingData, visible}: ModalProps) {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (visible === isShown) return;
    const event = visible ? analyticsEvents.MODAL_VIEWED : analyticsEvents.MODAL_CLOSED;
    event.record({name: modalName, ...trackingData});
    setShown(visible);
  });

  return isShown ? (
    <In>
      {/* With another name it is another sheet, which takes no rest of the press that ended the one before. */}
      <ModalWrapper closeModal={closeModal} key={modalName} testID={testID}>
        {children}
      </ModalWrapper>
    </In>
  ) : null;
}
