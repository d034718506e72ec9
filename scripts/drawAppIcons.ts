import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { chromium } from "playwright-core";
import { findChromium } from "../e2e/src/harness/findChromium";
import { PRODUCT_LOGO_SHAPE } from "../packages/ui/src/images/productLogoShape";

// Draws the icons and splash screens that the system shows for the app. Run this after changing the logo:
// npx tsx scripts/drawAppIcons.ts

const ASSETS = join(import.meta.dirname, "../app/assets");
const BANDS = [PRODUCT_LOGO_SHAPE.leftBand, PRODUCT_LOGO_SHAPE.rightBand];
const ORANGE = "#F7931A";
const ICON_SIZE = 1024;
const SPLASH_SIZE = 400;

/** Draws the logo. It takes up `share` of the picture's width. */
function drawMark(size: number, share: number, colour: string, background = "none"): string {
  const scale = (size * share) / PRODUCT_LOGO_SHAPE.size;
  const margin = (size * (1 - share)) / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" style="display: block">
    <rect width="${size}" height="${size}" fill="${background}"/>
    <g fill="${colour}" transform="translate(${margin} ${margin}) scale(${scale})">
      ${BANDS.map((band) => `<path d="${band}"/>`).join("")}
    </g>
  </svg>`;
}

const PICTURES = {
  "icon.png": drawMark(ICON_SIZE, 0.7, "#fff", ORANGE),
  // The system crops this picture to a circle or another shape.
  "adaptive-icon.png": drawMark(ICON_SIZE, 0.45, "#fff"),
  // These pictures look like the app's own splash screen, which replaces them without a visible jump.
  "splash.png": drawMark(SPLASH_SIZE, 1, "#ffffff"),
  "splash-dark.png": drawMark(SPLASH_SIZE, 1, "#1e1f21"),
};

const browser = await chromium.launch({ executablePath: findChromium(), args: ["--no-sandbox"] });
const page = await browser.newPage();
for (const [name, svg] of Object.entries(PICTURES)) {
  await page.setContent(`<body style="margin: 0">${svg}`);
  await page.locator("svg").screenshot({ path: join(ASSETS, name), omitBackground: true });
}
await browser.close();

writeFileSync(
  join(ASSETS, "android/drawable/ic_small_icon.xml"),
  `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp"
    android:height="24dp"
    android:viewportWidth="${PRODUCT_LOGO_SHAPE.size}"
    android:viewportHeight="${PRODUCT_LOGO_SHAPE.size}">
${BANDS.map((band) => `  <path android:fillColor="#FFFFFFFF" android:pathData="${band}" />`).join("\n")}
</vector>
`,
);
