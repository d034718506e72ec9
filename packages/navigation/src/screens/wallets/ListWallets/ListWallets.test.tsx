/*
 * Runs the phone's wallet list against a simulated server and a clock that the tests move by hand.
 * Each test opens the list with openWallets(), prepares answers or failures on the server, and
 * then calls settle() to let requests and rendering happen. Faults are set up before the first
 * settle(), so that they already affect the initial load. The expectations read the rendered page,
 * the recorded navigation or the state in the root.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import type { ScreenName } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { TabBarProvider } from "ui";
import { expect, it, vi } from "vitest";
import type { PhoneParams } from "../../../appNavigation";
import { renderApp } from "../../../testing/renderApp";
import { ListWalletsBinding } from ".";

/** Opens the wallet list in an app that also has the given screens. */
async function openWallets(user: string, ...screens: ScreenName[]) {
  const app = await createTestRoot();
  // Signing in comes before rendering, so the list never starts without a user.
  await app.signIn(user);
  const onOpen = vi.fn();
  const { Navigator, Screen } = createStackNavigator<PhoneParams>();
  const rendered = renderApp(
    app.root,
    <TabBarProvider>
      <NavigationContainer>
        <Navigator screenOptions={{ headerShown: false }}>
          <Screen name="ListWallets" component={ListWalletsBinding} />
          {screens.map((name) => (
            <Screen key={name} name={name}>
              {({ route }) => {
                // Runs during rendering, so one visit can be recorded several times.
                onOpen(name, route.params);
                return null;
              }}
            </Screen>
          ))}
        </Navigator>
      </NavigationContainer>
    </TabBarProvider>,
  );
  // Advances the clock inside act(), so that React has applied the resulting updates before the
  // next expectation.
  const settle = (ms = 1000) => act(() => app.tick(ms));
  return { ...app, ...rendered, onOpen, settle };
}

// Guards the fine-grained observation of the state: a change in one wallet mustn't redraw the
// other rows.
it("re-renders only the changed wallet and the totals when a deposit arrives", async () => {
  const { page, find, server, settle } = await openWallets("demo");
  // The initial load has to be over before the observer starts, or its changes would be recorded,
  // too.
  await settle();
  // Wait for the coin images, because the test's clock doesn't control how they load.
  await act(() => vi.dynamicImportSettled());
  // Holds the test ID of the row around each change, or undefined for a change outside the rows,
  // such as in the totals.
  const redrawn = new Set<string | undefined>();
  const observer = new MutationObserver((changes) => {
    for (const { target } of changes) {
      redrawn.add(target.parentElement?.closest<HTMLElement>("[data-testid^=coin-wallet]")?.dataset.testid);
    }
  });
  // Watches added and removed nodes, texts and attributes, so that any kind of redraw in the page
  // is noticed.
  observer.observe(page, { subtree: true, childList: true, characterData: true, attributes: true });
  const wallet = server.wallets({ account: "demo" }).find(({ currency }) => currency === "ETH");
  // Raises the balance from 2.51 to 3.01 ETH.
  server.deposit({ wallet_id: wallet?.id ?? "", amount: "0.5" });
  await settle();
  observer.disconnect();
  // A set keeps the order of insertion, so this also expects the first change outside the rows to
  // come before the one in the ETH row.
  expect([...redrawn]).toEqual([undefined, "coin-wallet-ETH"]);
  expect(find("coin-wallet-ETH").textContent).toContain("3.01 ETH");
  expect(page.textContent).toContain("43463.78 USD");
  expect(find("last_trans_info").textContent).toContain("+0.5 ETH");
});

it("doesn't say that there are no transactions until the server has answered", async () => {
  const { find, server, settle } = await openWallets("Ann");
  // Keeps back the answer until answer() is called. It must be held before the clock moves, or the
  // first settle() could already deliver it.
  const answer = server.hold("wallets.transactions");
  await settle();
  // Empty, because "No transactions yet" would be a claim that nobody has confirmed.
  expect(find("last_trans_info").textContent).toBe("");
  answer();
  await settle();
  expect(find("last_trans_info").textContent).toBe("No transactions yet");
});

