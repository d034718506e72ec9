import { cp } from "node:fs/promises";
import { join } from "node:path";
import { type ConfigPlugin, withDangerousMod } from "expo/config-plugins";

/**
 * Copies a folder of Android resources, such as the icon and the sound of notifications, into the generated project.
 */
const withAndroidResources: ConfigPlugin<{ from: string }> = (config, { from }) =>
  withDangerousMod(config, [
    "android",
    async (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      await cp(join(projectRoot, from), join(platformProjectRoot, "app/src/main/res"), { recursive: true });
      return mod;
    },
  ]);

export default withAndroidResources;
