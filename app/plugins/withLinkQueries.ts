import { isDeepStrictEqual } from "node:util";
import { type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/** Android answers "can this link be opened?" only for schemes that the app names in advance. */
const withLinkQueries: ConfigPlugin<{ schemes: string[] }> = (config, { schemes }) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const queries = {
      intent: schemes.map((scheme) => ({
        action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
        data: [{ $: { "android:scheme": scheme } }],
      })),
    };
    // A project that was generated before has them already.
    const others = manifest.queries?.filter((other) => !isDeepStrictEqual(other, queries)) ?? [];
    manifest.queries = [...others, queries];
    return mod;
  });

export default withLinkQueries;
