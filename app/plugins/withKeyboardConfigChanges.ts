import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const CHANGE = "navigation";

/**
 * When a hardware keyboard connects, Android reports a configuration change of the type "navigation". Unless the
 * activity declares that it handles this change, Android recreates the activity, and the user loses what they have
 * typed. A keyboard that has gone to sleep connects again at the next key press.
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
