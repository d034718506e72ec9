import { type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

const CAMERA = ["android.hardware.camera", "android.hardware.camera.autofocus"];

/** The permission alone would keep Google Play from offering the app to tablets without a camera at their back. */
const withOptionalCamera: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    mod.modResults.manifest["uses-feature"] = CAMERA.map((name) => ({
      $: { "android:name": name, "android:required": "false" },
    }));
    return mod;
  });

export default withOptionalCamera;
