const { AndroidConfig, withAndroidManifest, withAndroidStyles } = require('expo/config-plugins');

const CROPPER_THEME = 'CropperTheme';

/** Without it the cropper's buttons lie below the status bar, where newer systems take the taps. */
const cropperStyles = {
  'android:fitsSystemWindows': 'true',
  'android:windowLightStatusBar': 'true',
};

/** What the app changes about activities and services that its libraries declare. */
const changes = {
  activity: {
    'android:name': 'com.yalantis.ucrop.UCropActivity',
    'android:theme': `@style/${CROPPER_THEME}`,
    'tools:replace': 'android:theme',
  },
  // Only one service hears of new push tokens, and the app shows every message itself.
  service: {
    'android:name': 'com.braze.push.BrazeFirebaseMessagingService',
    'tools:node': 'remove',
  },
};

function changeLibraries({ modResults, ...config }) {
  const manifest = AndroidConfig.Manifest.ensureToolsAvailable(modResults);
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
  for (const [kind, attributes] of Object.entries(changes)) {
    const others = (application[kind] ?? []).filter(
      ({ $ }) => $['android:name'] !== attributes['android:name'],
    );
    application[kind] = [...others, { $: attributes }];
  }
  return { ...config, modResults: manifest };
}

function addCropperTheme({ modResults, ...config }) {
  const parent = { name: CROPPER_THEME, parent: 'Theme.AppCompat.Light.NoActionBar' };
  const styles = Object.entries(cropperStyles).reduce(
    (xml, [name, value]) =>
      AndroidConfig.Styles.assignStylesValue(xml, { add: true, parent, name, value }),
    modResults,
  );
  return { ...config, modResults: styles };
}

module.exports = function withLibraryManifest(config) {
  return withAndroidStyles(withAndroidManifest(config, changeLibraries), addCropperTheme);
};
