import type { Browser } from "playwright-core";
import { createSandbox } from "sandbox";
import type { Result } from "../main";
import { median } from "../median";
import { getBusyTime, launch, openPhone } from "./browser";
import { bundle } from "./bundles";

/** Milliseconds that the splash goes on once the app is there. */
const SPLASH = 1100;
/** The engine keeps the code that it has read, as phones have it from the start. */
const FIRST_VISITS = 5;
const ROUNDS = 20;

/** Seconds that each visit of a page keeps the main thread busy, until the control can be used. */
async function createVisitor(browser: Browser, folder: string, control: string) {
  const sandbox = createSandbox({ appFolder: folder });
  const [{ url }, { page, devTools }] = await Promise.all([sandbox.listen(), openPhone(browser)]);
  return {
    async visit(): Promise<number> {
      await page.goto("about:blank");
      await page.goto(url);
      await page.getByTestId(control).waitFor();
      await page.waitForTimeout(SPLASH);
      return getBusyTime(devTools);
    },
    leave: () => sandbox.close(),
  };
}

/** The way to the welcome screen, against a page with nothing but the libraries that every such app needs. */
export async function run(): Promise<Result[]> {
  const [appFolder, emptyFolder] = await Promise.all([bundle("app"), bundle("emptyPage")]);
  // Else the engine reads the whole bundle once more for the developer tools, at the first error that a library catches.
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
      name: "app: the work of opening it, against an empty page",
      ratio: median(ratios.slice(FIRST_VISITS)),
      limit: 4,
    },
  ];
}
