/**
 * Bundles with the app's Metro settings, but resolves the UI package to empty modules.
 */
const config = require("../../../../app/metro.config");

module.exports = {
  ...config,
  projectRoot: __dirname,
  server: { ...config.server, unstable_serverRoot: __dirname },
  resolver: {
    ...config.resolver,
    // Matches `ui` and `ui/icons`, but not `uikit`.
    resolveRequest: (context, name, platform) =>
      /^ui(\/|$)/.test(name) ? { type: "empty" } : context.resolveRequest(context, name, platform),
  },
};