// The user "empty" has no wallets and therefore gets other buttons than "demo" does.
it.each([
  ["demo", "coin-wallet-TON", "ShowWallet", { walletId: "demo-6", currencyCode: "TON" }],
  ["demo", "create_wallet_btn", "PromptNewWallet", undefined],
  ["demo", "buy_currency_btn", "PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true }],
  ["demo", "main_coins_filter", "ListWalletOptions", undefined],
  ["empty", "Buy_Crypto", "PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true }],
  ["empty", "Receive_Crypto", "PromptCryptoToReceive", { activeTab: "receive", isNotEmptyScreen: true }],
  ["empty", "Create_Crypto", "PromptNewWallet", undefined],
] as const)("opens the right screen (user %s, button %s): %s", async (user, testID, screen, params) => {
  // Only the expected screen is registered next to the list, so a button can't open one of the
  // others.
  const { find, onOpen, settle } = await openWallets(user, screen);
  await settle();
  act(() => find(testID).click());
  await settle();
  expect(onOpen).toHaveBeenLastCalledWith(screen, params);
});

it("makes screen readers read a wallet's balance before its price", async () => {
  const { find, settle } = await openWallets("demo", "ShowWallet");
  await settle();
  // The value is the balance times the price: 2.51 × 3200 = 8032.00.
  expect(find("coin-wallet-ETH").ariaLabel).toBe("Ethereum, 2.51 ETH, 8032.00 USD, 1 ETH = 3200.00 USD");
});

it("shows the wallets and their total even if one of the currencies has no price", async () => {
  const { page, find, server, settle } = await openWallets("demo");
  // Null stands for a currency without a price, which differs from a price that is still loading.
  server.config({ rates: { ETH: null } });
  await settle();
  // Only the name and the balance are left, joined because textContent puts nothing between
  // elements.
  expect(find("coin-wallet-ETH").textContent).toBe("Ethereum2.51 ETH");
  expect(page.querySelector("[role=progressbar]")).toBeNull();
  expect(find("last_trans_info").textContent).toContain("BTC");
});

it("loads the prices again automatically if the server has rejected the first request", async () => {
  const { page, server, settle } = await openWallets("demo");
  // Rejects a single request, so the next attempt succeeds.
  server.failNext("currencies.rates.get");
  await settle();
  // One second later the page still shows progress. The next five seconds must be enough for the
  // retry, with no action by the user.
  expect(page.querySelector("[role=progressbar]")).not.toBeNull();
  await settle(5000);
  expect(page.querySelector("[role=progressbar]")).toBeNull();
});

it("shows the wallets even if parts of their histories are missing or malformed", async () => {
  const { page, find, server, settle } = await openWallets("demo");
  const point = { rate: "50", timestamp: "2025-01-01T12:00:00.000Z" };
  // Only the middle point is usable. The item before it is null, and so is the first point, while
  // the last one has an object as its rate and no time.
  const histories = { items: [null, { currency: "ETH", points: [null, point, { rate: {} }] }] };
  server.fault({ target: "currencies.rates.history", kind: "answer", answer: histories });
  // The sending side has no wallet, only a currency and an amount.
  const from = { from_wallet_id: null, from_currency: "BTC", from_amount: "3" };
  const to = { to_wallet_id: "demo-1", to_currency: "BTC", to_amount: "3" };
  const transaction = { id: "1", created_at: point.timestamp, type: "withdraw", ...from, ...to };
  server.fault({
    target: "wallets.transactions",
    kind: "answer",
    answer: { items: [transaction], total: 1 },
  });
  server.fault({ target: "wallets.balance_history", kind: "answer", answer: { items: [null] } });
  await settle();
  expect(page.textContent).toContain("Toncoin");
  // The row must still draw a line from what is left of its history.
  expect(find("coin-wallet-ETH").querySelector("path[stroke]")).not.toBeNull();
  expect(find("last_trans_info").textContent).toContain("3 BTC");
});

it("shows a blocking prompt if the wallets can't be loaded, but not again if the retry fails, too", async () => {
  const { root, page, server, settle } = await openWallets("demo");
  // Two failures are queued: one for the initial load and one for the retry from the prompt. The
  // refresh at the end is the third request and succeeds.
  server.failNext("wallets.list");
  server.failNext("wallets.list");
  const { rpcTimeoutErrorVisibility, walletsState } = root;
  await settle();
  expect(rpcTimeoutErrorVisibility.isVisible).toBe(true);
  // Does what the prompt offers as its action, which loads the wallets again.
  act(() => rpcTimeoutErrorVisibility.callRegisteredAction());
  await settle();
  expect(rpcTimeoutErrorVisibility.isVisible).toBe(false);
  // The user pulls the list down.
  act(() => void walletsState.manualRefresh());
  await settle();
  expect(page.textContent).toContain("Toncoin");
});
