import {logWarning} from '../logger';
import {settings} from '../settings';
import type {LinkWidget, LinkWidgetSession} from './types';

interface LinkHandler {
  open: () => void;
  destroy: () => void;
}

/** What the script of the bank-linking service puts on the page. */
interface LinkScript {
  create: (options: {
    token: string;
    receivedRedirectUri?: string;
    onLoad: () => void;
    onSuccess: (publicToken: string) => void;
    onExit: (error: {error_code?: string} | null) => void;
  }) => LinkHandler;
}

const OPENING_TIMEOUT_MS = 10_000;

let script: Promise<LinkScript> | null = null;

const loadScript = () =>
  new Promise<LinkScript>((resolve, reject) => {
    const element = document.createElement('script');
    element.src = settings.PLAID_LINK_SCRIPT;
    element.onload = () => resolve((globalThis as unknown as {Plaid: LinkScript}).Plaid);
    element.onerror = () => {
      element.remove();
      script = null;
      reject(new Error('The bank-linking script did not load'));
    };
    document.head.append(element);
  });

function prepare(): Promise<LinkScript> {
  script ??= loadScript();
  return script;
}

export const linkWidget: LinkWidget = {
  prepare,

  async open({token, receivedRedirectUri}) {
    const {create} = await prepare();
    return new Promise<LinkWidgetSession>((resolve, reject) => {
      let finish: (publicToken: string | null) => void;
      const publicToken = new Promise<string | null>(resolveToken => {
        finish = resolveToken;
      });
      const giveUp = (reason: string) => {
        clearTimeout(timeout);
        reject(new Error(`The bank-linking window did not open: ${reason}`));
      };
      const timeout = setTimeout(() => {
        handler.destroy();
        giveUp('no answer');
      }, OPENING_TIMEOUT_MS);

      const handler = create({
        token,
        ...(receivedRedirectUri && {receivedRedirectUri}),
        onLoad: () => {
          clearTimeout(timeout);
          handler.open();
          resolve({publicToken, close: () => handler.destroy()});
        },
        onSuccess: token => finish(token),
        onExit: error => {
          if (error) {
            logWarning(`Bank linking ended with ${error.error_code}`);
          }
          // Refused before it was up; afterwards this has no effect.
          giveUp(error?.error_code ?? 'closed');
          finish(null);
        },
      });
    });
  },
};
