import {useEffect, useRef} from 'react';
import type {View} from 'react-native';

/** Outlives the frame, which some pages build anew. */
let shownPath: string | undefined;

/**
 * The control that leads to another page mostly goes with its own. The focus then moves to the new page, given the
 * result as `ref`, and screen readers say its name.
 */
export function useFocusOnNewPage(path: string) {
  const page = useRef<View>(null);
  useEffect(() => {
    const isNew = shownPath !== undefined && path !== shownPath;
    shownPath = path;
    const focused = document.activeElement;
    // While the new page is being fetched, the old one is still there, but not drawn.
    const isLost = focused === document.body || focused?.getClientRects().length === 0;
    if (isNew && isLost) (page.current as unknown as HTMLElement | null)?.focus({preventScroll: true});
  }, [path]);
  return page;
}
