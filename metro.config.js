const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
config.transformer.asyncRequireModulePath = require.resolve("./bundling/asyncRequire.js");
module.exports = config;
