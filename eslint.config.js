const { defineConfig } = require("eslint/config");
const expo = require("eslint-config-expo/flat");

module.exports = defineConfig([
  expo,
  { ignores: ["**/*.json", "dist*/**", ".expo/**", "android/**", ".solvaria/**"] },
  {
    files: ["**/*.mjs", "tests/setup.js"],
    languageOptions: { globals: { Buffer: "readonly", jest: "readonly" } },
  },
  {
    rules: {
      "import/no-unresolved": "off",
      "react/no-unescaped-entities": "off",
    },
  },
]);
