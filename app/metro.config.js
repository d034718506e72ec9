const { getDefaultConfig } = require("expo/metro-config");
const { version } = require("./package.json");

// Crash reporting names it, before there is anything that could be asked for it.
process.env.EXPO_PUBLIC_APP_VERSION = version;

const config = getDefaultConfig(__dirname);

config.transformer.babelTransformerPath = require.resolve("react-native-svg-transformer/expo");
config.resolver.assetExts = config.resolver.assetExts.filter((extension) => extension !== "svg");
config.resolver.sourceExts.push("svg");

module.exports = config;
