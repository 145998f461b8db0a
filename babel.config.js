/**
 * Animated functions carry their own source text and its map for the phones' second thread. Browsers
 * have no such thread, so their bundle leaves that out.
 */
const workletsForBrowsers = () => ({
  plugins: [
    ['react-native-worklets/plugin', { omitNativeOnlyData: true, disableSourceMaps: true }],
  ],
});

const importsAsRequires = './tools/bundler/importsAsRequires.js';

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // Jest runs without the flag for `import()`.
  const isTest = api.caller((caller) => caller?.bundler === 'jest');
  return {
    presets: isWeb
      ? [workletsForBrowsers, ['babel-preset-expo', { worklets: false, reanimated: false }]]
      : ['babel-preset-expo'],
    plugins: [
      // The chat service's package loads itself in pieces, and what those share would land in the
      // browser's first page.
      [importsAsRequires, isTest ? {} : { package: '@sendbird/chat' }],
    ],
  };
};
