export interface HistoryLocation {
  pathname: string;
  /** The query with its "?", or the empty text. */
  search: string;
}

/** The steps of the member that the platform itself can go back over. */
export interface NavigationHistory {
  readonly location: HistoryLocation;
  push: (address: string) => void;
  /** Puts another address in the place of the present one. */
  replace: (address: string) => void;
  /** Tells where each step back or forward leads, not of pushes. The result ends that. */
  listen: (handler: (location: HistoryLocation) => void) => () => void;
}
