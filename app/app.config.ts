import type { ExpoConfig } from "expo/config";

const config: ExpoConfig = {
  name: "Tovrin Wallet",
  slug: "tovrin-wallet",
  version: "1.0.0",
  platforms: ["android", "web"],
  android: { package: "com.tovrinwallet" },
  web: { bundler: "metro", output: "single" },
};

export default config;
