import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/** `allowBackup` keeps the app out of the cloud alone. From Android 12 on this is asked before a new phone gets its data. */
const withoutTransfer: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    Object.assign(attributes, {
      "android:dataExtractionRules": "@xml/data_extraction_rules",
      // A library that allows backups would end the build.
      "tools:replace": "android:allowBackup",
    });
    return mod;
  });

export default withoutTransfer;
