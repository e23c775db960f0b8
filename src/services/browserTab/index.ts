import {dismissBrowser, getCustomTabsSupportingBrowsersAsync, openBrowserAsync} from 'expo-web-browser';
import {AppState, Platform} from 'react-native';
import {isOwnAddress} from '../deepLinks';
import {logError} from '../logger';
import {noteOwnWindow} from '../ownWindow';
import type {BrowserTab} from './types';

const PLAIN = {enableBarCollapsing: true, enableDefaultShareMenuItem: false, showTitle: false};

export const browserTab: BrowserTab = {
  async open(address, look) {
    const noteClosed = noteOwnWindow();
    try {
      const {type} = await openBrowserAsync(address, {
        browserPackage: await findBrowserFor(address),
        showInRecents: true,
        ...(look === 'plain' && PLAIN),
      });
      // Android tells at once that the page is open, and never that it was closed.
      if (Platform.OS === 'android') whenBack(noteClosed);
      else noteClosed();
      return type;
    } catch (error) {
      noteClosed();
      throw error;
    } finally {
      // iOS would refuse the next page while it still counts this one as open.
      if (Platform.OS === 'ios') await dismissBrowser();
    }
  },
  close() {
    if (Platform.OS === 'ios') dismissBrowser().catch(() => {});
  },
};

function whenBack(callback: () => void) {
  const subscription = AppState.addEventListener('change', status => {
    if (status !== 'active') return;
    subscription.remove();
    callback();
  });
}

/** Android gives addresses of our web site back to this application, unless a browser is named. */
async function findBrowserFor(address: string): Promise<string | undefined> {
  if (Platform.OS !== 'android' || !isOwnAddress(address)) return undefined;
  try {
    const {browserPackages, preferredBrowserPackage} = await getCustomTabsSupportingBrowsersAsync();
    return preferredBrowserPackage ?? browserPackages[0];
  } catch (error) {
    logError(error, 'Looking for a browser');
    return undefined;
  }
}
