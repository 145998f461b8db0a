import { Linking, Platform } from 'react-native';

import type { DeviceLinking } from './types';

const LOCATION_SOURCES = 'android.settings.LOCATION_SOURCE_SETTINGS';

async function hasOpened(open: () => Promise<unknown>): Promise<boolean> {
  try {
    await open();
    return true;
  } catch {
    return false;
  }
}

export const deviceLinking: DeviceLinking = {
  openUrl: (url) => hasOpened(() => Linking.openURL(url)),
  openAppSettings: () => hasOpened(() => Linking.openSettings()),
  openLocationSettings: () =>
    hasOpened(() =>
      Platform.OS === 'android' ? Linking.sendIntent(LOCATION_SOURCES) : Linking.openSettings(),
    ),
};

export type { DeviceLinking } from './types';
