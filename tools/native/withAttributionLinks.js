const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const insertLines = require('./insertLines');

/** The package's header is C++, which Swift can't import. */
const callBridge = (method, value) =>
  `    (NSClassFromString("SingularBridge") as? NSObject.Type)?
      .perform(NSSelectorFromString("${method}:"), with: ${value})`;

/** The attribution service resolves the links that open the app, and has to be handed them for that. */
const insertions = {
  android: [
    {
      anchor: /^import android\.os\.Build$/,
      lines: 'import android.content.Intent\nimport net.singular.react_native.SingularBridgeModule',
    },
    {
      anchor: /^class MainActivity : ReactActivity\(\) \{$/,
      lines: `  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    SingularBridgeModule.onNewIntent(intent)
  }
`,
    },
  ],
  ios: [
    {
      anchor: /^\s*return super\.application\(app, open: url, /,
      isAbove: true,
      lines: callBridge(
        'startSessionWithLaunchOptions',
        // The options of the launch itself name no link once the app lives in scenes.
        '["UIApplicationLaunchOptionsURLKey": url]',
      ),
    },
    {
      anchor: /^\s*let result = RCTLinkingManager\.application\(application, continue: /,
      lines: callBridge('startSessionWithUserActivity', 'userActivity'),
    },
  ],
};

module.exports = function withAttributionLinks(config) {
  return withAppDelegate(
    withMainActivity(config, insertLines('attribution-links', insertions.android)),
    insertLines('attribution-links', insertions.ios),
  );
};
