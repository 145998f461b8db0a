import type { ViewProps } from 'react-native';

export type TurningProps = ViewProps & {
  /** Milliseconds of one turn. */
  duration: number;
  /** Moves from mark to mark like a watch's hand instead of evenly. */
  steps?: number;
};
