const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

module.exports = defineConfig([
  expo,
  {
    ignores: ['dist/**', '.cache/**', 'android/**', 'ios/**', 'public/**', '**/*.json'],
  },
  {
    // i18next's instance is its default export, whose methods also stand as named exports.
    rules: { 'import/no-named-as-default-member': 'off' },
  },
]);
