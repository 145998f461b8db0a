/** Ways out of the app. Each tells whether something opened; none fails. */
export type DeviceLinking = {
  /**
   * Hands an address to the browser or to the app that answers its scheme. A browser that opens no further
   * page, as long after the user's last press, may go there in the app's place when `canReplaceApp`.
   */
  openUrl(url: string, options?: { canReplaceApp?: boolean }): Promise<boolean>;
  /** The app's own page in the system settings. */
  openAppSettings(): Promise<boolean>;
  /** Where the device's location services are switched on. */
  openLocationSettings(): Promise<boolean>;
};
