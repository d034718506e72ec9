import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from "expo/config-plugins";

/**
 * Keeps Android from darkening the app, which has a dark theme of its own. Otherwise, some phones would darken the
 * light theme and invert QR codes.
 */
const withoutForcedDarkMode: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: "android:forceDarkAllowed",
      value: "false",
    });
    return mod;
  });

export default withoutForcedDarkMode;
