/** Browsers make room for the keyboard by themselves. */
export const useKeyboardHeight = () => 0;
