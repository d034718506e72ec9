import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/** From Android 12 on `allowBackup` only keeps the app's data out of the cloud. These rules also keep it off a new phone. */
const withoutDeviceTransfer: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    Object.assign(attributes, {
      "android:dataExtractionRules": "@xml/data_extraction_rules",
      // A library that allows backups would end the build.
      "tools:replace": "android:allowBackup",
    });
    return mod;
  });

export default withoutDeviceTransfer;
