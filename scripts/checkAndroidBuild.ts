/*
 * Exports the Android bundle and generates the native project, then searches both for texts that
 * they must or must not contain. The project is generated twice, first with a settings file for
 * push messages and then without, and all checks after the second run read its result. Each Expo
 * command gets a marker text in place of the signing settings, so that a leak into the bundle or
 * the project can be found. At the end, the list of linked libraries is used to check their
 * services and to try out their code generators. The first failure throws and ends the script.
 */
import { execFileSync } from "node:child_process";
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

// Checks the phone build without the Android SDK.

const APP = join(import.meta.dirname, "../app");
const LIBRARIES = join(APP, "../node_modules");
const RESOURCES = join(APP, "android/app/src/main");
const PREBUILD = ["prebuild", "--platform", "android", "--no-install", "--clean"];
const HERMES_MAGIC = "c61fbc03c103191f";
/**
 * Each entry must occur literally, so punctuation matters. For example, navigation must be the
 * last of several values joined by a bar, and a permission that ends with "/> can't have further
 * attributes after its name.
 */
const EXPECTED_IN_MANIFEST = [
  'android:screenOrientation="portrait"',
  '|navigation"',
  'android:allowBackup="false"',
  'tools:replace="android:allowBackup"',
  'android:dataExtractionRules="@xml/data_extraction_rules"',
  ...["EXPAND_STATUS_BAR", "INTERNET", "POST_NOTIFICATIONS", "USE_BIOMETRIC", "VIBRATE"].map(
    (name) => `android.permission.${name}"/>`,
  ),
  ...["com.tovrinwallet", "bitcoin", "web+tron", "otpauth"].map((scheme) => `android:scheme="${scheme}"`),
  'android:host="wallet.example"',
  'android.hardware.camera" android:required="false"',
  ...["SCHEDULE_EXACT_ALARM", "FOREGROUND_SERVICE"].map(
    (name) => `android.permission.${name}" tools:node="remove"`,
  ),
];
/** Each of these packages adds a service to the app. The text identifies the service in the package's manifest. */
const EXPECTED_SERVICES = {
  "@react-native-firebase/messaging": "com.google.firebase.MESSAGING_EVENT",
  "react-native-notify-kit": "app.notifee.core.ReceiverService",
};
/**
 * The IDs of the app's notification channels start with these texts, and must not change by accident. For Android, a
 * new ID means a new channel, without the settings that the user has chosen for the old one.
 */
const CHANNELS = ["sole-v1-wallet_deposit", "simple-static-v1"];
const INTERFACE_READER = "@react-native/codegen/lib/cli/combine/combine-js-to-schema-cli.js";
const INTERFACE_WRITER = "react-native/scripts/generate-specs-cli.js";
const INTERFACES = join(APP, "android/build/interfaces");
const SECRET = "only known to the people who build the app";
/**
 * Gives all signing settings, such as TOVRIN_SIGNING_FILE, the same text, so that a single search
 * finds a leak of any of them. The text must not occur in the app for another reason, or the
 * search would report it.
 */
const SIGNING = Object.fromEntries(
  ["FILE", "STORE_PASSWORD", "KEY_ALIAS", "KEY_PASSWORD"].map((name) => [`TOVRIN_SIGNING_${name}`, SECRET]),
);

function expo(args: string[], settings: Record<string, string> = {}): void {
  // Later entries replace earlier ones, so the marker texts win over real signing settings in the
  // caller's environment.
  execFileSync(join(LIBRARIES, ".bin/expo"), args, {
    cwd: APP,
    env: {
      ...process.env,
      ...settings,
      ...SIGNING,
      EXPO_PUBLIC_PRODUCTION_WEB_PREFIX: "https://wallet.example/",
      CI: "1",
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
    },
    stdio: "inherit",
  });
}

function check(isMet: boolean, expected: string): void {
  if (!isMet) {
    throw new Error(`The Android build should have ${expected}.`);
  }
}

function readAndroid(file: string): string {
  return readFileSync(join(APP, "android", file), "utf8");
}

/** Runs one of the scripts that generate native code for a library during a build. Throws if the script fails. */
function generate(script: string, ...args: string[]): void {
  execFileSync(process.execPath, [join(LIBRARIES, script), "--platform", "android", ...args]);
}

const output = mkdtempSync(join(tmpdir(), "android-bundle-"));
try {
  expo(["export", "--platform", "android", "--output-dir", output]);
  const name = readdirSync(output, { recursive: true, encoding: "utf8" }).find((file) =>
    file.endsWith(".hbc"),
  );
  check(name !== undefined, "a bundle in Hermes bytecode");
  // Keep the bytes instead of decoding them, because the file is binary. Searching a buffer for a
  // text compares its UTF-8 bytes.
  const bundle = readFileSync(join(output, name ?? ""));
  check(bundle.subarray(0, 8).toString("hex") === HERMES_MAGIC, "a bundle that starts like Hermes bytecode");
  for (const channel of CHANNELS) {
    check(bundle.includes(channel), `the notification channel ${channel}`);
  }

  check(bundle.includes("sentry-dbid-"), "the debug id that connects crash reports to their source map");
  check(!bundle.includes(SECRET), "no signing secrets in its bundle");

  // This file is in the temporary folder, so it is removed together with the bundle. Its contents
  // only need to be recognizable in the copy that the generated project receives.
  const googleServices = join(output, "google-services.json");
  writeFileSync(googleServices, "{}");
  expo(PREBUILD, { TOVRIN_WALLET_GOOGLE_SERVICES_FILE: googleServices });
  check(readAndroid("app/google-services.json") === "{}", "the settings for push messages");
  check(
    readAndroid("app/build.gradle").includes("com.google.gms.google-services"),
    "the Gradle plugin for push messages",
  );
} finally {
  rmSync(output, { recursive: true, force: true });
}

