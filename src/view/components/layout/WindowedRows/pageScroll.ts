import {Platform} from 'react-native';

const listeners = new Set<() => void>();

/** Pages and sheets of a phone call this while they scroll. In the browser the window tells by itself. */
export function pageScrolled(): void {
  for (const listener of listeners) listener();
}

/** Tells when the page, or the sheet above it, has moved behind its window. The result ends that. */
export function onPageScroll(listener: () => void): () => void {
  if (Platform.OS !== 'web') {
    listeners.add(listener);
    return () => listeners.delete(listener);
  }
  // A sheet scrolls by itself, and its events come down from the window but never up to it.
  window.addEventListener('scroll', listener, {capture: true, passive: true});
  window.addEventListener('resize', listener);
  // The sheet of a list has come up.
  window.addEventListener('animationend', listener);
  return () => {
    window.removeEventListener('scroll', listener, {capture: true});
    window.removeEventListener('resize', listener);
    window.removeEventListener('animationend', listener);
  };
}
