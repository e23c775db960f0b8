import {useState} from 'react';
import {In} from '../Portal/In';
import {DrawerWindow, type DrawerWindowProps} from './DrawerWindow';

type DrawerProps = Omit<DrawerWindowProps, 'onHidden'>;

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
