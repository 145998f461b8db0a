import type { LaunchScreen } from './types';

/** The page brings its own picture, the splash's first (`public/index.html`). */
export const launchScreen: LaunchScreen = {
  keep: () => undefined,
  hide: () => document.getElementById('launch')?.remove(),
};
