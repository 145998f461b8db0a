/**
 * Animated functions carry their own source text and its map for the phones' second thread. Browsers
 * have no such thread, so their bundle leaves that out.
 */
const workletsForBrowsers = () => ({
  plugins: [
    ['react-native-worklets/plugin', { omitNativeOnlyData: true, disableSourceMaps: true }],
  ],
});

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.caller((caller) => caller?.bundler === 'jest');
  return {
    plugins: isTest ? ['./tools/jest/lateImports.js'] : [],
    presets: isWeb
      ? [workletsForBrowsers, ['babel-preset-expo', { worklets: false, reanimated: false }]]
      : ['babel-preset-expo'],
  };
};
