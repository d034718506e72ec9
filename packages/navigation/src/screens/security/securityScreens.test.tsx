/*
 * Uses the security screens as a user would, with a simulated server, network and biometric
 * sensor, and mostly checks which screens remain on the stack. A typical test resets the stack to
 * the menu and one more screen, acts, lets everything settle and compares the stack. Holding,
 * failing or ignoring a call beforehand lets a test choose what happens before the answer. Each
 * test renders its own layout, so no state carries over.
 */
import { CommonErrorCode } from "api";
import { provideDeviceFeatures } from "common";
import { RouteKind } from "core";
import { act } from "react";
import { expect, it, vi } from "vitest";
import { renderPhoneLayout } from "../../testing/renderPhoneLayout";
import { renderWideLayout } from "../../testing/renderWideLayout";

/**
 * The stack while the security menu is on top. Tests append the screen they start from, and expect
 * just these two when that screen has closed.
 */
const MENU = ["Root", "ListSecuritySettings"];

async function openPinPhone(user = "demo") {
  const phone = await renderPhoneLayout(user);
  return {
    ...phone,
    // Starts from the menu again, so one test can go through the PIN change twice.
    async openPin() {
      phone.reset(...MENU, "CheckPin");
      await phone.settle();
    },
    // Settles once, after the last digit. If the server's answer is held, this returns while the
    // call is still waiting.
    async typePin(pin: string) {
      for (const digit of pin) {
        phone.press(digit);
      }
      await phone.settle();
    },
  };
}

