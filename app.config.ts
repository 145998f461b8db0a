import type { ExpoConfig } from 'expo/config';

const brandPurple = '#773BEB';

/** Runtime keys that a build supplies through its environment; `.env.example` explains each. */
const secretNames = [
  'IS_LOCAL',
  'BUILD_ENV',
  'BASE_URL',
  'BASE_URL_JP',
  'GEO_URL',
  'WEB_URL',
  'WEB_API_URL',
  'PAYMENT_WEB_URL',
  'AMPLITUDE_API_KEY',
  'SENDBIRD_APP_ID',
  'SENDBIRD_APP_ID_JP',
  'LIQUID_EKYC_KEY',
  'LIQUID_APPLICANT_API_URL',
  'LIQUID_APPLICANT_SCRIPT_URL',
  'BUGSNAG_API_KEY',
  'SINGULAR_API_KEY',
  'SINGULAR_APP_SECRET',
  'SINGULAR_SHORT_LINK_SUFFIX',
  'STATSIG_APP_SECRET',
  'CHANNEL_TALK_PLUGIN_KEY',
  'CHANNEL_TALK_WORKFLOW_IDS',
  'UPDATE_CHANNEL',
] as const;

const secrets = Object.fromEntries(
  secretNames.flatMap((name) => (process.env[name] ? [[name, process.env[name]]] : [])),
);

const config: ExpoConfig = {
  name: '톨반',
  slug: 'tolvane',
  version: '1.0.0',
  scheme: 'mirvo',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/images/icon.png',
  backgroundColor: '#FCFCFC',
  ios: {
    bundleIdentifier: 'com.mirvo.tolvane',
    googleServicesFile: './src/assets/firebase/GoogleService-Info.plist',
    supportsTablet: false,
  },
  android: {
    package: 'com.mirvo.tolvane',
    versionCode: 1,
    googleServicesFile: './src/assets/firebase/google-services.json',
    adaptiveIcon: {
      backgroundColor: brandPurple,
      foregroundImage: './src/assets/images/android-icon-foreground.png',
      backgroundImage: './src/assets/images/android-icon-background.png',
      monochromeImage: './src/assets/images/android-icon-monochrome.png',
    },
  },
  web: { output: 'single', favicon: './src/assets/images/favicon.png' },
  plugins: [
    [
      'expo-router',
      { root: process.env.APP_ENTRY === 'gallery' ? './gallery/routes' : './src/routes' },
    ],
    [
      'expo-splash-screen',
      {
        backgroundColor: brandPurple,
        image: './src/assets/images/splash-icon.png',
        imageWidth: 160,
      },
    ],
  ],
  experiments: { reactCompiler: true },
  runtimeVersion: { policy: 'appVersion' },
  extra: { secrets },
};

export default config;
