import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const CHANGE = "navigation";

/**
 * Keeps Android from recreating the activity when a hardware keyboard connects. Otherwise, the user would lose what
 * they have typed, even if their keyboard only went to sleep and connects again at the next key press. Android reports
 * the connection as several types of configuration changes. The generated activity already handles all of them except
 * "navigation", so add this type.
 */
const withKeyboardConfigChanges: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const changes = attributes["android:configChanges"]?.split("|") ?? [];
    // Don't add the type again if the project was generated earlier and already contains it.
    attributes["android:configChanges"] = [...new Set([...changes, CHANGE])].join("|");
    return mod;
  });

export default withKeyboardConfigChanges;
