import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/**
 * Keeps the app's data from being copied to a new phone. Since Android 12, turning off `allowBackup` only keeps the
 * data out of cloud backups, so extraction rules are needed as well.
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
