import {useState} from 'react';

/** Whether the pointer is over an element; spread the result onto it. Phones report no pointer, so it stays false. */
export default function useHover() {
  const [hovered, setHovered] = useState(false);
  return {hovered, onMouseEnter: () => setHovered(true), onMouseLeave: () => setHovered(false)};
}
