/** One duration in milliseconds, or pauses and vibrations in turn, a pause first. */
export type VibrationPattern = number | number[];

export type DeviceVibration = {
  /** Plays the pattern once, or until `cancel` when `repeat` is set. */
  vibrate(pattern: VibrationPattern, repeat: boolean): void;
  cancel(): void;
};
