/*
 * Tests the state behind the wallet picker against a test server, without rendering anything. Each
 * test gets its own app and signed-in user through openPicker, which also finishes a first load
 * before it hands over the helpers.
 */
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { SelectionForAddBindingState } from "./SelectionForAddBindingState";

async function openPicker(user: string) {
  const app = await createTestRoot();
  await app.signIn(user);
  const state = new SelectionForAddBindingState(app.root);
  const load = async () => {
    void state.refresh();
    await app.until(() => !state.getIsLoading());
  };
  await load();
  const find = (code: string) => state.currencies?.find(({ id }) => id === code);
  // Submits the same item twice at once, like a double press. The first call sets its flag before
  // it awaits anything, so the second must resolve with undefined.
  const choose = async (code: string) => {
    const item = find(code);
    const results = item && (await Promise.all([state.submit(item), state.submit(item), app.tick(1000)]));
    return results?.map((result) => (result?.success ? result.right : undefined));
  };
  const getWallet = (code: string) => app.root.walletStore.getWalletsByCode(code)[0];
  return { ...app, state, load, find, choose, getWallet };
}

it("only offers currencies for which the user has no visible wallet", async () => {
  const { root, server, state, find, choose, getWallet, load, finish } = await openPicker("demo");
  const own = getWallet("TON");
  const code = "TON";
  expect(find(code)).toBeUndefined();
  await finish(root.walletStore.updateWalletVisibility(own?.id ?? "", false));
  await load();
  expect(find(code)).toMatchObject({ valueCurrency: { code: "USD" } });

  const [shown] = (await choose(code)) ?? [];
  // A hidden wallet is shown again and not created, so the result holds no wallet.
  expect([shown, getWallet(code)?.is_visible, find(code)]).toEqual([undefined, true, undefined]);

  // Needs a currency without even a hidden wallet, since only that makes submit create one.
  const fresh = state.currencies?.find(({ id }) => !getWallet(id))?.id ?? "";
  const [made, second] = (await choose(fresh)) ?? [];
  expect([made?.currency, second]).toEqual([fresh, undefined]);
  expect(find(fresh)).toBeUndefined();
  expect(root.walletStore.getWalletsByCode(fresh)).toHaveLength(1);
  // One message for each of the two choices, although each was submitted twice.
  expect(root.flashMessage.getMessages().map(({ variant }) => variant)).toEqual(["success", "success"]);

  // The list goes by visibility and not by balance, so a deposit must not take the currency off
  // it.
  server.deposit({ wallet_id: getWallet("TRX")?.id ?? "", amount: "1" });
  await load();
  expect(find("TRX")).toBeDefined();
});

it("shows an error if the server rejects a new wallet", async () => {
  const { root, server, state, load, choose } = await openPicker("empty");
  server.failNext("currencies.rates.get");
  await load();
  // The list is there despite the failed prices, because an attempt to load them is enough.
  const [first] = state.currencies ?? [];
  server.failNext("wallets.create");
  const [wallet] = (await choose(first?.id ?? "")) ?? [];
  expect(wallet).toBeUndefined();
  expect(root.flashMessage.getMessages()).toMatchObject([{ variant: "danger" }]);
});

it("keeps showing all currencies during a reload, even if one of them has no price", async () => {
  const { server, state, find, load } = await openPicker("demo");
  server.config({ rates: { DOGE: null } });
  await load();
  // Holding the response keeps the reload unfinished while the next lines look at the list.
  const release = server.hold("wallets.list");
  void state.refresh();
  expect([state.getIsLoading(), find("DOGE")?.id]).toEqual([true, "DOGE"]);
  release();
});

it("offers to load again if the request for the prices times out", async () => {
  const { root, server, state, load } = await openPicker("demo");
  server.ignoreNext("currencies.rates.get");
  await load();
  expect(state.loadFailureFlag.isTimeoutError).toBe(true);
  // A second load must clear the flag that the first one set.
  await load();
  expect([state.loadFailureFlag.isTimeoutError, root.flashMessage.getMessages()]).toEqual([false, []]);
});
