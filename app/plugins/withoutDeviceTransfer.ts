import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/**
 * Since Android 12, turning off `allowBackup` only keeps the app's data out of cloud backups. The extraction rules also
 * keep the data from being copied to a new phone.
 */
const withoutDeviceTransfer: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    Object.assign(attributes, {
      "android:dataExtractionRules": "@xml/data_extraction_rules",
      // Override libraries whose manifest allows backups. Otherwise, the conflict would fail the build.
      "tools:replace": "android:allowBackup",
    });
    return mod;
  });

export default withoutDeviceTransfer;
