import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const TEMPLATE_NAME = 'getMainComponentName(): String = "main"';

/** Tells the generated activity which component it shows. */
const withMainComponentName: ConfigPlugin<{ name: string }> = (config, { name }) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(TEMPLATE_NAME)) {
      throw new Error("The activity names its component in another way than this plugin knows.");
    }
    mod.modResults.contents = contents.replace(TEMPLATE_NAME, TEMPLATE_NAME.replace("main", name));
    return mod;
  });

export default withMainComponentName;
