import { createTestRoot, type TestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { NavigationRoot } from "../..";
import { renderAndSettle } from "../../testing/renderAndSettle";

const MINUTE = 60_000;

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
  "keeps the two-factor setup key for an hour, then shows a new key (width of the window: %i)",
  async (width) => {
    const first = await createTestRoot({ numbers: { accessTokenLife: 600 * MINUTE } });
    await first.signIn("demo");
    const visit = await openApp(first, width);
    await visit.openPage("linkAuthenticator?providerKind=common");
    const key = readKey(visit.page);
    expect(key).toMatch(/^\w{32}$/);
    visit.rerender(null);

    const second = await first.restart();
    await second.connect();
    const { page, click, leave, returnToApp, openPage, settle } = await openApp(second, width);
    for (const path of ["2faSecretQr", "linkAuthenticator?providerKind=common"]) {
      await openPage(path);
      expect(readKey(page)).toBe(key);
    }
    for (const [absence, isSame] of [
      [50 * MINUTE, true],
      [10 * MINUTE, false],
    ] as const) {
      act(leave);
      await settle(absence);
      act(returnToApp);
      await settle();
      expect(readKey(page) === key).toBe(isSame);
    }
    expect(readKey(page)).toMatch(/^\w{32}$/);

    for (const [button, step] of [
      ["show_qr", "secure_tfa_qr_img"],
      ["secure_tfa_enter_code_btn", "2fa-input"],
    ] as const) {
      await openPage("linkAuthenticator?providerKind=akm");
      const isThere = () => page.querySelector(`:not([inert] *)[data-testid='${step}']`) !== null;
      await click(button);
      for (const absence of [MINUTE, 60 * MINUTE]) {
        expect(isThere()).toBe(true);
        act(leave);
        await settle(absence);
        act(returnToApp);
        await settle();
      }
      expect(isThere()).toBe(false);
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
  for (const width of [1280, 400, 1280]) {
    act(() => resize(width));
    await settle(5000);
    expect(isAsked()).toBe(true);
  }
  await openPage("limits");
  pressBack();
  await settle();
  expect([sees("Biometrics and PIN"), isAsked()]).toEqual([true, false]);

  await click("change-pin-btn");
  await typePin("1234");
  await openPage("2faIntroduction");
  pressBack();
  await settle();
  expect([sees("Biometrics and PIN"), isAsked()]).toEqual([true, false]);
});
