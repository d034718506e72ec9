import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const CHANGE = "navigation";

/**
 * A keyboard with arrow keys is a new way to navigate, too. Else Android makes the activity anew for each one that connects,
 * as a sleeping one does at the next key, and what was typed is gone.
 */
const withKeyboards: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const changes = attributes["android:configChanges"]?.split("|") ?? [];
    // A project that was generated before has it already.
    attributes["android:configChanges"] = [...new Set([...changes, CHANGE])].join("|");
    return mod;
  });

export default withKeyboards;
