import Constants from 'expo-constants';

import type { BuildConfig } from './types';

const manifest = Constants.expoConfig;

/** The part of `app.config.ts` that ships inside the app. */
export const manifestConfig: BuildConfig = {
  version: manifest?.version,
  androidVersionCode: manifest?.android?.versionCode,
  secrets: (manifest?.extra?.secrets as BuildConfig['secrets'] | undefined) ?? {},
};
