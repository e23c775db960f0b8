import {type ReactNode, useContext, useId, useLayoutEffect} from 'react';
import {PortalContext} from './PortalContext';

/**
 * Draws its children above the screens for as long as it is there itself. They don't see the contexts of the
 * place they come from. Where there is no portal they stay in place.
 */
export function In({children}: {children?: ReactNode}) {
  const portal = useContext(PortalContext);
  const owner = useId();
  // Before the browser paints, and within the same update, or an input up there would lose a letter.
  useLayoutEffect(() => portal?.render(owner, children), [portal, owner, children]);
  useLayoutEffect(() => () => portal?.clear(owner), [portal, owner]);
  return portal ? null : children;
}
