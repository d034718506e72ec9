import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { defineConfig } from "vitest/config";
import type { VitestPluginContext } from "vitest/node";

const extensions = [".web.tsx", ".web.ts", ".tsx", ".ts", ".web.js", ".js", ".mjs", ".json"];

/** `.svg` files are components here too. */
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

/** With these parts of react-native-web animated views write their styles. Only Metro finds them by itself. */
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

/** The files to which the imports of a module lead, as far as their names can change without it. */
function findImports({ id, sourceCode }: { id: string; sourceCode: string }): string {
  const paths = id.includes("node_modules") ? [] : sourceCode.matchAll(/"(\.\.?(?:\/[^"\n]*)?)"/g);
  const found = Array.from(paths, ([, path = ""]) =>
    endings.find((ending) => existsSync(join(dirname(id), path + ending))),
  );
  return [...entries, ...found].join();
}

/** Cached modules go on looking for files that were renamed or moved, unless their keys change with the names. */
const cacheKeys = {
  name: "cache-keys",
  configureVitest: (context: VitestPluginContext) =>
    context.experimental_defineCacheKeyGenerator(findImports),
};

// React Native is drawn through react-native-web, as in the browser build.
const mainFields = ["browser", "module", "react-native", "main"];
const reactNative = {
  plugins: [svgDrawings, animatedStyles, cacheKeys],
  resolve: {
    alias: [{ find: /^react-native$/, replacement: "react-native-web" }],
    mainFields,
    conditions: ["browser", "import", "module", "default"],
    extensions,
  },
  // Tests in Node take the same sources as those in a page.
  ssr: { resolve: { mainFields } },
};

/** Newer Nodes have a storage of their own, which is none without a file and hides that of the page. */
const withoutStorage = ["--no-experimental-webstorage"].filter((flag) =>
  process.allowedNodeEnvironmentFlags.has(flag),
);

const shared = {
  // A busy machine may take long to load what a test draws.
  testTimeout: 30_000,
  // A worker loads the app once for all of its test files.
  isolate: false,
  setupFiles: ["./scripts/testSetup.ts"],
  exclude: ["**/node_modules/**"],
  env: { TZ: "UTC", EXPO_OS: "web" },
  // Some libraries name their entry file without its extension, which Node mentions for each test file.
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
          // Their mocks of the device's libraries would stay for the next file.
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
          setupFiles: [...shared.setupFiles, "./packages/common/src/views/testing/testPage.ts"],
        },
      },
    ],
  },
});
