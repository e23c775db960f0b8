import {useEffect} from 'react';
import {Platform} from 'react-native';

/** Names the browser's tab, and so its bookmarks and the lines of the back key's list, after the page. */
export function usePageTitle(name: string | undefined): void {
  useEffect(() => {
    if (Platform.OS === 'web' && name) document.title = `${name} · Tovra`;
  }, [name]);
}
