import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const START = "    super.onCreate(null)";

const ADDITIONS = [
  {
    before: START,
    // Android recreates an activity with the intent that first opened it. This happens after Android has ended the
    // process, and when the user changes the language or the text size. Remove the link from the intent, so that a
    // payment link isn't opened again, least of all on top of a new payment.
    added: `    if (savedInstanceState != null || intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent.data = null
      intent.removeExtra("notification")
    }
`,
  },
  {
    before: START,
    // The list of recent apps shows a picture of the last screen. Anyone could read balances and setup keys there
    // without the PIN. Before Android 13, the only remedy would be to block all screenshots, but users need screenshots
    // of their addresses.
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

/** Adds code that the generated activity lacks. */
const withActivityCode: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    for (const { before, added } of ADDITIONS) {
      const { contents } = mod.modResults;
      if (!contents.includes(before)) {
        throw new Error("Can't extend the generated activity, because its code has changed.");
      }
      // A project that was generated earlier already contains the code.
      mod.modResults.contents = contents.includes(added)
        ? contents
        : contents.replace(before, added + before);
    }
    return mod;
  });

export default withActivityCode;
