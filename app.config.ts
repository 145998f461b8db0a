import type { ExpoConfig } from 'expo/config';

import googleServices from './src/assets/firebase/google-services.json';

const brandPurple = '#773BEB';

/** Runtime keys that a build supplies through its environment; `.env.example` explains each. */
const secretNames = [
  'APP_STORE_ID',
  'IS_LOCAL',
  'BUILD_ENV',
  'BASE_URL',
  'BASE_URL_JP',
  'GEO_URL',
  'WEB_URL',
  'WEB_API_URL',
  'TRUSTED_WEB_ORIGINS',
  'PAYMENT_WEB_URL',
  'AMPLITUDE_API_KEY',
  'SENDBIRD_APP_ID',
  'SENDBIRD_APP_ID_JP',
  'CHAT_SERVICE_URL',
  'LIQUID_EKYC_KEY',
  'LIQUID_APPLICANT_API_URL',
  'LIQUID_APPLICANT_SCRIPT_URL',
  'BRAZE_API_KEY',
  'BRAZE_ENDPOINT',
  'BUGSNAG_API_KEY',
  'SINGULAR_API_KEY',
  'SINGULAR_APP_SECRET',
  'SINGULAR_SHORT_LINK_SUFFIX',
  'SMS_SENDER_NUMBER',
  'STATSIG_APP_SECRET',
  'CHANNEL_TALK_PLUGIN_KEY',
  'CHANNEL_TALK_WORKFLOW_IDS',
  'GOOGLE_MAPS_API_KEY',
  'MAP_TILES_URL',
  'EXTERNAL_SITES',
  'EXTERNAL_IDS',
  'BUSINESS_INFO',
  'UPDATE_CHANNEL',
] as const;

/** What opens test accounts stays out of builds for the public, where anybody could read it. */
const labSecretNames = ['DEVELOPER_CODE'] as const;
const hasLab = ['development', 'preview'].includes(process.env.UPDATE_CHANNEL ?? '');

const secrets = Object.fromEntries(
  [...secretNames, ...(hasLab ? labSecretNames : [])].flatMap((name) =>
    process.env[name] ? [[name, process.env[name]]] : [],
  ),
);

/** What iOS shows when it asks for a permission, by its key in the app's property list. */
const permissionTexts = {
  NSCameraUsageDescription: {
    ko: '프로필 사진을 찍거나 본인 확인을 할 때 카메라를 사용해요.',
    ja: 'プロフィール写真の撮影や本人確認のためにカメラを使用します。',
  },
  NSContactsUsageDescription: {
    ko: '아는 사람에게 내 프로필이 보이지 않도록 연락처를 확인해요.',
    ja: '知り合いにプロフィールが表示されないよう、連絡先を確認します。',
  },
  NSLocationWhenInUseUsageDescription: {
    ko: '가까이 있는 친구를 소개하고 거리를 표시하기 위해 위치를 사용해요.',
    ja: '近くのお相手のご紹介と、距離の表示に位置情報を使用します。',
  },
  NSMicrophoneUsageDescription: {
    ko: '본인 확인 영상을 촬영할 때 마이크를 사용해요.',
    ja: '本人確認の動画を撮影する際にマイクを使用します。',
  },
  // The support messenger and web pages offer to save a picture; without a text the app would crash.
  NSPhotoLibraryAddUsageDescription: {
    ko: '상담 채팅이나 웹페이지의 사진을 저장하기 위해 사진 보관함을 사용해요.',
    ja: 'サポートチャットやウェブページの画像を保存するために写真ライブラリを使用します。',
  },
  NSPhotoLibraryUsageDescription: {
    ko: '프로필과 게시글에 올릴 사진을 고를 수 있도록 사진에 접근해요.',
    ja: 'プロフィールや投稿に使う写真を選ぶために写真へアクセスします。',
  },
  NSUserTrackingUsageDescription: {
    ko: '나에게 맞는 소식과 광고를 받아볼 수 있어요.',
    ja: 'あなたに合ったお知らせや広告をお届けするために使用します。',
  },
};

/** Why a web page asks a user who shares only the area for the exact place, by the purpose's name on iPhones. */
const preciseLocationTexts = {
  ko: { PreciseLocation: '내 위치를 정확하게 확인하기 위해 이번 한 번만 정확한 위치를 사용해요.' },
  ja: { PreciseLocation: '現在地を正しく確認するため、今回のみ正確な位置情報を使用します。' },
};

const permissionTextsIn = (language: 'ko' | 'ja') =>
  Object.fromEntries(Object.entries(permissionTexts).map(([key, texts]) => [key, texts[language]]));

/** Its links open the app, which has them resolved by the attribution service. */
function getAttributionHost(): string | undefined {
  try {
    const { attributionLink } = JSON.parse(process.env.EXTERNAL_SITES ?? '{}') as {
      attributionLink?: string;
    };
    return attributionLink && new URL(attributionLink).hostname;
  } catch {
    return undefined;
  }
}

const attributionHost = getAttributionHost();
/** What Android's settings call the notifications that the app shows. */
const notificationTexts = (name: string) => ({ expo_notifications_fallback_channel_name: name });

