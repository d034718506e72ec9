/*
 * Renders the code prompt in a navigator with a simulated device, and checks typing, focus, copied
 * codes and the countdown for another code. Each test calls `open`, which returns the controls of
 * the simulated app together with the observable boxes behind the props. Tests change those boxes
 * or move the simulated time forward with `tick`, and then compare the submitted codes, the
 * clipboard and the text on the page.
 */
import { NavigationContainer } from "@react-navigation/native";
import { APP_WINDOW_BLUR, APP_WINDOW_FOCUS, provideDeviceFeatures } from "common";
import { createSwitchNavigator } from "common/views";
import { createTestRoot } from "core/testing";
import { observable, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { act } from "react";
import { OverlayHost } from "ui";
import { expect, it, vi } from "vitest";
import { renderApp } from "../../testing/renderApp";
import { SubmitOtpScreen, type SubmitOtpScreenProps } from ".";

const { Navigator, Screen } = createSwitchNavigator();

/**
 * `copiedText` is on the clipboard before the screen is rendered, so the screen can find it when
 * it opens. `props` are spread last in `Host` and therefore replace the defaults.
 */
async function open(props: Partial<SubmitOtpScreenProps> = {}, copiedText?: string) {
  const app = await createTestRoot();
  if (props.isRequestCodeFromClipboard) {
    await app.signIn();
  }
  if (copiedText !== undefined) {
    app.device.copiedTexts.push(copiedText);
  }
  // There is an error from the start, so that tests can tell whether typing has reset it.
  const error = observable.box<string | undefined>("Wrong code");
  const onSubmit = vi.fn();
  // A box, because `Host` is an observer and renders again with the new interval when a test
  // changes it.
  const interval = observable.box(0);
  const Host = observer(function Host() {
    return (
      <SubmitOtpScreen
        titleText="Enter your code"
        getError={() => error.get()}
        resetError={() => runInAction(() => error.set(undefined))}
        onSubmit={onSubmit}
        onCancel={vi.fn()}
        resendCodeInterval={interval.get()}
        resetInterval={() => runInAction(() => interval.set(0))}
        {...props}
      />
    );
  });
  const { page, find, type } = renderApp(
    app.root,
    <OverlayHost>
      <NavigationContainer>
        <Navigator>
          <Screen name="Code" component={Host} />
        </Navigator>
      </NavigationContainer>
    </OverlayHost>,
  );
  await act(() => app.tick(0));
  const input = find("2fa-input") as HTMLInputElement;
  // Each call has the code as its only argument, so `flat` gives a plain list of codes in the
  // order of submission.
  const codes = () => onSubmit.mock.calls.flat();
  return { ...app, page, input, type: (text: string) => type("2fa-input", text), codes, error, interval };
}

it("accepts only digits, and submits each complete code", async () => {
  const { input, type, codes, error } = await open();
  expect(document.activeElement).toBe(input);
  for (const rejected of ["a", "12 ", "+1", "１２"]) {
    type(rejected);
    expect([input.value, error.get()]).toEqual(["", "Wrong code"]);
  }
  // An Arabic-Indic 1 and a Persian 2. The state only takes the digits 0 to 9, so the field has to
  // convert these two first. The next text, "12x", is rejected as a whole and leaves "12" in
  // place.
  type("\u0661\u06f2");
  type("12x");
  expect([input.value, error.get()]).toEqual(["12", undefined]);
  type("123456");
  // Deleting a digit makes the code incomplete, so the same code counts as new when it is complete
  // again. "654321" then replaces a complete code directly and is submitted as well.
  type("12345");
  type("123456");
  type("654321");
  expect(codes()).toEqual(["123456", "123456", "654321"]);
  act(() => input.blur());
  // Focusing the field clears the code.
  act(() => input.focus());
  expect(input.value).toBe("");
});

it("keeps the focus in the code field while a code is being checked", async () => {
  const isSending = observable.box(false);
  const { input } = await open({
    // Has to be a getter: `Host` reads it while rendering, and so renders again when the box
    // changes. A plain value would stay `false`.
    get isSending() {
      return isSending.get();
    },
  });
  act(() => runInAction(() => isSending.set(true)));
  expect(document.activeElement).toBe(input);
});

it.each([
  { copied: "123456", isAsked: true, codes: ["123456"], left: "123456" },
  { copied: "123 456", isAsked: true, codes: [], left: "" },
  { copied: "123456\n", isAsked: true, codes: [], left: "" },
  { copied: "JBSWY3DPEHPK3PXP", isAsked: true, codes: [], left: "" },
  { copied: "123456", isAsked: false, codes: [], left: "123456" },
])(
  "submits copied text only if it is a code and autofill is on: $copied (autofill: $isAsked)",
  async ({ copied, isAsked, codes, left }) => {
    const screen = await open({ isRequestCodeFromClipboard: isAsked }, copied);
    expect(screen.codes()).toEqual(codes);
    // `left` is the clipboard's final content. Text that isn't exactly six digits is replaced with
    // an empty string, even if only a space or a line break is wrong. Without autofill, the
    // clipboard stays untouched.
    expect(screen.device.copiedTexts.at(-1)).toBe(left);
  },
);

it("submits a newly copied code when the user returns to the app, but doesn't submit a rejected code again", async () => {
  const options = { isRequestCodeFromClipboard: true };
  const { device, leave, returnToApp, tick, input, codes, error } = await open(options, "111111");
  const visitAnotherApp = async (copied: string[]) => {
    leave();
    device.copiedTexts.push(...copied);
    returnToApp();
    await act(() => tick(0));
  };
  await visitAnotherApp(["222222"]);
  // Imitates another failed attempt, in which the error disappears and then returns.
  for (const text of [undefined, "Wrong code"]) {
    act(() => runInAction(() => error.set(text)));
  }
  // Nothing new is copied this time, so the clipboard still holds "222222", which must not be
  // submitted twice.
  await visitAnotherApp([]);
  expect([codes(), input.value, device.copiedTexts.at(-1)]).toEqual([
    ["111111", "222222"],
    "222222",
    "222222",
  ]);
});

it("waits for the window's focus before it reads the clipboard, which is empty until then", async () => {
  const { root, device, leave, returnToApp, tick, codes } = await open({ isRequestCodeFromClipboard: true });
  const { appWindow, appWindowState } = root;
  // From here on, the clipboard seems empty while the window lacks focus, although the copied text
  // is still there.
  provideDeviceFeatures({
    clipboard: {
      read: async () => (appWindowState.isFocused ? (device.copiedTexts.at(-1) ?? "") : ""),
      write: async (text) => device.copiedTexts.push(text) > 0,
    },
  });
  appWindow.updates.send(APP_WINDOW_BLUR);
  leave();
  device.copiedTexts.push("222222");
  // The app is active again, but its window is still blurred. The code may only be read after the
  // focus event below.
  returnToApp();
  await act(() => tick(50));
  act(() => appWindow.updates.send(APP_WINDOW_FOCUS));
  await act(() => tick(0));
  expect([device.copiedTexts.at(-1), codes()]).toEqual(["222222", ["222222"]]);
});

it("ignores copied text if the user leaves the app while the clipboard is being read", async () => {
  const { device, leave, returnToApp, tick, codes } = await open({ isRequestCodeFromClipboard: true });
  // Collects the `resolve` functions, so that the test decides when a read finishes.
  const reads: ((text: string) => void)[] = [];
  provideDeviceFeatures({
    clipboard: {
      read: () => new Promise((resolve) => reads.push(resolve)),
      write: async (text) => device.copiedTexts.push(text) > 0,
    },
  });
  // The read ends once with a code and once with nothing. In both cases the user has already left
  // again and copied something else, which must be neither submitted nor cleared.
  for (const text of ["222222", ""]) {
    leave();
    returnToApp();
    leave();
    device.copiedTexts.push("An address");
    reads.at(-1)?.(text);
    await act(() => tick(0));
  }
  expect([codes(), device.copiedTexts.at(-1)]).toEqual([[], "An address"]);
});

it("waits for the connection before it submits a copied code", async () => {
  const { device, network, leave, returnToApp, connect, tick, codes } = await open({
    isRequestCodeFromClipboard: true,
  });
  leave();
  device.copiedTexts.push("222222");
  act(() => network.disconnect());
  returnToApp();
  await act(() => tick(100));
  expect(codes()).toEqual([]);
  // The connection alone triggers the submission; the user doesn't have to leave and return again.
  await act(connect);
  expect(codes()).toEqual(["222222"]);
});

it("starts a new countdown each time the user requests another code", async () => {
  const { page, interval, tick } = await open({
    async onTwoFaResendCode() {
      await tick(0);
      // Every request sets the same 3 seconds, so the second countdown only starts because the
      // interval was reset to 0 in between.
      runInAction(() => interval.set(3));
    },
  });
  const resend = async () => {
    const buttons = [...page.querySelectorAll<HTMLElement>("[data-press]")];
    buttons.find(({ textContent }) => textContent === "Resend code")?.click();
    await tick(0);
  };
  // Gives "3s" for "Resend code3s", and `undefined` when no countdown is shown.
  const readCountdown = () => page.textContent?.match(/Resend code(\d+s)?/)?.[1];
  const countdown = async (seconds: number) => {
    const shown: unknown[] = [];
    for (let second = 0; second < seconds; second += 1) {
      shown.push(readCountdown());
      await act(() => tick(1000));
    }
    return shown;
  };
  await act(resend);
  expect(await countdown(3)).toEqual(["3s", "2s", "1s"]);
  await act(resend);
  expect(await countdown(5)).toEqual(["3s", "2s", "1s", undefined, undefined]);
  // The press had reset the interval before it was set to 3 again, so this 0 comes from the end of
  // the countdown.
  expect(interval.get()).toBe(0);

  await act(resend);
  // Move the clock forward without running any timers, because timers stop while another app is open.
  vi.setSystemTime(Date.now() + 60_000);
  // One second of timers passes, but over 60 on the clock. Counting timer calls would still show
  // "2s" here.
  await act(() => tick(1000));
  expect(readCountdown()).toBeUndefined();
});
