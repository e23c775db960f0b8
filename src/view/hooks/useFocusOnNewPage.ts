import {useEffect, useRef} from 'react';
import {Platform, type View} from 'react-native';

/**
 * The control that leads to another page mostly goes with its own, as the login form does. The focus then moves to the
 * new page, given the result as `ref`, and screen readers say its name.
 */
export function useFocusOnNewPage(pathOrName: string) {
  const page = useRef<View>(null);
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const focused = document.activeElement;
    // While the new page is being fetched, the old one is still there, but not drawn.
    const isLost = focused === document.body || focused?.getClientRects().length === 0;
    // Who has only loaded the page begins at its top.
    const isLedHere = navigator.userActivation?.hasBeenActive !== false;
    if (isLedHere && isLost) (page.current as unknown as HTMLElement | null)?.focus({preventScroll: true});
  }, [pathOrName]);
  return page;
}
