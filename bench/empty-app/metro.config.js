const { getDefaultConfig } = require("expo/metro-config");
const path = require("node:path");

const project = path.resolve(__dirname, "../..");
const config = getDefaultConfig(__dirname);
config.watchFolders = [path.join(project, "node_modules")];
config.resolver.nodeModulesPaths = [path.join(project, "node_modules")];
module.exports = config;
