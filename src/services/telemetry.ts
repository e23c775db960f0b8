import {logError} from './logger';
import {
  outsideServices,
  type SegmentInterface,
  type SentryInterface,
  type StorageInterface,
} from './outsideServices';

type Properties = Record<string, unknown>;

/** One analytics event. */
export interface EventLogger {
  /** Sends the event. It returns at once and never fails. */
  record: (properties?: Properties) => void;
}

/** Hands over the clients of the outside services and the storage; called once, while the program loads. */
export function initialize(services: {
  segmentInterface?: SegmentInterface | null;
  sentryInterface?: SentryInterface | null;
  storageInterface: StorageInterface;
}): void {
  Object.assign(outsideServices, services);
}

/** Analytics must never disturb the member: a failure, also one that comes later, is only logged. */
async function attempt(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch (error) {
    logError(error);
  }
}

export const makeEventLogger = (eventName: string): EventLogger => ({
  record: properties => {
    attempt(() => outsideServices.segmentInterface?.track(eventName, properties));
  },
});

/** Tells analytics and error reporting who the member is; error reports carry the identifier only. */
export function setTrackingIdentity({uuid}: {uuid: string}, traits?: Properties): void {
  attempt(() => outsideServices.segmentInterface?.identify(uuid, traits));
  attempt(() => outsideServices.sentryInterface?.setUser({id: uuid}));
}

export function resetTrackingIdentity(): void {
  attempt(() => outsideServices.segmentInterface?.reset());
  attempt(() => outsideServices.sentryInterface?.setUser(null));
}
