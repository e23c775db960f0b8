import {runtimeFlags} from '../runtimeFlags';
import type {LinkWidget} from './types';

/** On phones the application shows the window itself: it listens on the handle and tells the outcome by it. */
export const linkWidget: LinkWidget = {
  prepare: async () => {},

  async open({token}) {
    const handle = runtimeFlags.Plaid;
    if (!handle?.onOpen) {
      throw new Error('Nobody shows the bank-linking window');
    }
    handle.payload = {args: {token}};
    const publicToken = new Promise<string | null>(resolve => {
      handle.eventHandlers = {onSuccess: resolve, onExit: () => resolve(null)};
    });
    handle.onOpen();
    return {publicToken, close: () => {}};
  },
};
