const { readFileSync } = require("node:fs");
const { dirname, join } = require("node:path");
const { unstableBeforeAssetSerializationDebugIdPlugin } = require("@sentry/react-native/metro");
const { getDefaultConfig } = require("expo/metro-config");
const { version } = require("./package.json");

// Crash reporting names it, before there is anything that could be asked for it.
process.env.EXPO_PUBLIC_APP_VERSION = version;

const config = getDefaultConfig(__dirname, {
  // Tells in each crash report which source map explains it.
  unstable_beforeAssetSerializationPlugins: [unstableBeforeAssetSerializationDebugIdPlugin],
});

config.transformer.babelTransformerPath = require.resolve("react-native-svg-transformer/expo");
// A module runs when it is first used, so that the first screen waits for its own alone.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts = config.resolver.assetExts.filter((extension) => extension !== "svg");
config.resolver.sourceExts.push("svg");

// Browsers get lighter elements of react-native-svg.
const svgElement = require.resolve("./src/platform/svg/index.web.ts");
config.resolver.resolveRequest = (context, name, platform) => {
  const { originModulePath: origin } = context;
  if (platform === "web" && name === "./web/WebShape" && origin.includes("/react-native-svg/")) {
    return { type: "sourceFile", filePath: svgElement };
  }
  // On phones React Navigation listens to the back button, too, and would go back in what the sign-in covers. The app
  // does all of that itself. What browsers get does nothing.
  if (name === "./useBackButton" && origin.includes("/@react-navigation/native/")) {
    return { type: "sourceFile", filePath: join(dirname(origin), "useBackButton.js") };
  }
  return context.resolveRequest(context, name, platform);
};

if (process.env.NODE_ENV === "production") {
  // Build settings are written into the code. Without this the next build would find the old ones in the cache.
  const settings = Object.entries(process.env).filter(([name]) => /^(EXPO_PUBLIC|TOVRIN_WALLET)_/.test(name));
  // The same goes for Babel's, which other projects than this one take over.
  const babel = readFileSync(require.resolve("./babel.config.js"), "utf8");
  config.cacheVersion = JSON.stringify([settings.sort(), babel]);
}

module.exports = config;
