import { type ConfigPlugin, withAppBuildGradle } from "expo/config-plugins";

/** Lets scripts beside this file go on where the generated one ends. */
const withGradleScripts: ConfigPlugin<{ scripts: string[] }> = (config, { scripts }) =>
  withAppBuildGradle(config, (mod) => {
    for (const script of scripts) {
      const { contents } = mod.modResults;
      const line = `apply from: "../../plugins/${script}"`;
      // A project that was generated before has it already.
      mod.modResults.contents = contents.includes(line) ? contents : `${contents.trimEnd()}\n\n${line}\n`;
    }
    return mod;
  });

export default withGradleScripts;
