import type {BrowserTab} from './types';

export const browserTab: BrowserTab = {
  async open(address) {
    // The new page gets no hold on this one.
    window.open(address, '_blank', 'noopener,noreferrer');
    return undefined;
  },
  close() {},
};
