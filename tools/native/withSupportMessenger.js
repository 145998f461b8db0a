const { withAppDelegate, withMainApplication } = require('expo/config-plugins');

const insertLines = require('./insertLines');

/** The messenger draws in a window of its own, which belongs to the scene that the app's window is in. */
const messengerWindow = `  private var messengerWindow: UIWindow?

  public override func applicationDidBecomeActive(_ application: UIApplication) {
    super.applicationDidBecomeActive(application)
    if let scene = window?.windowScene, messengerWindow?.windowScene !== scene {
      messengerWindow = ChannelIO.initializeWindow(with: scene)
    }
  }
`;

/** The support messenger refuses to start unless the application itself has prepared it at launch. */
const insertions = {
  android: [
    {
      anchor: /^import android\.app\.Application$/,
      lines: 'import com.zoyi.channel.plugin.android.ChannelIO',
    },
    { anchor: /^\s*loadReactNative\(this\)$/, lines: '    ChannelIO.initialize(this)' },
  ],
  ios: [
    { anchor: /^import React$/, lines: 'import ChannelIOFront' },
    {
      anchor: /^\s*reactNativeFactory = factory$/,
      lines: '    ChannelIO.initialize(application)',
    },
    { anchor: /^\s*\/\/ Linking API$/, isAbove: true, lines: messengerWindow },
  ],
};

module.exports = function withSupportMessenger(config) {
  return withAppDelegate(
    withMainApplication(config, insertLines('support-messenger', insertions.android)),
    insertLines('support-messenger', insertions.ios),
  );
};
