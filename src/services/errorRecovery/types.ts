/** Remembers over a restart that an error has ended the application. */
export interface ErrorRecovery {
  /** Marks every fatal error from now on, before the platform ends the application. */
  watch: () => void;
  /** Whether a fatal error ended the last run. Only the first question of a run is answered. */
  wasRestarted: () => boolean;
}
