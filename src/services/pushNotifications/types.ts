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
}
