/*
 * Tries the two hooks against the server of a test root. Small components call the hooks and put
 * what they give into outer variables, so that a test can press without drawing buttons. The
 * callbacks write to a log that is emptied whenever it is read, so each expectation sees only what
 * came since the one before. The code screen needs a real navigator around it, because its hook
 * reads the path of the route.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { IpType, TwoFaProviderKind } from "api";
import { useRoot } from "core";
import { createTestRoot } from "core/testing";
import { observer } from "mobx-react-lite";
import { act } from "react";
import { expect, it } from "vitest";
import { drawApp } from "../../testing/drawApp";
import { useConfirmedChange, useProtectedChange } from ".";

const METHOD = "accounts.ip_settings.clear";
const CHANGE = { type: IpType.Allowed };

it.each([
  ["demo", "at once", "done"],
  ["demo2fa", "with a second factor", "code"],
])("makes the change of %s %s", async (user, _, outcome) => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn(user);
  const log: string[] = [];
  let change: (params: typeof CHANGE) => Promise<void> = async () => {};
  function Form() {
    const { tovrinWalletJsonRpcClient, twoFaHelper } = useRoot();
    change = useProtectedChange({
      isCodeNeeded: () => twoFaHelper.isTwoFaRequiredForIpSettings(),
      send: (params: typeof CHANGE) => tovrinWalletJsonRpcClient.call(METHOD, params),
      onCodeNeeded: ({ type }) => log.push(`code for ${type}`),
      onDone: () => log.push("done"),
      onError: () => log.push("error"),
    });
    return null;
  }
  drawApp(root, <Form />);
  const press = async (times: number) => {
    // The presses all start before any is awaited, so the second of two comes while the first
    // still runs.
    await Promise.all([...Array.from({ length: times }, () => change(CHANGE)), tick(0)]);
    return log.splice(0);
  };
  const expected = outcome === "done" ? "done" : "code for white";
  expect(await press(2)).toEqual([expected]);
  // If this call fails, nobody knows whether a code is needed: the change must be neither made nor
  // led to the code screen.
  server.failNext("accounts.totp.settings.get");
  expect(await press(1)).toEqual([]);
  // Only demo gets as far as this call and so sees the error. For demo2fa the change is not sent
  // without a code, so the question for it comes as before.
  server.failNext(METHOD);
  expect(await press(1)).toEqual([outcome === "done" ? "error" : expected]);
});

const { Navigator, Screen } = createStackNavigator();

/**
 * With a `path` the route looks as if a link had opened it; without one, as if the user had come
 * from within the app.
 */
async function openCodeScreen(path?: string) {
  const app = await createTestRoot();
  await app.signIn("demo2fa");
  let confirmation: ReturnType<typeof useConfirmedChange> | undefined;
  const log: string[] = [];
  const CodeScreen = observer(function CodeScreen() {
    const { tovrinWalletJsonRpcClient } = useRoot();
    confirmation = useConfirmedChange({
      method: METHOD,
      send: (proof) => tovrinWalletJsonRpcClient.call(METHOD, { ...CHANGE, ...proof }),
      onDone: () => log.push("done"),
    });
    return <p>{confirmation.getError()}</p>;
  });
  return {
    ...app,
    log,
    // Counts since the root was made, unlike the log, so it stays at 1 after one code however
    // often it is read.
    getSentCodes: () =>
      app.server.calls().filter(({ name }) => name === "accounts.totp.channels.send_code").length,
    async open() {
      const { page } = drawApp(
        app.root,
        <NavigationContainer initialState={{ routes: [{ name: "PromptOtpToClearAllowedList", path }] }}>
          <Navigator>
            <Screen name="PromptOtpToClearAllowedList" component={CodeScreen} />
          </Navigator>
        </NavigationContainer>,
      );
      await act(() => app.tick(0));
      return page;
    },
    async confirm(press: (screen: NonNullable<typeof confirmation>) => unknown) {
      await act(async () => {
        if (confirmation) {
          // What `press` returns is not awaited; the tick below gives the attempt time to end
          // before the log is read.
          press(confirmation);
        }
        await app.tick(0);
      });
      return log.splice(0);
    },
  };
}

it("confirms with a code, once, and says what was wrong with it", async () => {
  const { server, open, confirm } = await openCodeScreen();
  const page = await open();
  expect(await confirm(({ onSubmit }) => onSubmit("000000"))).toEqual([]);
  expect(page.querySelector("p")?.textContent).not.toBe("");
  const { code } = server.code({ account: "demo2fa" });
  // The rejected code before must have left the way free for another attempt. Of two submits in
  // one go, only the first may be sent.
  expect(await confirm(({ onSubmit }) => [onSubmit(code), onSubmit(code)])).toEqual(["done"]);
});

it.each([
  ["by itself", undefined, ["done"], 1],
  ["not before the user wants it, where a link led him", "/ip", [], 0],
])("asks for finger and Telegram code %s", async (_, path, outcome, codes) => {
  const { root, server, device, log, network, connect, getSentCodes, open, confirm } =
    await openCodeScreen(path);
  await root.biometricSettingsManager.addTwoFaBiometrics(server.code({ account: "demo2fa" }).code);
  // Has to come before `open`, since the screen decides on its first load whether to request a
  // code.
  root.twoFaSettingsState.setCurrentTwoFaProvider(TwoFaProviderKind.Telegram);
  await open();
  expect([log.splice(0), getSentCodes()]).toEqual([outcome, codes]);
  // Reconnecting makes the screen load again. That may bring neither a second confirmation nor a
  // second code: the count stays at 1, or at 0 after a link.
  act(() => network.cut());
  await act(connect);
  expect([log.splice(0), getSentCodes()]).toEqual([[], codes]);
  // A cancelled question gives no proof, so nothing is sent, and the press after it must still go
  // through.
  device.biometrics.answer = "cancel";
  expect(await confirm(({ onBiometricPress }) => onBiometricPress())).toEqual([]);
  device.biometrics.answer = "finger";
  expect(await confirm(({ onBiometricPress }) => onBiometricPress())).toEqual(["done"]);
});
