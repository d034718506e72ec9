import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const START = "    super.onCreate(null)";

const ADDITIONS = [
  {
    before: START,
    // Android may recreate the activity with an intent that the app has already handled, for example after it has ended
    // the process, or when the user returns through the list of recent apps or changes the language or text size.
    // Remove the link or the pressed notification from this intent. Otherwise, an old payment link would open again,
    // possibly while the user is making another payment.
    added: `    if (savedInstanceState != null || intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent.data = null
      intent.removeExtra("notification")
    }
`,
  },
  {
    before: START,
    // Hide the app's last screen in the list of recent apps. Otherwise, anyone could read balances and the keys for
    // authenticator apps there without the PIN. Before Android 13, an app can only do this by blocking all screenshots,
    // but users need screenshots of their wallet addresses.
    added: `    if (android.os.Build.VERSION.SDK_INT >= android.os.Build.VERSION_CODES.TIRAMISU) {
      setRecentsScreenshotEnabled(false)
    }
`,
  },
  {
    before: "  override fun onCreate(savedInstanceState: Bundle?) {",
    // A link may arrive before JavaScript has started. Keep it in the activity, where JavaScript looks for it.
    added: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`,
  },
];

/** Adds the code above to the main activity that Expo generates. */
const withMainActivityCode: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    for (const { before, added } of ADDITIONS) {
      const { contents } = mod.modResults;
      if (!contents.includes(before)) {
        throw new Error("Can't extend the generated activity, because its code has changed.");
      }
      // Don't add the code again if the project was generated earlier and already contains it.
      mod.modResults.contents = contents.includes(added)
        ? contents
        : contents.replace(before, added + before);
    }
    return mod;
  });

export default withMainActivityCode;
