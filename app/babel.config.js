/**
 * Unlike TypeScript and the tests, Babel removes class fields that have a type but no value. Keep them, because MobX
 * can't observe a field that doesn't exist yet.
 */
function keepEmptyFields({ types }) {
  return {
    visitor: {
      Class({ node }, { filename }) {
        if (filename.includes("node_modules")) {
          return;
        }
        for (const member of node.body.body) {
          if (member.type === "ClassProperty" && !member.value && !member.declare && !member.abstract) {
            member.value = types.identifier("undefined");
          }
        }
      },
    },
  };
}

module.exports = (api) => {
  // Phones run worklets in a separate engine and need their source text for that. Browsers don't need it.
  const omitNativeOnlyData = api.caller((caller) => caller?.platform === "web");
  return {
    presets: [["babel-preset-expo", { worklets: false, reanimated: false }]],
    plugins: [keepEmptyFields, ["react-native-worklets/plugin", { omitNativeOnlyData }]],
  };
};
