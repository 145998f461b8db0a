import LottieView from 'lottie-react-native';

import type { AnimationProps } from './types';

/** Plays vector animations. */
export function Animation({
  source,
  autoPlay = true,
  onAnimationFinish,
  ...props
}: AnimationProps) {
  return (
    <LottieView
      // The player types its data by the exporter's full format, which only it needs to know.
      source={source as unknown as React.ComponentProps<typeof LottieView>['source']}
      autoPlay={autoPlay}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onAnimationFinish?.();
      }}
      // Whoever waits for the end must not wait for data that the player can't read.
      onAnimationFailure={() => onAnimationFinish?.()}
      {...props}
    />
  );
}
