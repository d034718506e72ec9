import { CommonActions } from "@react-navigation/native";
import { unwrap } from "common";
import { WalletLimitPeriod } from "core";
import { act } from "react";
import { beforeAll, expect, it } from "vitest";
import { openPhone } from "../../testing/openPhone";

const { Daily } = WalletLimitPeriod;
const BITCOIN = "demo-1";

// The test clock stands still while a file is loading.
beforeAll(() => import("."));

async function openLimits() {
  const phone = await openPhone("demo");
  const { root, settle, page } = phone;
  const { ref } = root.smallNavigationContainerBinding;
  return {
    ...phone,
    ether: root.walletStore.getWallets()?.find(({ currency }) => currency === "ETH")?.id ?? "",
    /** Puts the screen on top, or gives it other parameters where it is there. */
    async show(name: string, params: object) {
      act(() => ref?.dispatch(CommonActions.navigate(name, params)));
      await settle();
    },
    sees: (text: string) => page.textContent?.includes(text) ?? false,
  };
}

it("never shows the limits of one wallet under another", async () => {
  const { root, server, ether, show, sees, settle, tick } = await openLimits();
  const client = root.tovrinWalletJsonRpcClient;
  const created = client.call("wallets.limits.create", { wallet_id: ether, limit: "3", limit_period: Daily });
  await tick(1000);
  await unwrap(created);
  await show("ShowLimit", { walletId: BITCOIN, period: Daily });
  expect([sees("BTC limit"), sees("Available amount: 1 BTC")]).toEqual([true, true]);
  const answer = server.hold("wallets.limits");
  await show("ShowLimit", { walletId: ether, period: Daily });
  expect([sees("ETH limit"), sees("Available amount: 1 BTC"), sees("Daily limit")]).toEqual([
    true,
    false,
    false,
  ]);
  answer();
  await settle();
  expect(sees("Available amount: 3 ETH")).toBe(true);
});

it("shows the limits of a wallet as soon as the server gives them", async () => {
  const { server, show, sees, settle, tick } = await openLimits();
  server.failNext("wallets.limits");
  await show("ShowLimit", { walletId: BITCOIN, period: Daily });
  expect(sees("Daily limit")).toBe(false);
  await act(() => tick(5000));
  await settle();
  expect(sees("Daily limit")).toBe(true);
});

it("says at the form what the server refuses", async () => {
  const { server, ether, show, sees, page, press, settle, getStack } = await openLimits();
  await show("PromptNewLimit", { walletId: ether, currency: "", period: Daily });
  const input = page.querySelector<HTMLInputElement>("[data-testid=limit-input]");
  expect(input?.placeholder).toBe("0 ETH");
  act(() => {
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(input, "5.");
    input?.dispatchEvent(new Event("input", { bubbles: true }));
  });
  server.failNext("wallets.limits.create", 3006);
  press("Enable");
  await settle();
  expect(sees("Limit exceeded")).toBe(true);
  press("Enable");
  await settle();
  expect(getStack()).toEqual(["Root", "ListLimits"]);
  expect(sees("Daily: 5 ETH")).toBe(true);
});
