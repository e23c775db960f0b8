/** What the back-end sends along with a notice, for the application rather than the member. */
export type NoticeData = Record<string, unknown>;

/** The phone's service for notices that the back-end sends. */
export interface PushNotifications {
  /** False in the browser, which has no such service. */
  isAvailable: boolean;
  /** Whether the member has allowed notices. */
  isPermissionGranted: () => Promise<boolean>;
  /** Asks the member; true when notices are allowed. */
  requestPermission: () => Promise<boolean>;
  /** The address of this device for the back-end. */
  getToken: () => Promise<string>;
  /** Shows notices also while the application is in use, without a sound. */
  showInForeground: () => void;
  /** Tells of notices that the member taps, also of the one that opened the application. The result ends that. */
  listenToTaps: (handler: (data: NoticeData) => void) => () => void;
}
