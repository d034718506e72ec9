/**
 * Reuses the app's Metro settings with this folder as the root.
 */
const config = require("../../../../app/metro.config");

module.exports = {
  ...config,
  projectRoot: __dirname,
  server: { ...config.server, unstable_serverRoot: __dirname },
};
