import type { StyleProp, ViewStyle } from 'react-native';

/** Lottie animation data, as exported: the player alone looks inside. */
export type AnimationData = { w: number; h: number; fr: number; op: number; layers: unknown[] };

export type AnimationProps = {
  source: AnimationData;
  /** Plays by itself once shown, unless told otherwise. */
  autoPlay?: boolean;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain';
  /** The first picture stands, or none will come. */
  onLayout?: () => void;
  onAnimationFinish?: () => void;
};
