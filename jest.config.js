// Learners' phones change their clocks twice a year.
process.env.TZ = "Europe/Madrid";

const expo = require("jest-expo/jest-preset");

const shared = {
  moduleNameMapper: {
    ...expo.moduleNameMapper,
    "^@/(.*)$": "<rootDir>/src/$1",
    "^@assets/(.*)$": "<rootDir>/assets/$1",
    "^icons/(.*)$": "<rootDir>/node_modules/lucide/dist/esm/icons/$1.mjs",
  },
};

module.exports = {
  // A busy machine is no fault of the code.
  testTimeout: 30_000,
  projects: [
    {
      ...expo,
      ...shared,
      displayName: "app",
      testMatch: ["<rootDir>/src/**/*.test.{ts,tsx}"],
      moduleFileExtensions: [...(expo.moduleFileExtensions ?? ["js", "json", "jsx", "ts", "tsx"]), "mjs"],
      transform: { ...expo.transform, "\\.mjs$": "babel-jest" },
      transformIgnorePatterns: [
        "/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|expo-.*|lucide|@noble|standard-navigation|firebase|@firebase)/?)",
      ],
      setupFiles: [...(expo.setupFiles ?? []), "<rootDir>/tests/setup.js"],
    },
    {
      displayName: "cloud",
      testEnvironment: "node",
      moduleNameMapper: shared.moduleNameMapper,
      testMatch: ["<rootDir>/local-cloud/**/*.test.ts"],
      transform: { "\\.[jt]sx?$": "babel-jest" },
    },
    {
      displayName: "phone and page",
      testEnvironment: "node",
      testMatch: ["<rootDir>/tests/{phone,page}/*.test.ts"],
      transform: { "\\.[jt]sx?$": "babel-jest" },
    },
  ],
};
