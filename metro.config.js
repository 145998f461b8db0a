const path = require('path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser build carries the app's configuration inside, server addresses included, and the bundler's
// cache would otherwise keep those of an earlier start.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { isPublicConfig: true }).exp);

/** Modules that the browser build takes from us, because the package's own web form falls short. */
const webReplacements = {
  // Measures its pages, and so drops their state while another screen covers the tabs.
  'react-native-tab-view': path.join(__dirname, 'src/platform/tab-view/index.web.tsx'),
  // Brings a whole parser of version numbers along.
  'react-native-reanimated/scripts/validate-worklets-version': path.join(
    __dirname,
    'tools/bundler/matchingVersions.js',
  ),
};

/** The gesture package's former browser form, which it still loads beside the present one. */
const isFormerGestureCode = (name) => /^\.\.?\/web_hammer\//.test(name);

/** The gallery shows the kit's components with an entry and routes of its own. */
const entry = process.env.APP_ENTRY === 'gallery' ? './gallery/entry' : './src/entry';

// What the tools write there is no source, and changes while the bundler watches.
config.resolver.blockList = [config.resolver.blockList, /[\\/]\.cache[\\/]/].flat();

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && name in webReplacements) {
    return { type: 'sourceFile', filePath: webReplacements[name] };
  }
  if (platform === 'web' && isFormerGestureCode(name)) return { type: 'empty' };
  return context.resolveRequest(context, name === './src/entry' ? entry : name, platform);
};

module.exports = config;
