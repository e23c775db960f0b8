import {type RefObject, useEffect} from 'react';
import type {View} from 'react-native';

/**
 * A notice that is put away takes its button along, and the focus with it. The focus then moves to what follows the
 * notice, so that keys and screen readers go on from there. A button that can't be pressed any more loses the focus,
 * too, which then moves to what holds it.
 */
export function useFocusAfterRemoval(page: RefObject<View | null>) {
  useEffect(() => {
    const place = page.current as unknown as HTMLElement;
    let focused: EventTarget | null = null;
    const remember = ({target}: FocusEvent) => {
      focused = target;
    };
    const observer = new MutationObserver(changes => {
      const disabled = changes.find(({target, type}) => type === 'attributes' && target === focused)?.target;
      if ((disabled as HTMLButtonElement | undefined)?.disabled) focusOn(disabled!.parentElement!);
      if (document.activeElement !== document.body) return;
      const gap = changes.find(({removedNodes}) =>
        [...removedNodes].some(node => node.contains(focused as Node | null)),
      );
      if (gap) focusOn((gap.nextSibling ?? gap.previousSibling ?? place) as HTMLElement);
    });
    place.addEventListener('focusin', remember);
    observer.observe(place, {attributeFilter: ['disabled'], childList: true, subtree: true});
    return () => {
      place.removeEventListener('focusin', remember);
      observer.disconnect();
    };
  }, [page]);
}

/** Only controls take the focus by themselves. */
function focusOn(element: HTMLElement) {
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({preventScroll: true});
}
