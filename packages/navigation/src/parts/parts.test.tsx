/*
 * Tests the loading hooks, the way back to a form, copying and the display of amounts against a
 * test root with a simulated server, device and clock. The tests of hooks mount small components
 * as screens of a real stack through `open`, so that screens gain and lose focus as they do in the
 * app. They then cause an event, let the clock run with `settle` or `go`, and check what was
 * called or shown. The tests of amounts render their component directly, without navigation.
 */
import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
  useNavigation,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { device } from "common";
import { ROOT, useRoot } from "core";
import { createTestRoot } from "core/testing";
import { act, type ComponentType, createRef, useCallback } from "react";
import { expect, it, vi } from "vitest";
import { useStackNavigateBack } from "../appNavigation";
import { useLoadWhenReady, useRetryPrompt, useRetryUntilLoaded } from "../loading";
import { renderApp } from "../testing/renderApp";
import { TransactionAmount, useCopyToClipboard, WalletSummary } from ".";

const { Navigator, Screen } = createStackNavigator();
const Empty = () => null;

/** Renders a stack of three screens and shows the first one. */
async function open(screens: { ListWallets?: ComponentType; ShowWallet?: ComponentType }) {
  const app = await createTestRoot();
  const ref = createRef<NavigationContainerRef<ParamListBase>>();
  const rendered = renderApp(
    app.root,
    <NavigationContainer ref={ref}>
      <Navigator>
        <Screen name="ListWallets" component={screens.ListWallets ?? Empty} />
        <Screen name="ShowWallet" component={screens.ShowWallet ?? Empty} />
        <Screen name={ROOT} component={Empty} />
      </Navigator>
    </NavigationContainer>,
  );
  // Runs the clock inside `act`, so that React has applied the updates caused by timers and
  // answers before the next expectation.
  const settle = (ms = 1000) => act(() => app.tick(ms));
  return {
    ...app,
    ...rendered,
    settle,
    navigation: ref,
    // Navigates in an `act` of its own before the clock runs, so that the effects of the new
    // screen have started and their timers are covered by `settle`.
    async go(steps: (navigation: NavigationContainerRef<ParamListBase>) => void) {
      act(() => ref.current && steps(ref.current));
      await settle();
    },
  };
}

it("reloads a visible screen's data after a reconnection, a long absence or a currency change", async () => {
  const log: string[] = [];
  const load = (signal: AbortSignal) => {
    // The log records order as well as number: when a load ends, its signal is aborted first, and
    // then the function returned here is called.
    log.push("load");
    signal.addEventListener("abort", () => log.push("abort"));
    return () => log.push("stop");
  };
  const { server, signIn, go, leave, returnToApp, network, settle, rerender } = await open({
    ListWallets() {
      useLoadWhenReady(load);
      return null;
    },
  });
  await settle();
  // The screen is visible, but nothing may load before the user has signed in.
  expect(log).toEqual([]);
  // `splice(0)` empties the log while reading it, so each check covers only what happened since
  // the previous one. Without expected entries, it checks that nothing happened.
  const happens = async (event: Promise<unknown>, ...expected: string[]) => {
    await event;
    expect(log.splice(0)).toEqual(expected);
  };
  await happens(
    act(() => signIn("empty")),
    "load",
  );
  await happens(
    go((to) => to.navigate("ShowWallet")),
    "abort",
    "stop",
  );
  await happens(
    go((to) => to.goBack()),
    "load",
  );
  act(() => network.cut());
  // Ten seconds are enough to reconnect. The old load has to end before the new one starts, or two
  // would run at once.
  await happens(settle(10_000), "abort", "stop", "load");
  act(leave);
  // Nothing happens during the 31 seconds of absence; the reload comes only with the return.
  await happens(settle(31_000));
  act(returnToApp);
  await happens(settle(), "abort", "stop", "load");
  act(() => void server.account({ account: "empty", patch: { base_fiat: "EUR" } }));
  await happens(settle(), "abort", "stop", "load");
  // Unmounts everything, so the last load ends and no other follows.
  rerender(null);
  await happens(settle(), "abort", "stop");
});

it("keeps retrying a rejected request while the screen is visible", async () => {
  const { root, server, signIn, go, settle } = await open({
    ListWallets() {
      const { activeSessionsStore } = useRoot();
      useRetryUntilLoaded(
        useCallback(async () => {
          await activeSessionsStore.refresh();
          return activeSessionsStore.sessions !== undefined;
        }, [activeSessionsStore]),
      );
      return null;
    },
  });
  const countCalls = () => server.calls("sessions.list").length;
  // The first two requests fail and the third succeeds, which gives the three calls expected at
  // the end.
  server.fault({ target: "sessions.list", kind: "error", times: 2 });
  await act(() => signIn("empty"));
  await settle();
  await go((to) => to.navigate("ShowWallet"));
  await settle(60_000);
  // The first request has failed, but a minute on another screen adds no retry.
  expect(countCalls()).toBe(1);
  await go((to) => to.goBack());
  await settle(60_000);
  // Back on the screen, the second call fails and the third succeeds. The rest of the minute adds
  // no fourth, so the retries stop after a success.
  expect([countCalls(), root.activeSessionsStore.sessions]).toEqual([3, [expect.anything()]]);
});

