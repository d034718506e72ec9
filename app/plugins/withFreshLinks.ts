import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const CHANGES = [
  {
    before: "    super.onCreate(null)",
    // The link or notification that once opened it has been followed.
    added: `    if (savedInstanceState != null || intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent.data = null
      intent.removeExtra("notification")
    }
`,
  },
  {
    before: "  override fun onCreate(savedInstanceState: Bundle?) {",
    // JavaScript may still have to start. It asks the activity for its link then.
    added: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`,
  },
];

/**
 * Android makes an activity anew with what once opened it: after the process was ended, and when the language or
 * the size of texts changes. A payment must not come back then, least of all in the place of a new one.
 */
const withFreshLinks: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    for (const { before, added } of CHANGES) {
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

export default withFreshLinks;
