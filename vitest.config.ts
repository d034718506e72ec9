import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { defineConfig } from "vitest/config";
import type { VitestPluginContext } from "vitest/node";

const extensions = [".web.tsx", ".web.ts", ".tsx", ".ts", ".web.js", ".js", ".mjs", ".json"];

/** Turns `.svg` files into components, as the app's bundler does. */
const svgDrawings = {
  name: "svg-drawings",
  enforce: "pre" as const,
  load: (id: string) =>
    id.endsWith(".svg")
      ? `import { createElement } from "react";
         import { SvgXml } from "react-native-svg";
         const xml = ${JSON.stringify(readFileSync(id, "utf8"))};
         export default (props) => createElement(SvgXml, { xml, override: props });`
      : undefined,
};

/**
 * Animated views need these parts of react-native-web to write their styles. Unlike Metro, Vitest doesn't find them
 * automatically.
 */
const animatedStyles = {
  name: "animated-styles",
  enforce: "pre" as const,
  load: (id: string) =>
    id.includes("js-reanimated/webUtils")
      ? `export { default as createReactDOMStyle } from "react-native-web/dist/exports/StyleSheet/compiler/createReactDOMStyle";
         export { createTextShadowValue, createTransformValue } from "react-native-web/dist/exports/StyleSheet/preprocess";`
      : undefined,
};

const endings = [...extensions, ...extensions.map((extension) => `/index${extension}`)];
const entries = ["common", "core", "ui"].map((name) =>
  readFileSync(join(import.meta.dirname, "packages", name, "package.json"), "utf8"),
);

/** Describes which files a module's imports resolve to. This can change even if the module itself stays the same. */
function findImports({ id, sourceCode }: { id: string; sourceCode: string }): string {
  const paths = id.includes("node_modules") ? [] : sourceCode.matchAll(/"(\.\.?(?:\/[^"\n]*)?)"/g);
  const found = Array.from(paths, ([, path = ""]) =>
    endings.find((ending) => existsSync(join(dirname(id), path + ending))),
  );
  return [...entries, ...found].join();
}

/**
 * Reloads a cached module if its imports now resolve to other files. Without this, the module would still import files
 * that have been renamed or moved.
 */
const cacheKeys = {
  name: "cache-keys",
  configureVitest: (context: VitestPluginContext) =>
    context.experimental_defineCacheKeyGenerator(findImports),
};

// Render React Native with react-native-web, as the browser build does.
const mainFields = ["browser", "module", "react-native", "main"];
const reactNative = {
  plugins: [svgDrawings, animatedStyles, cacheKeys],
  resolve: {
    alias: [{ find: /^react-native$/, replacement: "react-native-web" }],
    mainFields,
    conditions: ["browser", "import", "module", "default"],
    extensions,
  },
  // For tests in Node, load the same builds of libraries as for tests in jsdom.
  ssr: { resolve: { mainFields } },
};

/**
 * Turns off the `localStorage` of newer Node versions. It doesn't work without a file, and it hides the `localStorage`
 * of the test page.
 */
const withoutStorage = ["--no-experimental-webstorage"].filter((flag) =>
  process.allowedNodeEnvironmentFlags.has(flag),
);

const shared = {
  // On a busy machine, loading the modules that a test renders can take a long time.
  testTimeout: 30_000,
  // A worker loads the app only once for all of its test files.
  isolate: false,
  setupFiles: ["./scripts/setUpTests.ts"],
  exclude: ["**/node_modules/**"],
  env: { TZ: "UTC", EXPO_OS: "web" },
  // Some libraries omit the extension of their entry file, and Node would warn about this for each test file.
  execArgv: ["--disable-warning=DEP0151", ...withoutStorage],
  server: { deps: { inline: true as const } },
};

export default defineConfig({
  test: {
    experimental: { fsModuleCache: true },
    projects: [
      {
        ...reactNative,
        test: {
          ...shared,
          name: "logic",
          include: ["**/*.test.ts"],
          exclude: [...shared.exclude, "app/**"],
          environment: "node",
        },
      },
      {
        ...reactNative,
        test: {
          ...shared,
          name: "device",
          include: ["app/**/*.test.ts"],
          environment: "node",
          // Isolate these files, because mocks of device libraries would affect the next test file.
          isolate: true,
        },
      },
      {
        ...reactNative,
        test: {
          ...shared,
          name: "views",
          include: ["**/*.test.tsx"],
          environment: "jsdom",
          setupFiles: [...shared.setupFiles, "./packages/common/src/views/testing/setupJsdom.ts"],
        },
      },
    ],
  },
});
