/** Updates of the program that phones take over the air, without the app store. */
export interface OverTheAirUpdates {
  /** Where this build takes its updates from; null without the service. */
  channel: string | null;
  /** The update that runs; null for the program as it was installed. */
  updateId: string | null;
  /** Loads the newest update. The phone refuses one that isn't signed by us. */
  fetch: () => Promise<{isNew: boolean; manifest?: unknown}>;
  /** Starts the application anew, with the update that was fetched. */
  reload: () => Promise<void>;
}
