import {type ReactNode, useState} from 'react';
import {createPortal, PortalContext} from './PortalContext';

/** Lets everything inside it draw above the screens, where the `PortalOutlet` stands. */
export function PortalProvider({children}: {children?: ReactNode}) {
  const [portal] = useState(createPortal);
  return <PortalContext.Provider value={portal}>{children}</PortalContext.Provider>;
}
