import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const START = "    super.onCreate(null)";

const ADDITIONS = [
  {
    before: START,
    // Android recreates an activity with the intent that first opened it: after it has ended the process, and when the
    // language or the size of texts changes. A payment link must not be followed again then, least of all over a new
    // payment.
    added: `    if (savedInstanceState != null || intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent.data = null
      intent.removeExtra("notification")
    }
`,
  },
  {
    before: START,
    // The list of recent apps has a picture of the last screen. Anybody could read balances and setup keys there without the
    // PIN. Before Android 13 only a ban on all screenshots would help, and users take those of their addresses.
    added: `    if (android.os.Build.VERSION.SDK_INT >= android.os.Build.VERSION_CODES.TIRAMISU) {
      setRecentsScreenshotEnabled(false)
    }
`,
  },
  {
    before: "  override fun onCreate(savedInstanceState: Bundle?) {",
    // A link may arrive before JavaScript has started, which then asks the activity for it.
    added: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`,
  },
];

/** What the generated activity lacks. */
const withActivityCode: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    for (const { before, added } of ADDITIONS) {
      const { contents } = mod.modResults;
      if (!contents.includes(before)) {
        throw new Error("The activity is made in another way than this plugin knows.");
      }
      // A project that was generated before has it already.
      mod.modResults.contents = contents.includes(added)
        ? contents
        : contents.replace(before, added + before);
    }
    return mod;
  });

export default withActivityCode;
