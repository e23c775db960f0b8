import {useEffect} from 'react';
import {PAGE_INSET_PROPERTY} from '#/view/styles/pageInset';

/** Tells the sheets, which stand outside the frame, how much of the window the side menu takes. */
export function usePageInset(left: number) {
  useEffect(() => {
    const {style} = document.documentElement;
    style.setProperty(PAGE_INSET_PROPERTY, `${left}px`);
    return () => {
      style.removeProperty(PAGE_INSET_PROPERTY);
    };
  }, [left]);
}
