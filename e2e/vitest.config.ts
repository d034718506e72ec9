import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["src/**/*.e2e.ts"],
    globalSetup: "src/harness/buildApp.ts",
    testTimeout: 60_000,
    hookTimeout: 60_000,
    // Each file drives a browser of its own.
    maxWorkers: 4,
  },
});
