import {withTimeout} from 'es-toolkit/promise';
import {loadDevelopmentAnswers} from '#/mocks/loadDevelopmentAnswers';
import {shouldMock} from '#/mocks/mockSwitch';
import {logWarning} from '../logger';
import {settings} from '../settings';
import type {LinkOutcome, LinkScript, LinkWidget} from './types';

/** For the script, and once more for the window. */
const TIMEOUT_MS = 10_000;

/** In browsers the window comes with a script of the bank-linking service. */
export const linkWidget: LinkWidget = {
  // An opening tries again, and tells of its failure.
  prepare: () => void loadScript().catch(() => {}),

  async open({receivedRedirectUri, token}) {
    const {create} = await withTimeout(loadScript, TIMEOUT_MS);
    let handler: ReturnType<typeof create> | undefined;
    let finish: (outcome: Omit<LinkOutcome, 'details'>) => void;
    const outcome = new Promise<LinkOutcome>(resolve => {
      finish = linked => resolve({...linked, details: {}});
    });
    const loaded = new Promise<void>((resolve, reject) => {
      handler = create({
        token,
        ...(receivedRedirectUri && {receivedRedirectUri}),
        onLoad: resolve,
        onSuccess: (publicToken, metadata) =>
          finish({institutionName: metadata?.institution?.name, publicToken}),
        onExit(error) {
          if (error) logWarning(`Bank linking ended with ${error.error_code}`);
          finish({publicToken: null});
          // Refused before it was up; afterwards this has no effect.
          reject(new Error(`The bank-linking window did not open: ${error?.error_code ?? 'closed'}`));
        },
      });
    });
    const close = () => handler?.destroy();
    try {
      await withTimeout(() => loaded, TIMEOUT_MS);
    } catch (error) {
      close();
      throw error;
    }
    handler?.open();
    return {outcome, close};
  },
};

let script: Promise<LinkScript> | null = null;

/** Asked for once; after a failure the next call tries again. */
function loadScript(): Promise<LinkScript> {
  script ??= findScript().catch(error => {
    script = null;
    throw error;
  });
  return script;
}

async function findScript(): Promise<LinkScript> {
  if (await shouldMock()) return (await loadDevelopmentAnswers()).getLinkScript();
  return new Promise((resolve, reject) => {
    const element = document.createElement('script');
    element.src = settings.PLAID_LINK_SCRIPT;
    const fail = () => {
      element.remove();
      reject(new Error('The bank-linking script did not load'));
    };
    // A proxy may have sent a page of its own in the place of the script.
    element.onload = () => {
      const {Plaid} = globalThis as {Plaid?: LinkScript};
      if (Plaid) resolve(Plaid);
      else fail();
    };
    element.onerror = fail;
    document.head.append(element);
  });
}
