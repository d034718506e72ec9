import { execFile } from "node:child_process";
import { existsSync, rmSync } from "node:fs";
import { join } from "node:path";
import { promisify } from "node:util";
import { PAYMENT_CODE, writeCameraVideo } from "./fakeCamera";
import { findChromium } from "./findChromium";

const ROOT = join(import.meta.dirname, "../../..");
const OUTPUT = join(ROOT, "e2e/dist");
/** Whether the flows run in the Android app, on a simulated phone or tablet. */
export const isSimulatedPhone = process.env.E2E_PHONE !== undefined;
export const PHONE_FOLDER = join(OUTPUT, "phone");
export const APP_FOLDER = isSimulatedPhone ? PHONE_FOLDER : join(OUTPUT, "app");
export const GALLERY_FOLDER = join(OUTPUT, "gallery");
/** Contains screenshots of the flows that failed. */
export const FAILURES_FOLDER = join(OUTPUT, "failures");

/** Runs an Expo command on a project, with the settings of a production build. Returns its output. */
export async function runExpo(project: string, ...args: string[]): Promise<string> {
  const { stdout } = await promisify(execFile)(join(ROOT, "node_modules/.bin/expo"), args, {
    cwd: join(ROOT, project),
    env: { ...process.env, NODE_ENV: "production", CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" },
  });
  return stdout;
}

/** Builds a project for browsers. */
export async function bundle(project: string, folder: string): Promise<void> {
  await runExpo(project, "export", "--platform", "web", "--output-dir", folder);
}

/**
 * Builds the app and the gallery for browsers, once for all flows. `E2E_REUSE=1` reuses the last build if there is one.
 */
export async function setup(): Promise<void> {
  findChromium();
  writeCameraVideo(PAYMENT_CODE);
  rmSync(FAILURES_FOLDER, { recursive: true, force: true });
  if (!process.env.E2E_REUSE || !existsSync(APP_FOLDER) || !existsSync(GALLERY_FOLDER)) {
    await Promise.all([bundle("app", APP_FOLDER), bundle("e2e/gallery", GALLERY_FOLDER)]);
  }
}
