import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

type FocusOptions = {
  /** Stay true after the first focus, so that what was shown once remains built. */
  once?: boolean;
  /** Milliseconds between the focus and the flag, for content that must not disturb an animation. */
  delay?: number;
};

export function useIsFocused({ once = false, delay = 0 }: FocusOptions = {}): boolean {
  const [isFocused, setIsFocused] = useState(false);

  useFocusEffect(
    useCallback(() => {
      const show = () => setIsFocused(true);
      const timer = delay > 0 ? setTimeout(show, delay) : show();
      return () => {
        clearTimeout(timer ?? undefined);
        if (!once) setIsFocused(false);
      };
    }, [once, delay]),
  );

  return isFocused;
}
