interface LinkWidgetOptions {
  token: string;
  /** The address that the member came back by from a bank's own sign-in, when this opening finishes it. */
  receivedRedirectUri: string | null;
  /** Called for each step that the member takes in the window. Browsers tell none. */
  onStep?: (details: LinkDetails) => void;
}

/** What the window tells of itself, without numbers of accounts and tokens: it may be reported. */
export type LinkDetails = Record<string, unknown>;

export interface LinkOutcome {
  /** Stands for the bank that was linked; null when the member left without linking one. */
  publicToken: string | null;
  institutionName?: string;
  details: LinkDetails;
}

/** The window while it is up. */
export interface LinkWidgetSession {
  outcome: Promise<LinkOutcome>;
  close: () => void;
}

/** The window in which a member signs in at a bank. */
export interface LinkWidget {
  /** Fetches ahead what the window needs, so that a press opens it at once. */
  prepare: () => void;
  /** Answers once the window is up. */
  open: (options: LinkWidgetOptions) => Promise<LinkWidgetSession>;
}

interface LinkMetadata {
  institution?: {name: string} | null;
}

/** What the script of the bank-linking service puts on a page. */
export interface LinkScript {
  create: (options: {
    token: string;
    receivedRedirectUri?: string;
    onLoad: () => void;
    onSuccess: (publicToken: string, metadata?: LinkMetadata) => void;
    onExit: (error: {error_code?: string} | null) => void;
  }) => {open: () => void; destroy: () => void};
}

export interface LinkSuccess {
  publicToken: string;
  metadata?: LinkMetadata;
}

export interface LinkExit {
  error?: object;
  metadata?: object;
}

/** What we use of the bank-linking service's package for phones. */
export interface LinkPackage {
  create: (options: {token: string; noLoadingState: boolean}) => void;
  open: (handlers: {onSuccess: (success: LinkSuccess) => void; onExit: (exit?: LinkExit) => void}) => void;
  dismissLink: () => void;
}

/** Where the member returns to after a detour through a bank's own sign-in, and the form left half-way. */
export interface AggregatorReturnRecord {
  route: string;
  autopay?: Record<string, unknown>;
}
