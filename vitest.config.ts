import { defineConfig } from "vitest/config";

const extensions = [".web.tsx", ".web.ts", ".tsx", ".ts", ".web.js", ".js", ".mjs", ".json"];

// React Native is drawn through react-native-web, as in the browser build.
const reactNative = {
  resolve: {
    alias: [{ find: /^react-native$/, replacement: "react-native-web" }],
    mainFields: ["browser", "module", "react-native", "main"],
    conditions: ["browser", "import", "module", "default"],
    extensions,
  },
  define: { __DEV__: "true", "process.env.EXPO_OS": '"web"' },
};

export default defineConfig({
  test: {
    projects: [
      {
        ...reactNative,
        test: {
          name: "logic",
          include: ["**/*.test.ts"],
          exclude: ["**/node_modules/**"],
          environment: "node",
          env: { TZ: "UTC" },
          server: { deps: { inline: true } },
        },
      },
      {
        ...reactNative,
        test: {
          name: "views",
          include: ["**/*.test.tsx"],
          exclude: ["**/node_modules/**"],
          environment: "jsdom",
          env: { TZ: "UTC" },
          setupFiles: ["./scripts/testViews.ts"],
          server: { deps: { inline: true } },
        },
      },
    ],
  },
});
