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
  api.cache(true);
  return { presets: ["babel-preset-expo"], plugins: [keepEmptyFields] };
};
