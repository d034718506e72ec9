import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const NAME = /(?<=getMainComponentName\(\): String = )"\w+"/;

/** Sets the name of the React component that the generated activity renders. */
const withMainComponentName: ConfigPlugin<{ name: string }> = (config, { name }) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!NAME.test(contents)) {
      throw new Error("Can't set the component of the generated activity, because its code has changed.");
    }
    mod.modResults.contents = contents.replace(NAME, `"${name}"`);
    return mod;
  });

export default withMainComponentName;
