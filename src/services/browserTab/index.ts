import {dismissBrowser, openBrowserAsync} from 'expo-web-browser';
import {Platform} from 'react-native';
import type {BrowserTab} from './types';

const PLAIN = {enableBarCollapsing: true, enableDefaultShareMenuItem: false, showTitle: false};

export const browserTab: BrowserTab = {
  async open(address, look) {
    try {
      const {type} = await openBrowserAsync(address, {showInRecents: true, ...(look === 'plain' && PLAIN)});
      return type;
    } finally {
      // iOS would refuse the next page while it still counts this one as open.
      if (Platform.OS === 'ios') await dismissBrowser();
    }
  },
  close() {
    if (Platform.OS === 'ios') dismissBrowser().catch(() => {});
  },
};
