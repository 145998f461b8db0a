/** Ways out of the app. Each tells whether something opened; none fails. */
export type DeviceLinking = {
  /** Hands an address to the browser or to the app that answers its scheme. */
  openUrl(url: string): Promise<boolean>;
  /** The app's own page in the system settings. */
  openAppSettings(): Promise<boolean>;
  /** Where the device's location services are switched on. */
  openLocationSettings(): Promise<boolean>;
};
