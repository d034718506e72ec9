import { type ConfigPlugin, withAppBuildGradle } from "expo/config-plugins";

const SCRIPT = 'apply from: "../../plugins/releaseSigning.gradle"';

/** Finished builds take the key that signs them from the settings of the build, in place of the one that everybody has. */
const withReleaseSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    const { contents } = mod.modResults;
    // A project that was generated before has it already.
    mod.modResults.contents = contents.includes(SCRIPT) ? contents : `${contents.trimEnd()}\n\n${SCRIPT}\n`;
    return mod;
  });

export default withReleaseSigning;
