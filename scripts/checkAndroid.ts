/*
 * Exports the Android bundle to a temporary folder and checks how it starts, then generates the
 * native project and searches its files for expected texts. Both steps run the Expo command line
 * through the same function, with the same environment. The first command or check that fails
 * throws, which ends the script, so the final message means that everything has passed.
 */
import { execFileSync } from "node:child_process";
import { mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

// Proves the phone build as far as a machine without the Android SDK can.

const APP = join(import.meta.dirname, "../app");
const RESOURCES = join(APP, "android/app/src/main");
const HERMES_MAGIC = "c61fbc03c103191f";
const EXPECTED_IN_MANIFEST = [
  'android:screenOrientation="portrait"',
  'android:allowBackup="false"',
  ...["INTERNET", "POST_NOTIFICATIONS", "USE_BIOMETRIC", "VIBRATE"].map(
    (name) => `android.permission.${name}"/>`,
  ),
  ...["com.tovrinwallet", "bitcoin", "web+tron", "otpauth"].map((scheme) => `android:scheme="${scheme}"`),
  'android:host="wallet.example"',
];

function expo(...args: string[]): void {
  execFileSync(join(APP, "../node_modules/.bin/expo"), args, {
    cwd: APP,
    env: {
      ...process.env,
      EXPO_PUBLIC_PRODUCTION_WEB_PREFIX: "https://wallet.example/",
      CI: "1",
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
    },
    stdio: "inherit",
  });
}

function check(isRight: boolean, what: string): void {
  if (!isRight) {
    throw new Error(`The Android build lacks ${what}.`);
  }
}

const output = mkdtempSync(join(tmpdir(), "android-bundle-"));
try {
  expo("export", "--platform", "android", "--output-dir", output);
  const bundle = readdirSync(output, { recursive: true, encoding: "utf8" }).find((name) =>
    name.endsWith(".hbc"),
  );
  check(bundle !== undefined, "a bundle in Hermes bytecode");
  // The check above has already thrown if there is no bundle. The empty text only satisfies the
  // compiler, which can't conclude that from the call.
  const magic = readFileSync(join(output, bundle ?? "")).subarray(0, 8);
  check(magic.toString("hex") === HERMES_MAGIC, "the mark of Hermes bytecode");
} finally {
  rmSync(output, { recursive: true, force: true });
}

// The clean option deletes the existing native project first, so files from an earlier run can't
// satisfy the checks below, and manual changes in that folder are lost.
expo("prebuild", "--platform", "android", "--no-install", "--clean");
const manifest = readFileSync(join(RESOURCES, "AndroidManifest.xml"), "utf8");
for (const entry of EXPECTED_IN_MANIFEST) {
  check(manifest.includes(entry), `${entry} in its manifest`);
}
const activity = readFileSync(join(RESOURCES, "java/com/tovrinwallet/MainActivity.kt"), "utf8");
check(activity.includes('"TovrinWallet"'), "the component that its activity shows");
const gradle = readFileSync(join(APP, "android/app/build.gradle"), "utf8");
check(/applicationId ['"]com\.tovrinwallet['"]/.test(gradle), "the app id com.tovrinwallet");
for (const file of ["res/drawable/ic_small_icon.xml", "res/raw/coin.wav"]) {
  // Reading throws if the file is missing, so the comparison is only needed for an empty one.
  check(readFileSync(join(RESOURCES, file)).length > 0, file);
}
console.log("The Android bundle compiles and its project has the expected entries.");
