/**
 * Keeps class fields that have a type but no value, because MobX can't observe a field that doesn't exist yet. Babel
 * would remove such fields, unlike TypeScript and the test runner.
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
  // On phones, worklets run in a separate JavaScript engine, which needs their source code. Browsers don't need it.
  const omitNativeOnlyData = api.caller((caller) => caller?.platform === "web");
  return {
    presets: [["babel-preset-expo", { worklets: false, reanimated: false }]],
    plugins: [keepEmptyFields, ["react-native-worklets/plugin", { omitNativeOnlyData }]],
  };
};
