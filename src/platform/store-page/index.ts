import { applicationId } from 'expo-application';
import { Linking, Platform } from 'react-native';

import { buildConfig } from '@/platform/build-config';

const address = () =>
  Platform.select({
    android: `market://details?id=${applicationId}`,
    default: `itms-apps://apps.apple.com/app/id${buildConfig.secrets.APP_STORE_ID ?? ''}`,
  });

/** Opens the app's page in the platform's store; answers whether it did. */
export async function openStorePage(): Promise<boolean> {
  try {
    await Linking.openURL(address());
    return true;
  } catch {
    return false;
  }
}
