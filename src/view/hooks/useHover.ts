import {useState} from 'react';
import {Platform} from 'react-native';

/** Browsers follow a tap with a mouse that comes and never leaves. */
let isFinger = false;
if (Platform.OS === 'web') {
  const notice = ({pointerType}: PointerEvent) => {
    isFinger = pointerType === 'touch';
  };
  document.addEventListener('pointerover', notice, true);
}

/** Whether the pointer is over an element; spread the result onto it. Phones report no pointer, so it stays false. */
export default function useHover() {
  const [hovered, setHovered] = useState(false);
  return {hovered, onMouseEnter: () => setHovered(!isFinger), onMouseLeave: () => setHovered(false)};
}
