import { describe, expect } from "vitest";
import { flow, type Look } from "./harness";
import { visitRoutes } from "./routes/visitRoutes";

// Looks for what is wrong with a screen in one language, theme or width only. Takes too long for every day.

const LANGUAGES: Look["language"][] = ["en", "de", "es", "fr", "it", "pt", "ru"];
const THEMES: Look["theme"][] = ["light", "dark"];
/** The smallest phone, a common one, and a wide window. */
const SIZES = [
  { layout: "phone", width: 320 },
  { layout: "phone", width: 390 },
  { layout: "wide", width: 1280 },
] as const;
const HOUR = 3_600_000;

describe.each(LANGUAGES)("%s", (language) => {
  describe.each(THEMES)("%s", (theme) => {
    describe.each(SIZES)("$width", ({ layout, width }) => {
      flow.override({ look: { language, theme }, layout });
      flow("every route", { timeout: HOUR }, async ({ twoFaUser, server }) => {
        await twoFaUser.device.page.setViewportSize({ width, height: 844 });
        const faults = await visitRoutes(twoFaUser, layout, server);
        // There is much to read before all is done.
        console.log(faults.join("\n"));
        expect(faults).toHaveLength(0);
      });
    });
  });
});
