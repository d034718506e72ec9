// Compiles this project with the same Babel settings as the app.
module.exports = require("../../../../app/babel.config");
