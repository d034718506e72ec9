import { isDeepStrictEqual } from "node:util";
import { type ConfigPlugin, withAndroidManifest } from "expo/config-plugins";

/**
 * Lets the app find out whether another app can open links with these schemes. Without this, Android hides such apps,
 * and `Linking.canOpenURL` returns false.
 */
const withManifestQueries: ConfigPlugin<{ schemes: string[] }> = (config, { schemes }) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const [queries] = manifest.queries;
    const others = queries?.intent ?? [];
    const own = schemes.map((scheme) => ({
      action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
      data: [{ $: { "android:scheme": scheme } }],
    }));
    // Don't add the schemes again if the project was generated earlier and already contains them.
    const missing = own.filter((intent) => !others.some((other) => isDeepStrictEqual(other, intent)));
    // Add them to the existing `queries` element. The manifest merger may treat a second one as a duplicate and fail
    // the build.
    manifest.queries[0] = { ...queries, intent: [...others, ...missing] };
    return mod;
  });

export default withManifestQueries;
