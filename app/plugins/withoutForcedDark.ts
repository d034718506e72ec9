import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from "expo/config-plugins";

/**
 * The app has a dark theme of its own. Without this setting, some phones darken the light theme anyway, and invert QR
 * codes.
 */
const withoutForcedDark: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: "android:forceDarkAllowed",
      value: "false",
    });
    return mod;
  });

export default withoutForcedDark;