it("doesn't open the next step of the PIN change if the user goes back before the server answers", async () => {
  const { root, server, openPin, typePin, pressBack, settle, getStack } = await openPinPhone();
  // Releases the answer only after the user has gone back, so it reaches a screen that is no
  // longer there.
  const leaveDuring = async (method: string, pin: string) => {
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
  await typePin("1234");
  // Chooses the new PIN. The helper types it a second time to confirm it, and only that sends
  // accounts.pin.set.
  await typePin("4321");
  expect(await leaveDuring("accounts.pin.set", "4321")).toEqual(MENU);
  // The server has changed the PIN, so the user must learn of it even after leaving. The abandoned
  // check of the old PIN adds no message.
  expect(root.flashMessage.getMessages()).toMatchObject([{ title: "createPinScreen.successMessage" }]);
});

it.each([
  ["the answer to a PIN change gets lost", undefined, "The change may have been made"],
  ["the server rejects the old PIN", CommonErrorCode.PinInvalid, "Wrong PIN code"],
])("returns to the menu with a message if %s", async (_, code, title) => {
  const { root, server, openPin, typePin, settle, getStack } = await openPinPhone();
  await openPin();
  await typePin("1234");
  await typePin("4321");
  if (code) {
    server.failNext("accounts.pin.set", code);
  } else {
    // The request is sent but never answered, so the app can't know whether the PIN has changed.
    server.ignoreNext("accounts.pin.set");
  }
  await typePin("4321");
  // Gives the app enough time to stop waiting for the lost answer. The rejected PIN doesn't need
  // the wait.
  await settle(31_000);
  expect(root.flashMessage.getMessages()).toMatchObject([{ title: expect.stringContaining(title) }]);
  expect(getStack()).toEqual(MENU);
});

it("closes a screen that contains a secret when another screen covers it", async () => {
  const { openLink, openPin, typePin, reset, settle, getStack } = await openPinPhone();
  const limits = [...MENU, "ListLimits"];
  // Opens the limits through a link, on top of the current screen. That screen has to disappear
  // from underneath, which leaves the limits directly above the menu.
  const cover = async () => {
    act(() => openLink("com.tovrinwallet://limits"));
    await settle();
    return getStack();
  };
  await openPin();
  // Moves on to PromptNewPin, which has the old PIN in its parameters.
  await typePin("1234");
  expect(await cover()).toEqual(limits);
  for (const name of ["PromptOtpToEnableTwoFa", "TwoFaShowSecretQr"]) {
    reset(...MENU, { name, params: { providerKind: "common", secret: "JBFHX9CSUMMI2IFV" } });
    await settle();
    expect(await cover()).toEqual(limits);
  }
});

// The number is the step after which the server answers: 0 is before the user leaves, 1 is during
// the absence and 2 is after the return. The three digits of the first case are too few to send,
// so CheckPin stays. In the second case, PromptNewPin has already replaced CheckPin, so closing it
// leaves only the menu.
it.each([
  ["keeps the prompt for the old PIN open", "while typing the PIN", "123", 0, [...MENU, "CheckPin"]],
  ["closes the prompt for the new PIN", "after the server has accepted the old PIN", "1234", 0, MENU],
  ["doesn't ask for a new PIN", "before the server has accepted the old PIN", "1234", 1, MENU],
  ["asks for a new PIN", "and returns before the server answers", "1234", 2, [...MENU, "PromptNewPin"]],
])("%s if the user leaves the app %s", async (_, _occasion, typed, answeredAfter, stack) => {
  const { server, openPin, typePin, leave, returnToApp, settle, getStack } = await openPinPhone();
  const answer = server.hold("accounts.pin.validate");
  await openPin();
  await typePin(typed);
  // With answeredAfter at 1, for example, the order is leave, answer, return. Settling after each
  // step lets its effects finish before the next one.
  for (const [step, happens] of [() => {}, leave, returnToApp].entries()) {
    act(happens);
    if (step === answeredAfter) {
      answer();
    }
    await settle();
  }
  // Whatever the order, leaving the app must not send a PIN change.
  expect([getStack(), server.calls("accounts.pin.set")]).toEqual([stack, []]);
});

// The last value is the absence in milliseconds. An hour is long enough for the app to lock, while
// 0 only puts it in the background.
it.each([
  ["CheckBiometricsPin", "in the background", 0],
  ["PromptOtpToBiometrics", "locked", 3_600_000],
])("closes the screen %s after the app was %s", async (screen, _, absence) => {
  const { network, leave, returnToApp, reset, settle, getStack } = await openPinPhone("demo2fa");
  const switches = [...MENU, "PromptBiometricSettings"];
  reset(...switches, screen);
  await settle();
  act(leave);
  // The phone stays offline from here on, so the screen has to close without help from the server.
  act(() => network.disconnect());
  await settle(absence);
  act(returnToApp);
  await settle();
  expect(getStack()).toEqual(switches);
});

it("closes the PIN change if the user has changed the PIN on another device", async () => {
  const { server, openPin, typePin, getStack } = await openPinPhone();
  await openPin();
  await typePin("1234");
  // The old PIN has already passed its first check, so only the second check, in accounts.pin.set,
  // can notice the change.
  server.account({ account: "demo", patch: { pin: "7777" } });
  await typePin("4321");
  await typePin("4321");
  expect(getStack()).toEqual(MENU);
});

it("keeps the PIN change open while the phone is offline", async () => {
  const { network, openPin, typePin, settle, getStack } = await openPinPhone();
  await openPin();
  await typePin("1234");
  act(() => network.disconnect());
  await settle(30_000);
  act(() => network.connect());
  await settle(2000);
  // The screen closes when the app goes to the background or another screen covers it. A lost
  // connection is neither, so the user can carry on.
  expect(getStack()).toEqual([...MENU, "PromptNewPin"]);
});

it("reports a problem with biometrics, not a wrong PIN or code, if the phone can't create a key", async () => {
  const { root, device, server, reset, settle, typePin, type, getStack } = await openPinPhone("demo2fa");
  // The PIN and the code entered below are correct, so a message that calls either of them wrong
  // would mislead the user.
  device.biometrics.canMakeKeys = false;
  const switches = [...MENU, "PromptBiometricSettings"];
  reset(...switches, "CheckBiometricsPin");
  await settle();
  await typePin("1234");
  expect(getStack()).toEqual(switches);
  reset(...switches, "PromptOtpToBiometrics");
  await settle();
  type("2fa-input", server.code({ account: "demo2fa" }).code);
  await settle();
  expect(getStack()).toEqual(switches);
  const messages = root.flashMessage.getMessages();
  expect(messages.map(({ title }) => title)).toEqual(["biometricsError.setUp", "biometricsError.setUp"]);
  // The message has to open the main system settings, because the system's page for this app has no way to add a
  // fingerprint.
  const openSystemSettings = vi.fn();
  // Replaces the function after the messages were created, so pressing one has to look up the
  // current function.
  provideDeviceFeatures({ openSystemSettings });
  messages[0]?.onPress?.();
  expect(openSystemSettings).toHaveBeenCalledOnce();
});

it("doesn't ask for a fingerprint if the user opens another screen before the prompt appears", async () => {
  const { root, device, server, reset, settle, openLink } = await renderPhoneLayout("demo2fa");
  // Biometrics must already replace codes, or the next screen would have no reason to ask for a
  // fingerprint.
  await act(() => root.biometricSettingsManager.addTwoFaBiometrics(server.code({ account: "demo2fa" }).code));
  const method = "accounts.biometry.get_action_payload";
  const answer = server.hold(method);
  reset(...MENU, "PromptOtpToDisableTwoFa");
  await settle();
  // Makes sure that the screen is waiting for the payload, so the link opens in the gap before the
  // prompt.
  expect(server.calls(method)).toHaveLength(1);
  act(() => openLink("com.tovrinwallet://limits"));
  answer();
  await settle();
  expect(device.biometrics.prompts).toEqual([]);
});

it("keeps biometrics on if the server fails to switch them off", async () => {
  const { root, server, reset, page, settle } = await renderPhoneLayout("demo");
  const isOn = () => root.biometricSettingsManager.hasSignInBiometrics();
  // Returns whether biometrics are on after the click, and how many messages there have been so
  // far.
  const press = async () => {
    act(() => page.querySelector<HTMLElement>("[role=switch][aria-label=PIN]")?.click());
    await settle();
    return [isOn(), root.flashMessage.getMessages().length];
  };
  await act(() => root.biometricSettingsManager.addSignInBiometrics("1234"));
  reset(...MENU, "PromptBiometricSettings");
  await settle();
  server.fault({ target: "accounts.biometrics.delete", kind: "error" });
  expect(await press()).toEqual([true, 0]);
  // The fault affects only one request. This second press works, which shows that a failed attempt
  // doesn't block the switch.
  expect((await press())[0]).toBe(false);
});

it("treats biometrics as switched off if the phone has lost the key", async () => {
  const { root, reset, page, settle, getStack } = await renderPhoneLayout("demo");
  // Stores the setting without creating a key, which is the state of a phone that has lost it.
  act(() => root.biometricStore.setSettings({ hasSignInBiometrics: true, hasTwoFaBiometrics: false }));
  reset(...MENU, "PromptBiometricSettings");
  await settle();
  act(() => page.querySelector<HTMLElement>("[role=switch][aria-label=PIN]")?.click());
  await settle();
  // The PIN step opens only if the switch counts as off. If the stored setting were enough, the
  // press would try to remove biometrics and open nothing.
  expect(getStack()).toEqual([...MENU, "PromptBiometricSettings", "CheckBiometricsPin"]);
});

it("shows the introduction to a provider of codes only once", async () => {
  const { reset, click, getStack } = await renderPhoneLayout("demo");
  const choose = async () => {
    reset(...MENU);
    await click("secure_tfa_google_btn");
    return getStack();
  };
  expect(await choose()).toEqual([...MENU, "TwoFaIntroduction"]);
  // The stack was reset in between, so the app must remember the introduction elsewhere.
  expect(await choose()).toEqual([...MENU, "LinkAuthenticator"]);
});

it("closes the two-factor settings if two-factor authentication is off", async () => {
  const { reset, settle, getStack } = await renderPhoneLayout("demo");
  reset(...MENU, "ShowTwoFaSettings");
  await settle();
  expect(getStack()).toEqual(MENU);
});

it("asks about unsaved two-factor settings when the user goes back", async () => {
  const { click, reset, pressBack, settle, getStack } = await renderPhoneLayout("demo2fa");
  const settings = [...MENU, "ShowTwoFaSettings"];
  reset(...settings);
  await settle();
  // Changes a setting without saving it, which is what makes going back raise the question.
  await click("login_2fa_switch");
  pressBack();
  await settle();
  expect(getStack()).toEqual([...settings, "TwoFaSettingsConfirmation"]);
});

it("loads the two-factor settings again if the first request fails", async () => {
  const { server, reset, page, settle } = await renderPhoneLayout("demo2fa");
  const hasSwitch = () => page.querySelector("[data-testid=login_2fa_switch]") !== null;
  server.fault({ target: "accounts.totp.settings.get", kind: "error" });
  reset(...MENU, "ShowTwoFaSettings");
  await settle();
  expect(hasSwitch()).toBe(false);
  // The test doesn't ask again itself. Settling twice gives the app time to retry and to show the
  // result.
  await settle();
  await settle();
  expect(hasSwitch()).toBe(true);
});

it.each<[name: string, params?: object]>([
  ["PromptOtpToDisableTwoFa"],
  ["PromptOtpToChangeTwoFaSettings", { included: ["login"], excluded: [] }],
  ["PromptOtpToEnableTwoFa", { providerKind: "telegram" }],
  ["PromptOtpToBiometrics"],
  ["PromptOtpToClearAllowedList"],
  ["PromptOtpToDeleteAccount"],
])(
  "closes the screen %s if two-factor authentication is switched off on another device",
  async (name, params) => {
    const { server, reset, settle, getStack } = await renderPhoneLayout("demo2fa");
    reset(...MENU, { name, params });
    await settle();
    // Using void drops the return value, so act gets a synchronous callback.
    act(() => void server.account({ account: "demo2fa", patch: { tfa: false } }));
    await settle();
    expect(getStack()).toEqual(MENU);
  },
);

it("confirms that two-factor authentication was disabled, even if the account is updated before the answer arrives", async () => {
  const { root, server, reset, settle, type, getStack } = await renderPhoneLayout("demo2fa");
  const steps = [...MENU, "PromptOtpToDisableTwoFa"];
  reset(...steps);
  await settle();
  const answer = server.hold("accounts.totp.delete");
  type("2fa-input", server.code({ account: "demo2fa" }).code);
  await settle();
  // The account already shows the change while the answer is still held. The screen has to stay,
  // unlike in the test above, because it still has to confirm the success.
  expect([root.accountStore.account?.tfa, getStack()]).toEqual([false, steps]);
  answer();
  await settle();
  expect(getStack()).toEqual(MENU);
  expect(root.flashMessage.getMessages()).toMatchObject([
    { title: "secureTwoFactorAuthScreen.disableTwoFactorAuth.successMessage" },
  ]);
});

it.each([
  ["requests a Telegram code when the user is about to disable Telegram", "telegram", 1],
  ["lets the user request a Telegram code before they disable another provider", "common", 0],
])("%s", async (_, providerKind, requests) => {
  const { server, addTelegram, reset, settle, press } = await renderPhoneLayout("demo2fa");
  await act(() => addTelegram("demo2fa"));
  const countRequests = () => server.calls("accounts.totp.channels.send_code").length;
  // Adding Telegram may itself request a code, so the test counts only the requests after this
  // point.
  const before = countRequests();
  reset(...MENU, { name: "PromptOtpToDisableTwoFa", params: { providerKind } });
  await settle();
  expect(countRequests() - before).toBe(requests);
  await settle(60_000);
  press("Resend code");
  await settle();
  // Pressing the button adds exactly one request in both cases: from 1 to 2 for Telegram, and from
  // 0 to 1 for the other provider.
  expect(countRequests() - before).toBe(requests + 1);
});

it("removes the provider after disabling two-factor authentication in a wide window", async () => {
  const { server, settle, type } = await renderWideLayout("demo2fa", [
    { route: { kind: RouteKind.LIST_SECURITY_SETTINGS_ROUTE } },
    { route: { kind: RouteKind.PROMPT_OTP_TO_DISABLE_TWO_FA_ROUTE, params: { providerKind: "common" } } },
  ]);
  type("2fa-input", server.code({ account: "demo2fa" }).code);
  await settle();
  // The arrays must have the same length, so this also proves that the provider is removed only
  // once.
  expect(server.calls("accounts.totp.channels.set")).toMatchObject([
    { params: { delete_from_channels: ["common"] } },
  ]);
  expect(server.calls("accounts.totp.channels.send_code")).toEqual([]);
});
