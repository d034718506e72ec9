import type { ExpoConfig } from "expo/config";
import { name as rootComponentName } from "./appName.json";
import { version } from "./package.json";

const PAYMENT_SCHEMES = ["bitcoin", "ethereum", "tether", "matic", "ton", "tron"];
const LINK_SCHEMES = [
  "com.tovrinwallet",
  ...PAYMENT_SCHEMES,
  ...PAYMENT_SCHEMES.map((name) => `web+${name}`),
];

/**
 * Links to these https addresses open in the app if their website allows it. Other addresses are left out, because
 * Android only asks a website for its permission over https.
 */
const WEB_ADDRESSES = Object.entries(process.env)
  .filter(([name, value]) => /^EXPO_PUBLIC_\w+_PREFIX$/.test(name) && value?.startsWith("https://"))
  .map(([_, value]) => new URL(value ?? ""));

const ORANGE = "#F7931A";

const config: ExpoConfig = {
  name: "Tovrin Wallet",
  slug: "tovrin-wallet",
  version,
  icon: "./assets/icon.png",
  platforms: ["android", "web"],
  orientation: "portrait",
  userInterfaceStyle: "automatic",
  android: {
    package: "com.tovrinwallet",
    versionCode: 1,
    adaptiveIcon: {
      foregroundImage: "./assets/adaptive-icon.png",
      monochromeImage: "./assets/adaptive-icon.png",
      backgroundColor: ORANGE,
    },
    allowBackup: false,
    googleServicesFile: process.env.TOVRIN_WALLET_GOOGLE_SERVICES_FILE,
    permissions: [
      // Lets the app close the notification drawer, which would otherwise cover the screen that a notification's button
      // has opened.
      "android.permission.EXPAND_STATUS_BAR",
      "android.permission.INTERNET",
      "android.permission.POST_NOTIFICATIONS",
      "android.permission.USE_BIOMETRIC",
      "android.permission.VIBRATE",
    ],
    blockedPermissions: [
      "android.permission.SYSTEM_ALERT_WINDOW",
      // The notification library requests these permissions for alarms and services, which the app doesn't use, so
      // remove them. Keep its permission ACCESS_NOTIFICATION_POLICY, because without it, Xiaomi phones don't show
      // notifications on top of other apps by default.
      "android.permission.FOREGROUND_SERVICE",
      "android.permission.RECEIVE_BOOT_COMPLETED",
      "android.permission.SCHEDULE_EXACT_ALARM",
    ],
    intentFilters: [
      {
        action: "VIEW",
        category: ["DEFAULT", "BROWSABLE"],
        data: LINK_SCHEMES.map((scheme) => ({ scheme })),
      },
      ...WEB_ADDRESSES.map(({ hostname, port, pathname }) => ({
        action: "VIEW",
        autoVerify: true,
        category: ["DEFAULT", "BROWSABLE"],
        data: { scheme: "https", host: hostname, ...(port && { port }), pathPrefix: pathname },
      })),
    ],
  },
  plugins: [
    [
      "expo-splash-screen",
      {
        backgroundColor: ORANGE,
        image: "./assets/splash.png",
        imageWidth: 100,
        dark: { backgroundColor: ORANGE, image: "./assets/splash-dark.png" },
      },
    ],
    ["expo-camera", { recordAudioAndroid: false, microphonePermission: false }],
    ["expo-image-picker", { microphonePermission: false }],
    ["./plugins/withMainComponentName.ts", { name: rootComponentName }],
    "./plugins/withMainActivityCode.ts",
    ["./plugins/withAndroidResources.ts", { from: "assets/android" }],
    "./plugins/withKeyboardConfigChanges.ts",
    ["./plugins/withManifestQueries.ts", { schemes: ["http", "otpauth", "tg"] }],
    "./plugins/withOptionalCamera.ts",
    ["./plugins/withGradleScripts.ts", { scripts: ["javaScriptBundle.gradle", "releaseSigning.gradle"] }],
    "./plugins/withoutForcedDarkMode.ts",
    "./plugins/withoutDeviceTransfer.ts",
  ],
  web: { bundler: "metro", output: "single", favicon: "./assets/icon.png" },
  extra: {
    sentryDsn: process.env.TOVRIN_WALLET_SENTRY_DSN_ANDROID,
    tenjinSdkKey: process.env.TOVRIN_WALLET_TENJIN_SDK_KEY,
  },
};

export default config;
