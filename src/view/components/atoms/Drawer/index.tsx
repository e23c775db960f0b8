import {type ReactNode, useState} from 'react';
import {In} from '../Portal/In';
import {DrawerWindow} from './DrawerWindow';

export interface DrawerProps {
  /** Stands under the two buttons; new at each opening. */
  children?: ReactNode;
  isOpen: boolean;
  /** Called by the button, the back key and Escape. */
  onCancel: () => void;
  onConfirm: () => void;
}

/** A panel at the lower edge with "Cancel" and "Done". Its caller opens and closes it. */
export function Drawer({isOpen, ...props}: DrawerProps) {
  const [isVisible, setVisible] = useState(isOpen);
  if (isOpen && !isVisible) setVisible(true);
  return isVisible ? (
    <In>
      <DrawerWindow {...props} isOpen={isOpen} onHidden={() => setVisible(false)} />
    </In>
  ) : null;
}
