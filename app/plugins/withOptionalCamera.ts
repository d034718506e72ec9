import { type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const CAMERA = ["android.hardware.camera", "android.hardware.camera.autofocus"];

/**
 * Marks the camera as optional. With the permission alone, Google Play wouldn't offer the app to tablets without a rear
 * camera.
 */
const withOptionalCamera: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    mod.modResults.manifest["uses-feature"] = CAMERA.map((name) => ({
      $: { "android:name": name, "android:required": "false" },
    }));
    return mod;
  });

export default withOptionalCamera;
