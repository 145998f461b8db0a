import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The platform's own screen that covers the app while it starts. */
export const launchScreen = {
  keep: () => void preventAutoHideAsync().catch(() => undefined),
  hide: () => void hideAsync().catch(() => undefined),
};
