/**
 * Reuses the app's Metro configuration with this folder as project root.
 */
const config = require("../../app/metro.config");

module.exports = { ...config, projectRoot: __dirname };
