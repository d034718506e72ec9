import { type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const CAMERA = ["android.hardware.camera", "android.hardware.camera.autofocus"];

/**
 * Declares that the app also works without a camera. Otherwise, Google Play would conclude from the camera permission
 * that the app needs a rear camera, and wouldn't offer it to tablets without one.
 */
const withOptionalCamera: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    mod.modResults.manifest["uses-feature"] = CAMERA.map((name) => ({
      $: { "android:name": name, "android:required": "false" },
    }));
    return mod;
  });

export default withOptionalCamera;
