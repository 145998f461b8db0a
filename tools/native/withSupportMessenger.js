const { CodeGenerator, withAppDelegate, withMainApplication } = require('expo/config-plugins');

/** The support messenger refuses to start unless the application itself has prepared it at launch. */
const insertions = {
  android: [
    {
      anchor: /^import android\.app\.Application$/m,
      line: 'import com.zoyi.channel.plugin.android.ChannelIO',
    },
    { anchor: /^\s*loadReactNative\(this\)$/m, line: '    ChannelIO.initialize(this)' },
  ],
  ios: [
    { anchor: /^import React$/m, line: 'import ChannelIOFront' },
    { anchor: /^\s*reactNativeFactory = factory$/m, line: '    ChannelIO.initialize(application)' },
  ],
};

const insert = (source, lines) =>
  lines.reduce(
    (src, { anchor, line }, index) =>
      CodeGenerator.mergeContents({
        src,
        newSrc: line,
        tag: `support-messenger-${index}`,
        anchor,
        offset: 1,
        comment: '//',
      }).contents,
    source,
  );

const insertInto = (lines) => (config) => {
  config.modResults.contents = insert(config.modResults.contents, lines);
  return config;
};

module.exports = function withSupportMessenger(config) {
  return withAppDelegate(
    withMainApplication(config, insertInto(insertions.android)),
    insertInto(insertions.ios),
  );
};
