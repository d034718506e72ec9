import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from "expo/config-plugins";

/** The app has a dark theme of its own. Some phones darken its light one all the same, and turn QR codes inside out. */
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
