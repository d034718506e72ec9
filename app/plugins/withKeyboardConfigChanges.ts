import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const CHANGE = "navigation";

/**
 * To Android a keyboard that connects also changes the way to navigate. Unless the activity deals with that itself, Android
 * recreates it, and what was typed is gone. A sleeping keyboard connects again with its next key.
 */
const withKeyboardConfigChanges: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const changes = attributes["android:configChanges"]?.split("|") ?? [];
    // A project that was generated before has it already.
    attributes["android:configChanges"] = [...new Set([...changes, CHANGE])].join("|");
    return mod;
  });

export default withKeyboardConfigChanges;
