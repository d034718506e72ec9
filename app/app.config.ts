import type { ExpoConfig } from "expo/config";

const PAYMENT_SCHEMES = ["bitcoin", "ethereum", "tether", "matic", "ton", "tron"];
const LINK_SCHEMES = [
  "com.tovrinwallet",
  ...PAYMENT_SCHEMES,
  ...PAYMENT_SCHEMES.map((name) => `web+${name}`),
];

const config: ExpoConfig = {
  name: "Tovrin Wallet",
  slug: "tovrin-wallet",
  version: "1.0.0",
  platforms: ["android", "web"],
  orientation: "portrait",
  userInterfaceStyle: "automatic",
  android: {
    package: "com.tovrinwallet",
    versionCode: 1,
    allowBackup: false,
    permissions: [
      "android.permission.INTERNET",
      "android.permission.POST_NOTIFICATIONS",
      "android.permission.USE_BIOMETRIC",
      "android.permission.VIBRATE",
    ],
    blockedPermissions: [
      "android.permission.READ_EXTERNAL_STORAGE",
      "android.permission.WRITE_EXTERNAL_STORAGE",
      "android.permission.SYSTEM_ALERT_WINDOW",
    ],
    intentFilters: [
      {
        action: "VIEW",
        category: ["DEFAULT", "BROWSABLE"],
        data: LINK_SCHEMES.map((scheme) => ({ scheme })),
      },
    ],
  },
  plugins: [
    ["./plugins/withAndroidResources.ts", { from: "assets/android" }],
    ["./plugins/withLinkQueries.ts", { schemes: ["http", "otpauth"] }],
  ],
  web: { bundler: "metro", output: "single" },
  extra: {
    sentryDsn: process.env.TOVRIN_WALLET_SENTRY_DSN_ANDROID,
    tenjinSdkKey: process.env.TOVRIN_WALLET_TENJIN_SDK_KEY,
  },
};

export default config;
