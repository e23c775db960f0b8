import {dismissBrowser, openBrowserAsync} from 'expo-web-browser';
import {Platform} from 'react-native';
import type {BrowserTab} from './types';

export const browserTab: BrowserTab = {
  async open(address) {
    try {
      await openBrowserAsync(address, {showInRecents: true});
    } finally {
      // iOS would refuse the next page while it still counts this one as open.
      if (Platform.OS === 'ios') await dismissBrowser();
    }
  },
  close() {
    if (Platform.OS === 'ios') dismissBrowser().catch(() => {});
  },
};
