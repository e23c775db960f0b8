export interface LinkWidgetOptions {
  token: string;
  /** The address that the member came back by from a bank's own sign-in, when this opening finishes it. */
  receivedRedirectUri: string | null;
}

/** The window while it is up. */
export interface LinkWidgetSession {
  /** The public token of the bank that was linked; null when the member left without linking one. */
  publicToken: Promise<string | null>;
  close: () => void;
}

/** The window in which a member signs in at a bank. */
export interface LinkWidget {
  /** Loads what the window needs. After a failure it may be called again. */
  prepare: () => Promise<unknown>;
  /** Answers once the window is up. */
  open: (options: LinkWidgetOptions) => Promise<LinkWidgetSession>;
}
