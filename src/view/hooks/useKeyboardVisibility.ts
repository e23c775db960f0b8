import {useKeyboardHeight} from './useKeyboardHeight';

/** Whether the on-screen keyboard is up. Browsers don't tell, so there it stays false. */
export const useKeyboardVisibility = () => useKeyboardHeight() > 0;
