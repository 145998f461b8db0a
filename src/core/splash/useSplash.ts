import { createContext, useContext } from 'react';

type Splash = {
  /** Takes the splash off the first screen. Callers wait until the animation has finished. */
  hideSplash: () => void;
  isSplashFinished: boolean;
};

export const SplashContext = createContext<Splash>({
  hideSplash: () => undefined,
  isSplashFinished: false,
});

export const useSplash = () => useContext(SplashContext);