it("offers to load the data again if the server hasn't answered in time", async () => {
  const { root, server, signIn, settle } = await open({
    ListWallets() {
      const { walletsState } = useRoot();
      useLoadWhenReady(useCallback((signal) => void walletsState.refresh({ signal }), [walletsState]));
      useRetryPrompt(walletsState, walletsState.refresh);
      return null;
    },
  });
  // Only one request stays unanswered, so the retry below gets its answer.
  server.ignoreNext("wallets.list");
  await act(() => signIn("empty"));
  await settle(20_000);
  // Send an event. Without it, the app would consider the connection dead.
  server.event({ account: "empty", event: { type: "account_info", data: {} } });
  await settle(10_000);
  // `undefined` means that the wallets haven't been loaded, unlike the empty list at the end,
  // which is the answer for an account without wallets.
  expect([root.rpcTimeoutErrorVisibility.isVisible, root.walletStore.getWallets()]).toEqual([
    true,
    undefined,
  ]);
  // Does what the button of the prompt would do: it runs the action that `useRetryPrompt` has
  // registered, here another refresh.
  root.rpcTimeoutErrorVisibility.callRegisteredAction();
  await settle();
  expect(root.walletStore.getWallets()).toEqual([]);
});

it("goes back to the form with the picked value, or opens the form if it wasn't open", async () => {
  const { go, navigation, press } = await open({
    ShowWallet() {
      const goBack = useStackNavigateBack(useNavigation());
      return (
        <button type="button" onClick={() => goBack("ListWallets", { picked: 1 })}>
          Pick
        </button>
      );
    },
  });
  const pick = async () => {
    press("Pick");
    // Navigates nowhere; it only lets the navigation started by the press finish.
    await go(() => {});
    return navigation.current?.getRootState()?.routes.map(({ name, params }) => ({ name, params }));
  };
  await go((to) => to.navigate("ListWallets", { kept: 2 }));
  await go((to) => to.navigate("ShowWallet"));
  // The form's own parameter is kept and the picked value is added to it. `ShowWallet` is gone
  // from the stack.
  expect(await pick()).toEqual([{ name: "ListWallets", params: { kept: 2, picked: 1 } }]);
  // Now there is no form below to go back to, so it has to take the place of the only screen.
  await go((to) => to.reset({ routes: [{ name: "ShowWallet" }] }));
  expect(await pick()).toEqual([{ name: "ListWallets", params: { picked: 1 } }]);
});

it("copies a text only once if the user keeps pressing, but tries again after a failure", async () => {
  const {
    root,
    device: phone,
    press,
    settle,
  } = await open({
    ListWallets() {
      const copy = useCopyToClipboard();
      return (
        <button type="button" onClick={() => void copy("address")}>
          Copy
        </button>
      );
    },
  });
  await settle();
  // Only the first write fails; later ones reach the simulated clipboard.
  vi.spyOn(device.clipboard, "write").mockRejectedValueOnce(new Error("The clipboard is busy"));
  // The first press fails, the second copies, and the third, 100 ms later, does nothing. That
  // leaves two messages and one copied text.
  for (const _ of [1, 2, 3]) {
    press("Copy");
    await settle(100);
  }
  expect(root.flashMessage.getMessages().map(({ variant }) => variant)).toEqual(["danger", "success"]);
  expect(phone.copiedTexts).toEqual(["address"]);
});

// The amount has 18 decimals. The short form cuts them to 14, the whole form keeps them all, and
// both get a plus sign because the value doesn't start with a minus.
it.each([
  [false, "+1.12345678901234 ETH"],
  [true, "+1.123456789012345678 ETH"],
])("shows all digits of an amount only if `isWhole` is true: %s", async (isWhole, text) => {
  const { root } = await createTestRoot();
  const side = { cryptoCode: "ETH", cryptoValue: "1.123456789012345678", cryptoFractionDigits: 18 };
  const { page } = renderApp(root, <TransactionAmount {...side} isWhole={isWhole} />);
  expect(page.textContent).toBe(text);
});

it("shows no loading indicator for the value of a wallet whose coin has no price", async () => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("Ann");
  const { accountStore, currenciesRateStore, currencyStore, walletStore } = root;
  // Loads everything except the rate, so the value of the wallet is still loading at the first
  // count.
  await Promise.all([
    walletStore.refreshWallets(),
    currencyStore.refreshCryptoCurrencies(),
    currencyStore.refreshFiatCurrencies(),
  ]);
  const [wallet] = walletStore.getWallets() ?? [];
  const { page } = renderApp(root, <WalletSummary wallet={wallet} onCurrencyPress={() => {}} />);
  // Recognises the indicator by its being hidden from screen readers, so any other hidden `div` in
  // the summary would be counted too.
  const countLoading = () => page.querySelectorAll("div[aria-hidden=true]").length;
  expect(countLoading()).toBe(1);
  // The server now answers that there is no price. This has to end the loading just as a price
  // would: the count falls from 1 to 0, and the amount in BTC stays visible.
  server.config({ rates: { BTC: null } });
  await act(() => currenciesRateStore.refreshRate("BTC", accountStore.account?.base_fiat ?? ""));
  expect(countLoading()).toBe(0);
  expect(page.textContent).toContain("0 BTC");
});
