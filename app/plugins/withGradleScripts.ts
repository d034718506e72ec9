import { type ConfigPlugin, withAppBuildGradle } from "expo/config-plugins";

/** Adds scripts from this folder to the end of the generated build script. */
const withGradleScripts: ConfigPlugin<{ scripts: string[] }> = (config, { scripts }) =>
  withAppBuildGradle(config, (mod) => {
    for (const script of scripts) {
      const { contents } = mod.modResults;
      const line = `apply from: "../../plugins/${script}"`;
      // Don't add the line again if the project was generated earlier and already contains it.
      mod.modResults.contents = contents.includes(line) ? contents : `${contents.trimEnd()}\n\n${line}\n`;
    }
    return mod;
  });

export default withGradleScripts;
