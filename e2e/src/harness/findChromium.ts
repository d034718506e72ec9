import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";
import { installDebianPackage } from "./installDebianPackage";

/** Chromium without windows. The tests need about half as much processor time in it. */
const HEADLESS_SHELL = "chromium-headless-shell";
const NAMES = [
  HEADLESS_SHELL,
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome",
];

function isExecutable(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findOnPath(): string | undefined {
  const path: string = process.env.PATH ?? "";
  const folders = path.split(delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(isExecutable);
}

/** Returns the browser from `CHROMIUM` or the PATH. If there is none, installs Chromium if you are root on Debian. */
export function findChromium(): string {
  const found = process.env.CHROMIUM ?? findOnPath();
  if (found) {
    return found;
  }
  installDebianPackage(HEADLESS_SHELL);
  const installed = findOnPath();
  if (!installed) {
    throw new Error(
      `Chromium wasn't found. Install the package ${HEADLESS_SHELL}, or set CHROMIUM to the path of a browser.`,
    );
  }
  return installed;
}
