import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/** From Android 12 on `allowBackup` keeps the data of the app out of the cloud alone. These rules keep it from a new phone. */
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
