import type { Browser } from "playwright-core";
import { createSandbox } from "sandbox";
import type { Result } from "../main";
import { median } from "../median";
import { getMainThreadBusyTime, launch, openPhoneSizedPage } from "./browser";
import { bundle } from "./bundles";

/** How long to wait for the splash screen to disappear once the app is ready, in milliseconds. */
const SPLASH = 1100;
/**
 * The number of visits before the measurement starts. During these visits, the browser compiles the code and caches the
 * result. Phones don't need this, because their bundle is already compiled.
 */
const FIRST_VISITS = 5;
const ROUNDS = 20;

/**
 * Serves a page. `visit` opens it, waits until `control` is visible, and returns how many seconds the main thread was
 * busy.
 */
async function createVisitor(browser: Browser, folder: string, control: string) {
  const sandbox = createSandbox({ appFolder: folder });
  const [{ url }, { page, devTools }] = await Promise.all([sandbox.listen(), openPhoneSizedPage(browser)]);
  return {
    async visit(): Promise<number> {
      await page.goto("about:blank");
      await page.goto(url);
      await page.getByTestId(control).waitFor();
      await page.waitForTimeout(SPLASH);
      return getMainThreadBusyTime(devTools);
    },
    leave: () => sandbox.close(),
  };
}

/**
 * Compares opening the welcome screen with opening an empty page, which only loads React Native and the usual libraries
 * for navigation, gestures and animations.
 */
export async function run(): Promise<Result[]> {
  const [appFolder, emptyFolder] = await Promise.all([bundle("app"), bundle("emptyPage")]);
  // This flag keeps the JavaScript engine from parsing the whole bundle a second time for the developer tools.
  // Otherwise, this would happen as soon as a library catches an error.
  const browser = await launch(["--js-flags=--no-enable-lazy-source-positions"]);
  const app = await createVisitor(browser, appFolder, "login-btn");
  const empty = await createVisitor(browser, emptyFolder, "start");
  const ratios: number[] = [];
  for (let round = 0; round < FIRST_VISITS + ROUNDS; round += 1) {
    ratios.push((await app.visit()) / (await empty.visit()));
  }
  await Promise.all([browser.close(), app.leave(), empty.leave()]);
  return [
    {
      name: "app: processor time for opening it, compared to an empty page",
      ratio: median(ratios.slice(FIRST_VISITS)),
      limit: 4,
    },
  ];
}
