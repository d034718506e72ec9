import { defineConfig } from "vitest/config";

const SCRIPTS: Record<string, string> = {
  looks: "src/allScreenVariants.ts",
  screenshots: "src/screenshots.ts",
  "phone-looks": "src/allScreenVariants.ts",
};

export default defineConfig(({ mode }) => ({
  test: {
    include: [SCRIPTS[mode] ?? "src/**/*.e2e.ts"],
    globalSetup: "src/harness/buildApp.ts",
    testTimeout: 300_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 40_000 } },
    // Each file drives a browser of its own.
    maxWorkers: 4,
    // Nobody looks at the new machine of a check, which may starve a browser for a while. The report names such a flow.
    retry: process.env.CI ? 1 : 0,
    tags: [
      { name: "browser", description: "Needs what only a browser has." },
      {
        name: "main",
        description: "A main road, which every check walks on the stand-in for the phone as well.",
      },
    ],
    ...(mode.startsWith("phone") && {
      globalSetup: "phone/buildPhone.ts",
      env: { E2E_PHONE: "1" },
      tagsFilter: ["!browser"],
    }),
  },
}));
