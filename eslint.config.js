const typescript = require('@typescript-eslint/eslint-plugin');
const expo = require('eslint-config-expo/flat');
const { defineConfig } = require('eslint/config');

const local = require('./tools/eslint');

const typescriptFiles = ['**/*.ts', '**/*.tsx'];
const tests = ['**/*.test.ts', '**/*.test.tsx', '**/__tests__/**', 'tools/jest/**'];

/** A warning that may stay is a warning that nobody reads. */
const withoutWarnings = (configs) =>
  configs.map((config) => ({
    ...config,
    ...(config.rules && { rules: mapValues(config.rules, asError) }),
  }));

const mapValues = (record, change) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

const asError = (setting) => {
  const [severity, ...options] = Array.isArray(setting) ? setting : [setting];
  const strict = severity === 'warn' || severity === 1 ? 'error' : severity;
  return options.length > 0 ? [strict, ...options] : strict;
};

const typedRules = Object.assign(
  {},
  ...typescript.configs['flat/recommended-type-checked'].map(({ rules }) => rules),
);

module.exports = defineConfig([
  {
    ignores: ['dist/**', '.cache/**', '.expo/**', 'android/**', 'ios/**', 'public/**', '**/*.json'],
  },
  { linterOptions: { reportUnusedDisableDirectives: 'error' } },
  ...withoutWarnings(expo),
  {
    rules: {
      // The type checker does these better, and in a fraction of the time.
      'import/namespace': 'off',
      'import/named': 'off',
      'import/no-unresolved': 'off',
      'import/export': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-duplicates': 'error',
      'react/display-name': 'off',
      'object-shorthand': 'error',
      'prefer-const': 'error',
    },
  },
  {
    files: ['**/*.js', '**/*.mjs'],
    languageOptions: { globals: { __dirname: 'readonly', Buffer: 'readonly' } },
  },
  {
    files: typescriptFiles,
    languageOptions: {
      parserOptions: { projectService: true, tsconfigRootDir: __dirname },
    },
    rules: {
      ...typedRules,
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/switch-exhaustiveness-check': [
        'error',
        { considerDefaultExhaustiveForUnions: true },
      ],
      '@typescript-eslint/no-misused-promises': [
        'error',
        // A handler such as `onPress` may be asynchronous when the function sees to its own failures.
        { checksVoidReturn: { attributes: false } },
      ],
      '@typescript-eslint/restrict-template-expressions': ['error', { allowNumber: true }],
      '@typescript-eslint/no-unused-vars': [
        'error',
        { args: 'after-used', argsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      // A table and the type of its names may share one name.
      '@typescript-eslint/no-redeclare': 'off',
      '@typescript-eslint/prefer-promise-reject-errors': 'off',
      // Records of functions written as methods are common here, and none of them uses `this`.
      '@typescript-eslint/unbound-method': 'off',
      // Stand-ins keep the asynchronous signature of what they stand for.
      '@typescript-eslint/require-await': 'off',
    },
  },
  {
    files: typescriptFiles,
    plugins: { local },
    rules: { 'local/layers': 'error', 'local/no-secrets-in-logs': 'error' },
  },
  {
    files: ['src/**', 'gallery/**', 'e2e/**'],
    rules: {
      // From far to near: packages, the app's other folders, the neighbours.
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          'newlines-between': 'always',
        },
      ],
    },
  },
  {
    files: ['src/**/*.tsx', 'gallery/**/*.tsx'],
    ignores: tests,
    plugins: { local },
    rules: { 'local/text-inside-text': 'error' },
  },
  {
    files: ['src/**/*.ts', 'src/**/*.tsx'],
    ignores: tests,
    plugins: { local },
    rules: {
      'local/vendor-imports': 'error',
      'no-console': ['error', { allow: ['warn', 'error'] }],
    },
  },
  {
    files: ['src/**/*.ts', 'src/**/*.tsx'],
    ignores: [...tests, 'src/ui/**', 'src/core/navigation/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: ['Text', 'TextInput'],
              message:
                'Use the kit: Typography from @/ui/components/Typography, or one of its inputs. They bring font, size and colour.',
            },
            {
              name: 'expo-router',
              importNames: ['router', 'useRouter'],
              message:
                'Use safeRouter from @/core/navigation/safeRouter: it never fails and finds a tab that is already open.',
            },
            {
              name: '@/ui/hooks/useBackHandler',
              message:
                'Use useFocusedBackHandler: a screen under another one stays mounted and must leave the back button to that.',
            },
          ],
        },
      ],
    },
  },
  {
    files: tests,
    rules: {
      // Matchers and mocks are typed loosely by their packages.
      '@typescript-eslint/no-unsafe-assignment': 'off',
      '@typescript-eslint/no-unsafe-return': 'off',
    },
  },
  {
    // Only the app's bundler replaces these by their values; here they are read at run time.
    files: ['backend/**', 'e2e/**', 'tools/**', '*.config.*'],
    rules: { 'expo/no-env-var-destructuring': 'off', 'expo/no-dynamic-env-var': 'off' },
  },
]);
