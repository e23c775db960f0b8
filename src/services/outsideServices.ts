/** The analytics client. */
export interface SegmentInterface {
  identify: (userId: string, traits?: Record<string, unknown>) => unknown;
  reset: () => unknown;
  screen: (name: string, properties?: Record<string, unknown>) => unknown;
  track: (event: string, properties?: Record<string, unknown>) => unknown;
  /** Tells who is identified. */
  user: {get: () => unknown};
}

/** What we use of the error-reporting client; its packages for phones and for the web both have it. */
export interface SentryInterface {
  captureException: (error: unknown, hint?: {extra?: Record<string, unknown>}) => unknown;
  captureMessage: (message: string, level: 'warning') => unknown;
  setUser: (user: {id?: string} | null) => unknown;
}

/** Where the session token and the bank-linking return record are kept. */
export interface StorageInterface {
  get: (key: string) => Promise<string | null>;
  set: (key: string, value: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
}

interface OutsideServices {
  segmentInterface: SegmentInterface | null;
  sentryInterface: SentryInterface | null;
  storageInterface: StorageInterface | null;
}

/** The clients that start-up hands over; `telemetry` sets them. Without one, its calls do nothing. */
export const outsideServices: OutsideServices = {
  segmentInterface: null,
  sentryInterface: null,
  storageInterface: null,
};
