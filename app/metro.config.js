const { readFileSync } = require("node:fs");
const { dirname, join } = require("node:path");
const { unstableBeforeAssetSerializationDebugIdPlugin } = require("@sentry/react-native/metro");
const { getDefaultConfig } = require("expo/metro-config");
const { version } = require("./package.json");

// Write the app's version into the bundle, because crash reporting starts before the app can look it up.
process.env.EXPO_PUBLIC_APP_VERSION = version;

const config = getDefaultConfig(__dirname, {
  // Adds an ID to each bundle, so that crash reports can be matched with its source map.
  unstable_beforeAssetSerializationPlugins: [unstableBeforeAssetSerializationDebugIdPlugin],
});

config.transformer.babelTransformerPath = require.resolve("react-native-svg-transformer/expo");
// Evaluate each module on first use, so that the first screen only waits for the modules that it needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts = config.resolver.assetExts.filter((extension) => extension !== "svg");
config.resolver.sourceExts.push("svg");

// Use a simpler base class for the elements of react-native-svg in browsers.
const svgElement = require.resolve("./src/platform/svg/index.web.ts");
config.resolver.resolveRequest = (context, name, platform) => {
  const { originModulePath: origin } = context;
  if (platform === "web" && name === "./web/WebShape" && origin.includes("/react-native-svg/")) {
    return { type: "sourceFile", filePath: svgElement };
  }
  // The app handles the back button itself. On phones, React Navigation would also handle it, and go back in the
  // screens behind the sign-in. So use React Navigation's version for browsers, which does nothing.
  if (name === "./useBackButton" && origin.includes("/@react-navigation/native/")) {
    return { type: "sourceFile", filePath: join(dirname(origin), "useBackButton.js") };
  }
  return context.resolveRequest(context, name, platform);
};

if (process.env.NODE_ENV === "production") {
  // Build settings are written into the code. Without this, the next build would take code with old settings from the
  // cache.
  const settings = Object.entries(process.env).filter(([name]) => /^(EXPO_PUBLIC|TOVRIN_WALLET)_/.test(name));
  // Other projects of this repository load this Babel configuration with `require`. Metro's cache only notices changes
  // to their own configuration, so add the contents of this one to the cache's version.
  const babel = readFileSync(require.resolve("./babel.config.js"), "utf8");
  config.cacheVersion = JSON.stringify([settings.sort(), babel]);
}

module.exports = config;
