import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const START = "    super.onCreate(null)";
const SWITCH = `    if (android.os.Build.VERSION.SDK_INT >= android.os.Build.VERSION_CODES.TIRAMISU) {
      setRecentsScreenshotEnabled(false)
    }
`;

/**
 * Android shows and stores a picture of each app that the user has left. Balances and setup keys on it would be there for
 * anybody without the PIN. Before Android 13 only a ban on all screenshots would help, which users take of their addresses.
 */
const withoutRecentsPicture: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(START)) {
      throw new Error("The activity is made in another way than this plugin knows.");
    }
    // A project that was generated before has it already.
    mod.modResults.contents = contents.includes(SWITCH) ? contents : contents.replace(START, SWITCH + START);
    return mod;
  });

export default withoutRecentsPicture;
