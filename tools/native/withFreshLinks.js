const { withMainActivity } = require('expo/config-plugins');

const insertLines = require('./insertLines');

/**
 * Android hands a screen that it restores the link, or the notification, with which it was once opened.
 * The one that opens it now follows at once, before the app has loaded, and Expo's activity wrapper passes
 * it on to nobody but these listeners: it is kept until the app's view is set.
 */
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
    }
    addOnNewIntentListener { earlyIntent = it }`,
  },
  {
    anchor: /^class MainActivity : ReactActivity\(\) \{$/,
    lines: `  private var earlyIntent: android.content.Intent? = null

  override fun onContentChanged() {
    super.onContentChanged()
    val kept = earlyIntent ?: return
    earlyIntent = null
    intent = kept
    onNewIntent(kept)
  }
`,
  },
];

module.exports = (config) => withMainActivity(config, insertLines('fresh-links', insertions));
