import {createContext, type ReactNode} from 'react';

interface PortalLayer {
  /** Tells the places that hand something over apart. */
  owner: string;
  component: ReactNode;
}

/** What is drawn above the screens, in the order of its opening. */
export interface Portal {
  /** Draws the component, in the place of what the same owner handed over before. */
  render: (owner: string, component: ReactNode) => void;
  /** Takes away what this owner handed over, and nothing else. */
  clear: (owner: string) => void;
  getLayers: () => readonly PortalLayer[];
  subscribe: (listener: () => void) => () => void;
}

/** Null outside a provider. */
export const PortalContext = createContext<Portal | null>(null);

/** The layers live outside React's state, so that a change draws the outlet anew and not the whole application. */
export function createPortal(): Portal {
  let layers: readonly PortalLayer[] = [];
  const listeners = new Set<() => void>();
  const change = (next: readonly PortalLayer[]) => {
    layers = next;
    for (const listener of listeners) listener();
  };
  return {
    render: (owner, component) => {
      const layer = {owner, component};
      const isOpen = layers.some(other => other.owner === owner);
      change(isOpen ? layers.map(other => (other.owner === owner ? layer : other)) : [...layers, layer]);
    },
    clear: owner => change(layers.filter(layer => layer.owner !== owner)),
    getLayers: () => layers,
    subscribe: listener => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
