import {createContext} from 'react';

interface ScrollLock {
  isScrollLocked: boolean;
  setScrollLock: (isLocked: boolean) => void;
}

/** Lets a control that is being dragged hold the page still. Outside a page that scrolls there is nothing to hold. */
export const ScrollLockContext = createContext<ScrollLock>({isScrollLocked: false, setScrollLock: () => {}});
