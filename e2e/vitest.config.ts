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
    // Each worker runs its own browser, which keeps more than one processor core busy.
    maxWorkers: "75%",
    // Retry once on CI, because a new machine may be too busy for a browser at first. The report marks retried flows.
    retry: process.env.CI ? 1 : 0,
    tags: [
      { name: "browser", description: "Needs features that only a browser has." },
      {
        name: "main",
        description: "One of the most important flows, which `npm test` also runs on the simulated phone.",
      },
    ],
    ...(mode.startsWith("phone") && {
      globalSetup: "phone/buildSimulatedPhone.ts",
      env: { E2E_PHONE: "1" },
      tagsFilter: ["!browser"],
    }),
  },
}));
