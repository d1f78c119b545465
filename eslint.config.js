const { defineConfig } = require("eslint/config");
const expo = require("eslint-config-expo/flat");

module.exports = defineConfig([
  expo,
  { ignores: ["dist*/**", ".expo/**", "android/**", ".solvaria/**"] },
  {
    rules: {
      "import/no-unresolved": "off",
      "react/no-unescaped-entities": "off",
    },
  },
]);
