// @module-tag browser

import type { Locator, Page } from "playwright-core";
import { expect } from "vitest";
import { drag, flow, GALLERY_FOLDER } from "./harness";

// With this folder, `/` opens the gallery instead of the app in the flows below.
flow.override("appFolder", GALLERY_FOLDER);

/**
 * The controls to use on each page of the gallery. `result` must appear after a control has been used. `typed` is the
 * text to type into a text field.
 */
const CONTROLS: Record<string, [control: string, result: string, typed?: string][]> = {
  rows: [
    ["role=button[name='Change PIN']", "text=pressed: row"],
    ["role=switch[name='Notifications']", "role=switch[name='Notifications'][checked]"],
    ["role=button[name='Delete account']", "text=pressed: danger"],
    ["role=button[name='More']", "text=Only you can see this comment."],
  ],
  progress: [["role=switch[name='info']", "role=switch[name='info'][checked=false]"]],
  inputs: [
    ["role=textbox[name='Amount']", "text=/worth 5?7/", "7"],
    ["role=button[name='All']", "text=worth 1234.56"],
    ["role=textbox[name='Search a coin']", "css=input[value=bit]", "bit"],
    ["role=textbox[name='Enter 2FA code']", "text=Wrong code", "123456"],
    ["role=link[name='Send it again']", "text=pressed link: resend"],
  ],
  bars: [
    ["role=button[name='Menu'] >> nth=0", "text=pressed: menu"],
    ["role=button[name='Scan QR code']", "text=pressed: scanner"],
    ["role=button[name='Go back'] >> nth=0", "text=pressed: back"],
    ["role=tab[name='Day']", "role=tab[name='Day'][selected]"],
    ["role=button[name='Receive']", "text=PromptCryptoToReceive"],
  ],
  currencies: [["role=button[name=/^Dogecoin/] >> nth=0", "text=pressed: DOGE"]],
  pickers: [
    ["role=textbox[name='Search a Coin']", "text=Coin not found", "gold"],
    ["role=button[name=/^Dogecoin/] >> nth=0", "text=pressed: DOGE"],
  ],
  sheets: [
    ["role=button[name='No commission'] >> nth=0", "text=Transactions without a commission"],
    ["role=button[name='Close'] >> nth=-1", "role=button[name='Choose a network']"],
    ["role=button[name='Choose a network']", "role=button[name='Tron']"],
    ["role=button[name='Tron']", "text=Tron,closed"],
  ],
  stack: [
    ["role=button[name='E-mail']", "role=textbox[name='E-mail']"],
    ["role=button[name='Go back'] >> nth=-1", "role=button[name='E-mail']"],
  ],
  toasts: [["role=button[name='Limit saved']", "data-testid=toast-message"]],
  menus: [
    ["role=button[name='Security'] >> nth=0", "text=pressed: security"],
    ["role=button[name='German']", "role=button[name='Sicherheit'] >> nth=0"],
  ],
};

/**
 * Ends the search for a control that Tab never reaches. The focus is checked before each press, so
 * a control can be at most 99 presses away.
 */
const MAX_TABS = 100;

/**
 * Presses Tab from wherever the previous step left the focus. Throws if the control never gets it,
 * so a control that works only by mouse fails the test.
 */
async function reachByKeyboard(page: Page, control: Locator): Promise<void> {
  await control.waitFor();
  for (let tabs = 0; tabs < MAX_TABS; tabs += 1) {
    // Check before the first Tab, because the control may already have the focus and would be
    // skipped.
    if (await control.evaluate((element) => element === document.activeElement)) {
      return;
    }
    await page.keyboard.press("Tab");
  }
  throw new Error(`The Tab key doesn't reach ${control}`);
}

/**
 * Each method must leave a text field focused, because the caller then types into whatever has the
 * focus.
 */
const INPUT_METHODS = {
  mouse: (_page: Page, control: Locator) => control.click(),
  touch: (_page: Page, control: Locator) => control.tap(),
  async keyboard(page: Page, control: Locator) {
    await reachByKeyboard(page, control);
    // An input element only needs the focus, because its text is typed afterwards. Other controls
    // must react to Enter.
    if (!(await control.evaluate((element) => element instanceof HTMLInputElement))) {
      await page.keyboard.press("Enter");
    }
  },
};

flow(
  "every button in the gallery of controls has a name for screen readers",
  async ({ device: { page } }) => {
    await page.goto("/");
    const links = page.getByRole("link");
    // `allTextContents` doesn't wait. On a page without links yet, the loop would check nothing
    // and the test would pass.
    await links.first().waitFor();
    for (const group of await links.allTextContents()) {
      await page.goto(`/?group=${group}`);
      const frames = page.locator("iframe");
      // `all` doesn't wait either. The index starts at 0, so this waits for the fourth frame.
      await frames.nth(3).waitFor();
      for (const frame of await frames.all()) {
        const content = frame.contentFrame();
        // `count` returns at once, so an empty frame would pass as having no nameless buttons.
        await content.getByTestId("page").waitFor();
        const nameless = content.getByRole("button", { name: /^$/ });
        // Busy buttons may lack a name. `group` tells in the failure message which page is at
        // fault.
        expect(await nameless.and(content.locator(":not([aria-busy=true])")).count(), group).toBe(0);
      }
    }
  },
);

flow.for(["mouse", "touch", "keyboard"] as const)(
  "the user can operate the controls of the gallery by %s",
  async (method, { device: { page } }) => {
    for (const [group, controls] of Object.entries(CONTROLS)) {
      await page.goto(`/?group=${group}&theme=light`);
      // The steps share one page without a reload, so their order matters. In `sheets`, closing
      // the first sheet brings back the button that the next step presses.
      for (const [control, result, typed = ""] of controls) {
        await INPUT_METHODS[method](page, page.locator(control));
        // An empty text presses no key. Whether typing replaces or extends a field's content
        // depends on the selection, so "Amount" accepts both 57 and 7.
        await page.keyboard.type(typed);
        await page.locator(result).waitFor();
      }
    }
  },
);

flow(
  "the user can close a sheet by dragging it down, but can't stop it once it is closing",
  async ({ device: { page } }) => {
    await page.goto("/?group=sheets&theme=light");
    const open = page.getByRole("button", { name: "Open the sheet" });
    const content = page.getByText("Drag me down");
    await open.click();
    await drag(content, { toY: 200 });
    await content.waitFor({ state: "detached" });

    await open.click();
    // `hover` waits until the sheet has stopped sliding in, and puts the mouse on it. After
    // Escape, it would wait for the moving sheet to stand still.
    await content.hover();
    const { x, y } = (await content.boundingBox()) ?? { x: 0, y: 0 };
    await page.keyboard.press("Escape");
    // Press while the sheet is closing, to try to catch it.
    await page.mouse.down();
    await page.mouse.move(x, y + 40, { steps: 5 });
    await page.mouse.up();
    // If the drag had stopped the sheet, it would stay in the document and this wait would time
    // out.
    await content.waitFor({ state: "detached" });
  },
);
