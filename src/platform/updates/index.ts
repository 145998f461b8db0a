import * as Updates from 'expo-updates';

import type { ReloadScreen, UpdateRuntime } from './types';

const reloadOptions = ({ backgroundColor, imageUri, imageSize }: ReloadScreen) => ({
  reloadScreenOptions: {
    backgroundColor,
    fade: true,
    spinner: { enabled: false },
    ...(imageUri && { image: { url: imageUri, width: imageSize, height: imageSize } }),
  },
});

export const updateRuntime: UpdateRuntime = {
  channel: Updates.channel || undefined,
  updateId: Updates.isEmbeddedLaunch ? undefined : (Updates.updateId ?? undefined),
  check: async () => ({ isAvailable: (await Updates.checkForUpdateAsync()).isAvailable }),
  download: async () => void (await Updates.fetchUpdateAsync()),
  reload: (screen) => Updates.reloadAsync(screen && reloadOptions(screen)),
  onNothingNewer: (listener) => {
    let wasChecking = false;
    const subscription = Updates.addUpdatesStateChangeListener(({ context }) => {
      const hasAnswered = wasChecking && !context.isChecking && !context.checkError;
      wasChecking = context.isChecking;
      if (hasAnswered && !context.isUpdateAvailable) listener();
    });
    return () => subscription.remove();
  },
};
