/*
 * Runs the security screens of the phone against a test server and compares the resulting
 * navigation stack or page. Each test opens its own phone, resets the stack to a starting point
 * and calls settle before it checks anything, so that pending work can finish first.
 */
import { beforeAll, expect, it } from "vitest";
import { openPhone } from "../../testing/openPhone";

/**
 * The stack below each tested screen, and what must remain once that screen is gone.
 */
const MENU = ["Root", "ListSecuritySettings"];

// The test clock stands still while a file is loading.
beforeAll(() => import("."));

it("leads nobody on who has left before the answer came", async () => {
  const { root, server, reset, press, pressBack, settle, getStack } = await openPhone("demo");
  const openPin = async () => {
    reset(...MENU, "CheckPin");
    await settle();
  };
  const typePin = async (pin: string) => {
    for (const digit of pin) {
      press(digit);
    }
    await settle();
  };
  const leaveDuring = async (method: string, pin: string) => {
    // The hold must be in place before the last digit sends the request. The answer is released
    // only after the back press, so it reaches a screen that the user has left.
    const answer = server.hold(method);
    await typePin(pin);
    pressBack();
    answer();
    await settle();
    return getStack();
  };
  await openPin();
  expect(await leaveDuring("accounts.pin.validate", "1234")).toEqual(MENU);
  await openPin();
  // The old PIN comes first, then the new one. Its repetition, 4321 again, sends the held request.
  await typePin("1234");
  await typePin("4321");
  expect(await leaveDuring("accounts.pin.set", "4321")).toEqual(MENU);
  // The PIN was saved although the user had left, so the message must still appear, and only once.
  expect(root.flashMessage.getMessages()).toMatchObject([{ title: "createPinScreen.successMessage" }]);
});

it("speaks of no protection that the user does not have", async () => {
  const { reset, settle, getStack } = await openPhone("demo");
  reset(...MENU, "ShowTwoFaSettings");
  await settle();
  expect(getStack()).toEqual(MENU);
});

it("asks before the phone's back button leaves changes behind", async () => {
  const { click, reset, pressBack, settle, getStack } = await openPhone("demo2fa");
  const settings = [...MENU, "ShowTwoFaSettings"];
  reset(...settings);
  await settle();
  await click("login_2fa_switch");
  pressBack();
  await settle();
  expect(getStack()).toEqual([...settings, "TwoFaSettingsConfirmation"]);
});

it("shows what needs a second factor, though the server refused to tell at first", async () => {
  const { server, reset, page, settle } = await openPhone("demo2fa");
  const hasSwitch = () => page.querySelector("[data-testid=login_2fa_switch]") !== null;
  // The first request for the settings fails. No further press or navigation follows, so the
  // switch can appear only if the screen asks again by itself.
  server.fault({ target: "accounts.totp.settings.get", kind: "error" });
  reset(...MENU, "ShowTwoFaSettings");
  await settle();
  expect(hasSwitch()).toBe(false);
  await settle();
  await settle();
  expect(hasSwitch()).toBe(true);
});
