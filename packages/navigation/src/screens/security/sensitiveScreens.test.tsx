/*
 * Renders the whole navigation tree against a test app and drives it by links, key presses and
 * window widths. One test compares the two-factor key before and after a restart; the other checks
 * when a prompt for a new PIN stays and when it goes. `openApp` wraps the rendered result, so that
 * its helpers wait for the app to settle before the test reads the page.
 */
import { createTestRoot, type TestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { NavigationRoot } from "../..";
import { renderAndSettle } from "../../testing/renderAndSettle";

async function openApp(app: TestRoot, width: number) {
  app.resize(width);
  const rendered = await renderAndSettle(app, <NavigationRoot />);
  return {
    ...rendered,
    async openPage(path: string) {
      act(() => app.openLink(`com.tovrinwallet://${path}`));
      await rendered.settle();
    },
    async typePin(pin: string) {
      for (const digit of pin) {
        rendered.press(digit);
      }
      await rendered.settle();
    },
  };
}

const readKey = (page: HTMLElement) => page.querySelector("[data-testid='2fa-key']")?.textContent;

it.each([400, 1280])(
  "shows the same two-factor setup key after a restart (width of the window: %i)",
  async (width) => {
    const first = await createTestRoot();
    await first.signIn("demo");
    const visit = await openApp(first, width);
    await visit.openPage("linkAuthenticator?providerKind=common");
    const key = readKey(visit.page);
    // Without this check, a key missing from both apps would go unnoticed below, since `undefined`
    // equals `undefined`.
    expect(key).toMatch(/^\w{32}$/);
    visit.rerender(null);

    const second = await first.restart();
    await second.connect();
    const { page, openPage } = await openApp(second, width);
    for (const path of ["2faSecretQr", "linkAuthenticator?providerKind=common"]) {
      await openPage(path);
      expect(readKey(page)).toBe(key);
    }
  },
);

it("keeps the prompt for a new PIN when the layout changes, but closes the prompt when another page opens", async () => {
  const app = await createTestRoot();
  await app.signIn("demo");
  const { openPage, typePin, pressBack, resize, settle, press, click, sees } = await openApp(app, 400);
  const isAsked = () => sees("Enter your new PIN code");
  await openPage("security");
  press("PIN code");
  await settle();
  await typePin("1234");
  expect(isAsked()).toBe(true);
  // The app starts at 400, so these widths switch the layout in both directions and end in the
  // wide one, where the rest of the test runs.
  for (const width of [1280, 400, 1280]) {
    act(() => resize(width));
    await settle(5000);
    expect(isAsked()).toBe(true);
  }
  await openPage("limits");
  pressBack();
  await settle();
  // Seeing the settings proves that the page is back, so the missing prompt isn't just due to
  // another page being on top.
  expect([sees("Biometrics and PIN"), isAsked()]).toEqual([true, false]);

  await click("change-pin-btn");
  await typePin("1234");
  await openPage("2faIntroduction");
  pressBack();
  await settle();
  expect([sees("Biometrics and PIN"), isAsked()]).toEqual([true, false]);
});
