import type { Result } from "../main";
import { bundle, getMainScriptSize } from "./bundles";

/**
 * Measures how much code the controls, icons and images add to the main script, which the app loads whenever it starts.
 */
export async function run(): Promise<Result[]> {
  const [app, withoutUi] = await Promise.all([bundle("app"), bundle("withoutUi")]);
  return [
    {
      name: "app: kB that the UI package adds to the main script in browsers",
      ratio: (getMainScriptSize(app) - getMainScriptSize(withoutUi)) / 1000,
      limit: 600,
    },
  ];
}
