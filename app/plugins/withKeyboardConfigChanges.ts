import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const CHANGE = "navigation";

/**
 * When a keyboard connects, Android reports a change of "navigation". Unless the activity handles this change by
 * itself, Android recreates it, and the user loses what they have typed. A keyboard that went to sleep connects again
 * with the next key.
 */
const withKeyboardConfigChanges: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const changes = attributes["android:configChanges"]?.split("|") ?? [];
    // A project that was generated earlier already contains the change.
    attributes["android:configChanges"] = [...new Set([...changes, CHANGE])].join("|");
    return mod;
  });

export default withKeyboardConfigChanges;
