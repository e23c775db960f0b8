import {Platform} from 'react-native';

const listeners = new Set<() => void>();

/** The page of a phone calls this while it scrolls. In the browser the window tells by itself. */
export function pageScrolled(): void {
  for (const listener of listeners) listener();
}

/** Tells when the page has moved behind its window. The result ends that. */
export function onPageScroll(listener: () => void): () => void {
  if (Platform.OS !== 'web') {
    listeners.add(listener);
    return () => listeners.delete(listener);
  }
  window.addEventListener('scroll', listener, {passive: true});
  window.addEventListener('resize', listener);
  return () => {
    window.removeEventListener('scroll', listener);
    window.removeEventListener('resize', listener);
  };
}
