import { join } from "node:path";
import { defineConfig } from "vitest/config";
import { FILES, WALKED } from "./phone/flows.ts";

const BROWSER_FILES: Record<string, string> = {
  looks: "src/everyLook.ts",
  screenshots: "src/screenshots.ts",
};
const PHONE_FILES: Record<string, string> = { phone: FILES, "phone-looks": "src/everyLook.ts" };

export default defineConfig(({ mode }) => ({
  test: {
    include: [BROWSER_FILES[mode] ?? "src/**/*.e2e.ts"],
    globalSetup: "src/harness/buildApp.ts",
    testTimeout: 300_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 15_000 } },
    // Each file drives a browser of its own.
    maxWorkers: 4,
    // Nobody looks at the new machine of a check, which may starve a browser for a while. The report names such a flow.
    retry: process.env.CI ? 1 : 0,
    ...(mode in PHONE_FILES && {
      include: [PHONE_FILES[mode] ?? ""],
      globalSetup: "phone/buildPhone.ts",
      env: { E2E_APP: join(import.meta.dirname, "dist/phone") },
      testNamePattern: WALKED,
    }),
  },
}));
