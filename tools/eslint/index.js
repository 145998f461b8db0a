/** Rules of this repository; each file says what it guards against. */
module.exports = {
  rules: {
    layers: require('./layers'),
    'no-secrets-in-logs': require('./noSecretsInLogs'),
    'text-inside-text': require('./textInsideText'),
    'vendor-imports': require('./vendorImports'),
  },
};