// A setting that is left blank counts as none.
const mapKey = process.env.GOOGLE_MAPS_API_KEY || undefined;
/** Android's map ends the app when there is no key at all; with any text it stays empty. */
const noMapKey = 'none';
const updatesUrl = process.env.UPDATES_URL;

const config: ExpoConfig = {
  name: '톨반',
  slug: 'tolvane',
  version: '1.0.0',
  scheme: 'mirvo',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/images/icon.png',
  backgroundColor: '#FCFCFC',
  locales: {
    ko: {
      ios: { ...permissionTextsIn('ko'), ...preciseLocationTexts.ko },
      android: notificationTexts('알림'),
    },
    ja: {
      ios: {
        CFBundleDisplayName: 'ソルヴァン',
        ...permissionTextsIn('ja'),
        ...preciseLocationTexts.ja,
      },
      android: { app_name: 'ソルヴァン', ...notificationTexts('お知らせ') },
    },
  },
  ios: {
    bundleIdentifier: 'com.mirvo.tolvane',
    googleServicesFile: './src/assets/firebase/GoogleService-Info.plist',
    supportsTablet: false,
    // Only the system's own encryption and that of HTTPS.
    config: { usesNonExemptEncryption: false },
    associatedDomains: attributionHost ? [`applinks:${attributionHost}`] : undefined,
    infoPlist: {
      CFBundleAllowMixedLocalizations: true,
      CFBundleDevelopmentRegion: 'ko',
      ...permissionTextsIn('ko'),
      NSLocationTemporaryUsageDescriptionDictionary: preciseLocationTexts.ko,
    },
  },
  android: {
    package: 'com.mirvo.tolvane',
    versionCode: 1,
    googleServicesFile: './src/assets/firebase/google-services.json',
    // Web pages get no sound from the microphone without it.
    permissions: ['android.permission.MODIFY_AUDIO_SETTINGS'],
    // The app reads phone numbers and never changes a contact.
    blockedPermissions: ['android.permission.WRITE_CONTACTS'],
    intentFilters: attributionHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['DEFAULT', 'BROWSABLE'],
            data: { scheme: 'https', host: attributionHost },
          },
        ]
      : undefined,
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
      {
        root: process.env.APP_ENTRY === 'gallery' ? './gallery/routes' : './src/routes',
        sitemap: false,
      },
    ],
    [
      'expo-splash-screen',
      {
        backgroundColor: brandPurple,
        image: './src/assets/images/splash-icon.png',
        imageWidth: 160,
      },
    ],
    // The typeface itself is loaded at start, under the names that the styles use.
    'expo-font',
    'expo-image',
    'expo-localization',
    'expo-updates',
    'expo-web-browser',
    ['expo-secure-store', { faceIDPermission: false }],
    // No default channel here: Firebase declares its own, and the two would collide.
    [
      'expo-notifications',
      {
        icon: './src/assets/images/notification-icon.png',
        color: brandPurple,
        enableBackgroundRemoteNotifications: true,
      },
    ],
    [
      'expo-location',
      {
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    'expo-contacts',
    [
      'expo-media-library',
      // The gallery itself offers to allow more photos.
      { granularPermissions: ['photo'], preventAutomaticLimitedAccessAlert: true },
    ],
    'expo-image-picker',
    // Its Swift packages can't be linked statically, its pods can.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/analytics',
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/messaging',
    // Waits for its key, which the app hands over at run time.
    [
      '@braze/expo-plugin',
      {
        enableBrazeIosPush: true,
        enableFirebaseCloudMessaging: true,
        firebaseCloudMessagingSenderId: googleServices.project_info.project_number,
      },
    ],
    'singular-react-native',
    './tools/native/withAttributionLinks',
    './tools/native/withFreshLinks',
    './tools/native/withSupportMessenger',
    './tools/native/withLibraryManifest',
    'expo-iap',
    [
      'react-native-maps',
      { androidGoogleMapsApiKey: mapKey ?? noMapKey, iosGoogleMapsApiKey: mapKey },
    ],
    [
      'react-native-permissions',
      {
        iosPermissions: [
          'AppTrackingTransparency',
          'Camera',
          'Contacts',
          'LocationAccuracy',
          'LocationWhenInUse',
          'Microphone',
          'Notifications',
          'PhotoLibrary',
        ],
      },
    ],
    [
      'expo-build-properties',
      {
        // iOS 27 ends an app at launch that doesn't live in scenes.
        ios: { useFrameworks: 'static', enableSceneSupport: true },
        // The support messenger publishes its Android library here alone.
        android: { extraMavenRepos: ['https://maven.channel.io/maven2'] },
      },
    ],
  ],
  experiments: { reactCompiler: true },
  updates: updatesUrl
    ? {
        url: updatesUrl,
        requestHeaders: { 'expo-channel-name': process.env.UPDATE_CHANNEL ?? 'production' },
      }
    : { enabled: false },
  runtimeVersion: { policy: 'appVersion' },
  extra: { secrets },
};

export default config;
