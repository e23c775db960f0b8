import type {BrowserFormProps} from './types';

/**
 * Lets password managers see which fields belong together. Some submit a form that they have filled in; the
 * browser itself must never send it, since the password would end up in the address of the page.
 */
export const BrowserForm = ({children, onSubmit}: BrowserFormProps) => (
  <form
    method="post"
    noValidate
    onSubmit={event => {
      event.preventDefault();
      onSubmit();
    }}
    style={{display: 'contents'}}
  >
    {children}
  </form>
);
