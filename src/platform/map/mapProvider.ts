import { Platform } from 'react-native';
import { PROVIDER_GOOGLE } from 'react-native-maps';

import { buildConfig } from '@/platform/build-config';

/** iOS builds without a key leave Google's library out and have Apple's map. */
export const hasGoogle =
  Platform.OS === 'android' || Boolean(buildConfig.secrets.GOOGLE_MAPS_API_KEY);

export const mapProvider = hasGoogle ? PROVIDER_GOOGLE : undefined;
