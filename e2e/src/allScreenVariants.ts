import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { describe, expect } from "vitest";
import { flow, isSimulatedPhone, type Look, takeStableScreenshot } from "./harness";
import { visitRoutes } from "./routes/visitRoutes";

// Finds faults that a screen only has in some languages, themes or widths. This takes too long to run every day.
// `PICTURES=folder` saves a picture of each screen.

const LANGUAGES: Look["language"][] = ["en", "de", "es", "fr", "it", "pt", "ru"];
const THEMES: Look["theme"][] = ["light", "dark"];
/** The smallest phone, a common one, and a wide window. */
const SIZES = [
  ["320", { layout: "phone", width: 320 }],
  ["390", { layout: "phone", width: 390 }],
  ["1280", { layout: "wide", width: 1280 }],
] as const;
/** Windows with the largest text size that Android's settings offered before version 14. */
const ENLARGED = [
  ["enlarged-390", { layout: "phone", width: 390, fontScale: 1.3 }],
  ["enlarged-1280", { layout: "wide", width: 1280, fontScale: 1.3 }],
] as const;
const WINDOWS = isSimulatedPhone ? [...SIZES, ...ENLARGED] : SIZES;
const HOUR = 3_600_000;
const { PICTURES } = process.env;

describe.each(LANGUAGES)("%s", (language) => {
  describe.each(THEMES)("%s", (theme) => {
    describe.each(WINDOWS)("%s", (name, { layout, width, ...texts }) => {
      flow.override({ look: { language, theme, ...texts }, layout });
      flow(
        "every screen opens without errors, and all its texts fit",
        { timeout: HOUR },
        async ({ twoFaUser, server }) => {
          await twoFaUser.device.page.setViewportSize({ width, height: 844 });
          const folder = PICTURES && join(PICTURES, `${language}-${theme}-${name}`);
          if (folder) {
            mkdirSync(folder, { recursive: true });
          }
          const faults = await visitRoutes(twoFaUser, layout, server, async (kind, page) => {
            if (folder) {
              writeFileSync(join(folder, `${kind}.png`), await takeStableScreenshot(page));
            }
          });
          // Print the faults right away, because the whole run takes a long time.
          console.log(faults.join("\n"));
          expect(faults).toHaveLength(0);
        },
      );
    });
  });
});
