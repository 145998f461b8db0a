import { useEffect, useState } from 'react';

import { animate } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/hooks/useAnimatedValue';

type Fade = { isVisible: boolean; duration?: number; delay?: number };

/** Keeps an element drawn until it has faded out: draw it while `visible`, with `opacity`. */
export function useAnimatedVisibility({ isVisible, duration = 200, delay = 0 }: Fade) {
  const opacity = useAnimatedValue(0);
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    animate(opacity, isVisible ? 1 : 0, { duration, delay });
    if (isVisible) return undefined;
    const fadedOut = setTimeout(() => setIsDrawn(false), delay + duration);
    return () => clearTimeout(fadedOut);
  }, [isVisible, duration, delay, opacity]);

  return { visible: isDrawn, opacity };
}
