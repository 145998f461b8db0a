const { withAppDelegate, withMainApplication } = require('expo/config-plugins');

const insertLines = require('./insertLines');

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
  ],
};

module.exports = function withSupportMessenger(config) {
  return withAppDelegate(
    withMainApplication(config, insertLines('support-messenger', insertions.android)),
    insertLines('support-messenger', insertions.ios),
  );
};