// Generate the project again without the settings for push messages, because not everyone has them.
expo(PREBUILD);
const manifest = readAndroid("app/src/main/AndroidManifest.xml");
for (const entry of EXPECTED_IN_MANIFEST) {
  check(manifest.includes(entry), `${entry} in its manifest`);
}
check(
  readAndroid("app/src/main/res/values/styles.xml").includes('"android:forceDarkAllowed">false<'),
  "a theme that turns off Android's forced dark mode",
);
// Splitting at a text gives one part more than the text occurs: 1 part means that it is missing, 2
// that it occurs once, and 3 that it occurs twice.
check(manifest.split("<queries>").length === 2, "exactly one <queries> element");
const activity = readAndroid("app/src/main/java/com/tovrinwallet/MainActivity.kt");
check(activity.includes('"TovrinWallet"'), "an activity that shows the app's root component");
// The order matters here: only white space may separate the two statements that clear the intent,
// and both must come before the call of super.onCreate, with any code in between.
check(
  /intent\.data = null\s+intent\.removeExtra\("notification"\)[\s\S]+super\.onCreate/.test(activity),
  "an activity that doesn't open old links and notifications again when Android recreates it",
);
check(
  /setIntent\(intent\)\s+super\.onNewIntent/.test(activity),
  "an activity that keeps a new link until the app requests it",
);
check(
  activity.includes("setRecentsScreenshotEnabled(false)"),
  "an activity without a screenshot in the list of recent apps",
);
const gradle = readAndroid("app/build.gradle");
check(/applicationId ['"]com\.tovrinwallet['"]/.test(gradle), "the app id com.tovrinwallet");
for (const script of ["javaScriptBundle.gradle", "releaseSigning.gradle"]) {
  check(gradle.split(script).length === 2, `exactly one reference to ${script}`);
}
// Search every file of the generated project, whatever its type. Folders are skipped because
// reading them as files would throw.
for (const file of readdirSync(join(APP, "android"), { recursive: true, withFileTypes: true })) {
  const hasSecret = file.isFile() && readFileSync(join(file.parentPath, file.name)).includes(SECRET);
  check(!hasSecret, `no signing secrets in ${file.name}`);
}
for (const file of [
  "res/drawable/ic_small_icon.xml",
  "res/raw/coin.wav",
  "res/xml/data_extraction_rules.xml",
]) {
  check(readFileSync(join(RESOURCES, file)).length > 0, `the file ${file}`);
}
/**
 * The command prints JSON in which the keys of the dependencies are package names. Each entry has
 * the package's folder and its settings for the platforms.
 */
const linked = JSON.parse(
  execFileSync(
    join(LIBRARIES, ".bin/expo-modules-autolinking"),
    ["react-native-config", "--platform", "android", "--json"],
    { cwd: APP, encoding: "utf8" },
  ),
).dependencies;
for (const [name, service] of Object.entries(EXPECTED_SERVICES)) {
  // If the package isn't linked, the whole expression is undefined, so that the check below can
  // name the package.
  const sources: string | undefined = linked[name]?.platforms.android.sourceDir;
  check(sources !== undefined, `the package ${name}`);
  // Look into the library's own manifest, because Gradle merges it into the app's manifest only
  // during a real build.
  const ownManifest = readFileSync(join(sources ?? "", "src/main/AndroidManifest.xml"), "utf8");
  check(ownManifest.includes(service), `the service ${service}`);
}
// This must come after the last prebuild, which deletes the android folder and everything in it.
mkdirSync(INTERFACES, { recursive: true });
for (const { root } of Object.values<{ root: string }>(linked)) {
  const { codegenConfig } = JSON.parse(readFileSync(join(root, "package.json"), "utf8"));
  // Skip libraries that have no interfaces to generate or already include the generated code.
  if (codegenConfig && !codegenConfig.includesGeneratedCode) {
    const { name, jsSrcsDir = "." } = codegenConfig;
    const schema = join(INTERFACES, `${name}.json`);
    // The first script collects the library's typed interfaces in a schema file, and the second
    // turns that file into native code, so they can't be swapped. There is nothing to compare
    // afterwards, since a script that fails throws.
    generate(INTERFACE_READER, "--exclude", "NativeSampleTurboModule", schema, join(root, jsSrcsDir));
    generate(INTERFACE_WRITER, "--schemaPath", schema, "--outputDir", INTERFACES, "--libraryName", name);
  }
}
// Gradle prepares modules for publishing unless they opt out, and fails if one of them has no version.
for (const name of readdirSync(join(APP, "modules"))) {
  // Every entry of this folder must be a module with its own Gradle file, otherwise reading
  // throws.
  const settings = readFileSync(join(APP, "modules", name, "android/build.gradle"), "utf8");
  check(
    /canBePublished false|versionName/.test(settings),
    `a version for the module ${name}, or a note that it can't be published`,
  );
}
console.log("The Android bundle compiles and its project has the expected entries.");
