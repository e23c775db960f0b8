import type {LinkScript} from '#/services/linkWidget/types';

/**
 * Stands in for the bank-linking service's script: it asks how the linking shall end, in a window that is made as
 * theirs is, of a frame over the whole page and of styles written into it. The browser tests send its source to the
 * page in place of the real one, so it uses nothing from outside itself.
 */
export function createLinkScript(returnQuery = ''): LinkScript {
  const returnAddress = `/dashboard-oauth?${returnQuery}&oauth_state_id=development`;
  const style = document.createElement('style');
  style.textContent =
    '.bank-linking {background: white; border: 0; height: 100%; inset: 0; position: fixed; width: 100%; z-index: 9999999}';
  document.head.append(style);
  return {
    create({onExit, onLoad, onSuccess, receivedRedirectUri}) {
      const endings: Record<string, () => void> = {
        'Link the bank': () => onSuccess('development'),
        'Sign in at the bank': () => location.assign(returnAddress),
        Fail: () => onExit({error_code: 'INSTITUTION_DOWN'}),
        Leave: () => onExit(null),
      };
      const frame = document.createElement('iframe');
      frame.className = 'bank-linking';
      frame.title = 'Linking a bank';
      frame.setAttribute('style', 'display: none');
      frame.onload = () => {
        for (const [text, end] of Object.entries(endings)) {
          const button = document.createElement('button');
          button.textContent = text;
          button.onclick = end;
          frame.contentDocument?.body.append(button);
        }
        setTimeout(onLoad);
      };
      document.body.append(frame);
      return {
        destroy: () => frame.remove(),
        open() {
          // The member comes back from the bank with everything done.
          if (receivedRedirectUri) setTimeout(() => onSuccess('development'), 300);
          else frame.setAttribute('style', 'display: block');
        },
      };
    },
  };
}
