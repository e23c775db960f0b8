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

/** What the bank-linking window tells of a success or an exit, as the service sends it. */
export type LinkMetadata = Record<string, unknown>;

export interface AggregatorWidgetConfiguration {
  args: {token: string};
}

/**
 * Where the phones' window and the task that links a bank meet: whoever shows the window fills `onOpen`, the task
 * calls it and takes the outcome.
 */
export interface AggregatorWidgetHandle {
  onOpen: (() => void) | null;
  payload: AggregatorWidgetConfiguration | Promise<AggregatorWidgetConfiguration> | null;
  eventHandlers: {
    onSuccess: (publicToken: string, metadata: LinkMetadata) => void;
    onExit: (metadata: LinkMetadata) => void;
  };
}

/** Where the member returns to after a detour through a bank's own sign-in, and the form left half-way. */
export interface AggregatorReturnRecord {
  route: string;
  autopay?: Record<string, unknown>;
}
