import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './types';

const loadPlayer = () => import('lottie-web/build/player/lottie_light');

/** Every start plays the splash, so its player comes while the market is still being looked up. */
const firstLoad = loadPlayer();
firstLoad.catch(() => undefined);

/** Plays vector animations. */
export function Animation({
  source,
  autoPlay = true,
  loop = true,
  resizeMode = 'contain',
  style,
  onLayout,
  onAnimationFinish,
}: AnimationProps) {
  const stage = useRef<View>(null);
  const tellLayout = useEffectEvent(() => onLayout?.());
  const tellFinish = useEffectEvent(() => onAnimationFinish?.());

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;

    const play = async () => {
      const { default: lottie } = await firstLoad.catch(loadPlayer);
      if (isGone) return;
      animation = lottie.loadAnimation({
        // In the browser a view is an element.
        container: stage.current as unknown as Element,
        // The player writes into its data; another one may play the same.
        animationData: structuredClone(source),
        autoplay: autoPlay,
        loop,
        rendererSettings: {
          preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      });
      animation.addEventListener('complete', () => tellFinish());
      tellLayout();
    };
    play().catch(() => {
      // Whoever waits must not wait for a player that couldn't be loaded.
      tellLayout();
      tellFinish();
    });

    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [source, autoPlay, loop, resizeMode]);

  return <View aria-hidden ref={stage} style={style} />;
}
