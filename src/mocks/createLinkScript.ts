import type {LinkScript} from '#/services/linkWidget/types';

/**
 * Stands in for the bank-linking service's script: a small dialog asks how the linking shall end. The browser tests
 * send its source to the page in place of the real one, so it uses nothing from outside itself.
 */
export function createLinkScript(returnQuery = ''): LinkScript {
  const returnAddress = `/dashboard-oauth?${returnQuery}&oauth_state_id=development`;
  return {
    create({onExit, onLoad, onSuccess, receivedRedirectUri}) {
      const dialog = document.createElement('dialog');
      dialog.setAttribute('aria-label', 'Linking a bank');
      const endings: Record<string, () => void> = {
        'Link the bank': () => onSuccess('development'),
        'Sign in at the bank': () => location.assign(returnAddress),
        Fail: () => onExit({error_code: 'INSTITUTION_DOWN'}),
        Leave: () => onExit(null),
      };
      for (const [text, end] of Object.entries(endings)) {
        const button = document.createElement('button');
        button.textContent = text;
        button.onclick = end;
        dialog.append(button);
      }
      setTimeout(onLoad);
      return {
        destroy: () => dialog.remove(),
        open() {
          // The member comes back from the bank with everything done.
          if (receivedRedirectUri) return void setTimeout(() => onSuccess('development'), 300);
          document.body.append(dialog);
          dialog.showModal();
        },
      };
    },
  };
}
