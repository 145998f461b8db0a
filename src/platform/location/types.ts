/** A place in degrees. */
export type Coordinates = { latitude: number; longitude: number };

export type PositionFix = { coords: Coordinates };

export type DeviceLocation = {
  /** Whether the device's location services are on, for every app. */
  isServiceOn(): Promise<boolean>;
  /** One present position, precise enough for a neighbourhood; fails when there is none. */
  getPosition(): Promise<PositionFix>;
};
