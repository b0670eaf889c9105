import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const ON_CREATE = `
    // Whoever comes back to the app, be it from the list of recent ones, wants no more of the link that once opened it.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`.slice(1);

const ON_NEW_INTENT = `
  // A link may come before there is code that listens: it then counts as the one that has opened the app.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`.slice(1);

const add = (src: string, tag: string, newSrc: string, anchor: RegExp) =>
  CodeGenerator.mergeContents({ src, tag, newSrc, anchor, offset: 0, comment: '//' }).contents;

/** Lets Android tell the app only of links that have just opened it, messages that were tapped among them. */
const withLaunchOnce: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const withOnCreate = add(mod.modResults.contents, 'launch-once', ON_CREATE, /super\.onCreate/);
    mod.modResults.contents = add(
      withOnCreate,
      'new-link',
      ON_NEW_INTENT,
      /^ *override fun onCreate/,
    );
    return mod;
  });

export default withLaunchOnce;
