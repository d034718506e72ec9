import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const START = "    super.onCreate(null)";

const ADDITIONS = [
  {
    before: START,
    // Android makes an activity anew with what once opened it: after the process was ended, and when the language or the size
    // of texts changes. A payment must not come back then, least of all in the place of a new one.
    added: `    if (savedInstanceState != null || intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent.data = null
      intent.removeExtra("notification")
    }
`,
  },
  {
    before: START,
    // Android shows and stores a picture of each app that the user has left. Balances and setup keys on it would be there for
    // anybody without the PIN. Before Android 13 only a ban on all screenshots would help, which users take of their addresses.
    added: `    if (android.os.Build.VERSION.SDK_INT >= android.os.Build.VERSION_CODES.TIRAMISU) {
      setRecentsScreenshotEnabled(false)
    }
`,
  },
  {
    before: "  override fun onCreate(savedInstanceState: Bundle?) {",
    // A link may come while JavaScript has still to start. It asks the activity for its link then.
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
