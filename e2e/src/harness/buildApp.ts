import { execFileSync } from "node:child_process";
import { join } from "node:path";
import { findChromium } from "./findChromium";

const ROOT = join(import.meta.dirname, "../../..");
export const APP_FOLDER = join(ROOT, "e2e/dist/app");

/** The bundle that users get, built once for all flows. `E2E_REUSE=1` takes the one of the last run. */
export function setup(): void {
  findChromium();
  if (process.env.E2E_REUSE) {
    return;
  }
  execFileSync(
    join(ROOT, "node_modules/.bin/expo"),
    ["export", "--platform", "web", "--output-dir", APP_FOLDER],
    {
      cwd: join(ROOT, "app"),
      env: { ...process.env, NODE_ENV: "production", CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" },
      stdio: "inherit",
    },
  );
}
