/**
 * Babel drops class fields that have a type and no value, unlike TypeScript and the tests. MobX needs them:
 * it can't observe a field that is not there yet.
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
  // Phones run worklets in an engine of their own, from their text. A browser's bundle does without it.
  const omitNativeOnlyData = api.caller((caller) => caller?.platform === "web");
  return {
    presets: [["babel-preset-expo", { worklets: false, reanimated: false }]],
    plugins: [keepEmptyFields, ["react-native-worklets/plugin", { omitNativeOnlyData }]],
  };
};
