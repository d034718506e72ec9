import { isDeepStrictEqual } from "node:util";
import { type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/** Android answers "can this link be opened?" only for schemes that the app names in advance. */
const withLinkQueries: ConfigPlugin<{ schemes: string[] }> = (config, { schemes }) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const [queries] = manifest.queries;
    const others = queries?.intent ?? [];
    const own = schemes.map((scheme) => ({
      action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
      data: [{ $: { "android:scheme": scheme } }],
    }));
    // A project that was generated before has them already.
    const missing = own.filter((intent) => !others.some((other) => isDeepStrictEqual(other, intent)));
    // In the same element: the manifest merger may take a second one for a duplicate, and end the build.
    manifest.queries[0] = { ...queries, intent: [...others, ...missing] };
    return mod;
  });

export default withLinkQueries;
