const { withMainActivity } = require('expo/config-plugins');

const insertLines = require('./insertLines');

/** Android hands a screen that it restores the link, or the notification, with which it was once opened. */
const insertions = [
  {
    anchor: /^import android\.os\.Build$/,
    lines: 'import android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY',
  },
  {
    anchor: /^\s*super\.onCreate\(null\)$/,
    isAbove: true,
    lines: `    val isFromHistory = intent.flags and FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) {
      intent.data = null
      intent.replaceExtras(null as Bundle?)
    }`,
  },
];

module.exports = (config) => withMainActivity(config, insertLines('fresh-links', insertions));
