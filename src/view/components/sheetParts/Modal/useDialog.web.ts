import {type Ref, useEffect, useEffectEvent, useRef, useState} from 'react';
import type {View} from 'react-native';
import {lastPressedControl} from '#/view/components/press/unmeantPresses';
import type {UseDialog} from './types';

interface Opener {
  control: Element;
  /** The control before it, to find the place when it is gone. */
  previous?: Element;
}

/** The last one is on top. */
const openDialogs: HTMLElement[] = [];

/**
 * What had the focus before each dialog, oldest first. A dialog that gives way to another takes its button along,
 * so the earlier ones are kept to return to.
 */
let openers: Opener[] = [];

/** In the browser the focus moves into the sheet, stays there and returns; Escape closes it. */
export const useDialog: UseDialog = close => {
  const ref = useRef<HTMLElement>(null);
  // Read while drawing, since an input of the sheet may take the focus as soon as it exists.
  const [opener] = useState(findOpener);
  const takeKey = useEffectEvent((event: KeyboardEvent) => {
    const dialog = ref.current;
    if (!dialog || dialog !== openDialogs.at(-1)) return;
    // Windows of the platform, such as a list of choices, may stand above the sheet.
    const isElsewhere = event.target !== document.body && !dialog.contains(event.target as Node);
    if (isElsewhere || event.isComposing) return;
    if (event.key === 'Escape') close?.();
    if (event.key === 'Tab') keepFocusIn(dialog, event);
  });

  useEffect(() => {
    const dialog = ref.current;
    if (!dialog) return undefined;
    openers = openers.filter(({control}) => control.isConnected && control !== opener.control);
    openers.push(opener);
    openDialogs.push(dialog);
    holdPage();
    nameByHeading(dialog);
    // The button that led to the next step is gone with its own.
    const keepFocus = () => {
      const isLost = document.activeElement === document.body && dialog === openDialogs.at(-1);
      if (isLost) dialog.focus({preventScroll: true});
    };
    let focusTimer: ReturnType<typeof setTimeout> | undefined;
    // Sheets with several steps have as many headings.
    const steps = new MutationObserver(() => {
      nameByHeading(dialog);
      // A field that is left may change the sheet before the next one has the focus.
      clearTimeout(focusTimer);
      focusTimer = setTimeout(keepFocus);
    });
    steps.observe(dialog, {characterData: true, childList: true, subtree: true});
    if (!dialog.contains(document.activeElement)) dialog.focus({preventScroll: true});
    // On its way down, since text inputs don't let a key out again.
    document.addEventListener('keydown', takeKey, true);
    return () => {
      document.removeEventListener('keydown', takeKey, true);
      steps.disconnect();
      clearTimeout(focusTimer);
      openDialogs.splice(openDialogs.indexOf(dialog), 1);
      holdPage();
      if (document.activeElement === document.body) returnFocus();
    };
  }, [opener]);

  return {'aria-modal': true, ref: ref as unknown as Ref<View>, role: 'dialog', tabIndex: -1};
};

/** Safari gives no focus to a button that is pressed. */
function findOpener(): Opener {
  const focused = (document.activeElement ?? document.body) as HTMLElement;
  const pressed = lastPressedControl();
  const wasPressed = focused.tabIndex < 0 && pressed instanceof Element && pressed.isConnected;
  const control = wasPressed ? pressed : focused;
  const controls = controlsBeside(control);
  return {control, previous: controls[controls.indexOf(control) - 1]};
}

/** What opened the dialog may be gone with it, as a canceled payment is; on another page all around it is, too. */
function returnFocus() {
  const top = openDialogs.at(-1);
  const place = top ?? document.body;
  const goal = openers.map(findGoal).findLast(element => element !== place && place.contains(element));
  ((goal ?? top ?? document.querySelector('[role="main"]')) as HTMLElement | null)?.focus({
    preventScroll: true,
  });
}

/** The control itself, or what stands in its place now, or can be pressed in its place. */
function findGoal({control, previous}: Opener): Element | null {
  const isThere = control.isConnected && !control.matches(':disabled');
  if (isThere || !previous?.isConnected) return control;
  const controls = controlsBeside(previous);
  return controls[controls.indexOf(previous) + 1] ?? null;
}

/** The page behind does not scroll, nor does it move when its scroll bar goes: the place stays, as dim as the page. */
function holdPage() {
  const {clientWidth, style} = document.documentElement;
  const isHeld = openDialogs.length > 0;
  const hasBar = window.innerWidth > clientWidth;
  if (isHeld && !style.overflow && hasBar) {
    Object.assign(style, {backgroundColor: 'gray', scrollbarGutter: 'stable'});
  }
  if (!isHeld) Object.assign(style, {backgroundColor: '', scrollbarGutter: ''});
  style.overflow = isHeld ? 'hidden' : '';
}

/** Until its heading has come, the sheet is called by the spinner in its place. */
function nameByHeading(dialog: HTMLElement) {
  const heading = dialog.querySelector('h1, h2, h3, [role="heading"]');
  const spinner = dialog.querySelector('[role="progressbar"]');
  const name = heading?.textContent || spinner?.getAttribute('aria-label');
  if (name) dialog.setAttribute('aria-label', name);
}

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex]';

/** What the Tab key stops at, in its order. */
const controlsIn = (place: Element) =>
  [...place.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    control => control.tabIndex >= 0 && !control.matches(':disabled') && !control.closest('[inert]'),
  );

/** The controls of the page or sheet that one stands on. */
const controlsBeside = (control: Element): Element[] =>
  controlsIn(control.closest('[role="main"], [role="dialog"]') ?? document.body);

/** Behind the last control the Tab key starts anew. The focus may stand on none of them, but on a day between two. */
function keepFocusIn(dialog: HTMLElement, event: KeyboardEvent) {
  const controls = controlsIn(dialog);
  const focused = document.activeElement!;
  const ahead = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  const hasNext = controls.some(control => focused.compareDocumentPosition(control) & ahead);
  if (hasNext && dialog.contains(focused)) return;
  event.preventDefault();
  controls.at(event.shiftKey ? -1 : 0)?.focus();
}
