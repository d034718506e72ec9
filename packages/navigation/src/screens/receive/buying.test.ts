/*
 * Tests how buying coins and editing a pay-me link behave when the server fails, answers late or
 * is never asked. Each test gets a signed-in app from `open`, builds a binding state on its root,
 * and passes the promises of its actions to `finish`. The results are then read from the state,
 * the opened URLs, the flash messages or the calls that reached the server.
 */
import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import { BuyLinkError, CommonErrorCode } from "api";
import { createTestRoot } from "core/testing";
import { expect, it, vi } from "vitest";
import { GeneratePayMeLinkBindingState } from "./GeneratePayMeLink/GeneratePayMeLinkBindingState";
import { BuyLinkBindingState } from "./ShowQrToReceiveCrypto/BuyLinkBindingState";

async function open() {
  const app = await createTestRoot();
  await app.signIn("demo");
  const { root, finish } = app;
  // Both stores have to be filled first, because the address below is read from the loaded
  // wallets.
  await finish(
    Promise.all([root.walletStore.refreshWallets(), root.currencyStore.refreshCryptoCurrencies()]),
  );
  const address = root.walletStore
    .getWalletsByCode("USDT")[0]
    ?.addresses.find(({ network }) => network === "tron:main")?.address;
  return {
    ...app,
    place: { address: address ?? "", addressNetwork: "tron:main", addressCurrency: "USDT" },
  };
}

// The last two columns say where the error appears: in `buyError` or as a flash message, never
// both. The same code, `InvalidDepositAmount`, opens a modal without data, but becomes a
// description at the amount field if the server names limits.
it.each<[BuyLinkError, Record<string, unknown> | undefined, shown: object, flashes: number]>([
  [BuyLinkError.DepositForbidden, undefined, {}, 1],
  [BuyLinkError.InvalidDepositIp, undefined, {}, 1],
  [BuyLinkError.DepositCreationError, undefined, { modal: { code: 7002 } }, 0],
  [BuyLinkError.DepositSettingsNotFound, undefined, { modal: { code: 7003 } }, 0],
  [BuyLinkError.DepositInactive, undefined, { modal: { code: 7004 } }, 0],
  [BuyLinkError.InvalidDepositAmount, undefined, { modal: { code: 7006 } }, 0],
  [
    BuyLinkError.InvalidDepositAmount,
    { min_coin: "30", max_coin: "2000" },
    { amount: { description: "The amount must be more than [30](30) and less than [2000](2000) USDT." } },
    0,
  ],
  [
    BuyLinkError.InvalidDepositAmount,
    { max_coin: "2000" },
    { amount: { description: "The amount must be less than [2000](2000) USDT." } },
    0,
  ],
])("shows a purchase error in the right place (code %i, data %j)", async (code, data, shown, flashes) => {
  const { root, server, device, finish, place } = await open();
  const state = new BuyLinkBindingState(root, place);
  const isDisabledFor = (amount?: string) => {
    state.setAmount(amount);
    return state.disabled;
  };
  // The order matters, because each call leaves its amount in the state. The last one, "100,5", is
  // what the submissions below send, and it ends up in the URL as `amount=100.5`.
  expect([undefined, "0", "0.0", "100,5"].map(isDisabledFor)).toEqual([true, true, false, false]);
  server.failNext("wallets.deposit.create_link", code, data);
  await finish(state.onSubmit());
  expect(state.buyError).toEqual(shown);
  // After a failure, no page has been opened and the button is enabled again, so the user can
  // retry.
  expect([root.flashMessage.getMessages().length, device.openedUrls, state.disabled]).toEqual([
    flashes,
    [],
    false,
  ]);
  // Both submissions start before either is finished, like a double tap. Only one page may be
  // opened.
  const attempts = Promise.all([state.onSubmit(), state.onSubmit()]);
  // Checked before the attempts are awaited: the old error has to disappear as soon as a new
  // attempt starts.
  expect(state.buyError).toEqual({});
  await finish(attempts);
  expect(device.openedUrls).toEqual([expect.stringContaining("amount=100.5")]);
});

it.each<[string, { address?: string; addressNetwork?: string; addressCurrency?: string }]>([
  ["another user's address", { address: "TStranger" }],
  ["a network that the address isn't on", { addressNetwork: "ethereum:main" }],
  ["a currency that the address doesn't accept", { addressCurrency: "BTC" }],
])("refuses to buy coins or to save a pay-me link for %s", async (_case, change) => {
  const { root, server, finish, place } = await open();
  const wrong = { ...place, ...change };
  const purchase = new BuyLinkBindingState(root, wrong, "100");
  // The pay-me link gets no network. That's why its saving is skipped below in the case that only
  // changes the network, where its address and currency are still valid.
  const link = new GeneratePayMeLinkBindingState(root, wrong.address, wrong.addressCurrency);
  link.setLink("rent");
  await finish(link.refresh());
  // Loading the link may call the server itself, so only calls after this point count.
  const earlierCalls = server.calls().length;
  await finish(Promise.all([purchase.onSubmit(), !change.addressNetwork && link.onSaveName()]));
  expect(server.calls().slice(earlierCalls)).toEqual([]);
});

// Each `change` runs after the purchase was submitted but before the server answers.
it.each<[string, change: (state: BuyLinkBindingState, leave: () => void) => void, pages: unknown[]]>([
  ["doesn't open the payment page if the user has left the screen", (_, leave) => leave(), []],
  [
    "opens the payment page for the original amount if the user edits the amount before the server answers",
    (state) => state.setAmount("200"),
    [expect.stringContaining("amount=100")],
  ],
])("%s", async (_, change, pages) => {
  const { root, server, device, finish, place } = await open();
  const state = new BuyLinkBindingState(root, place);
  // `subscribe` returns the function that ends the subscription. The screen calls it when it loses
  // focus, so calling it here means leaving the screen.
  const leave = state.subscribe();
  state.setAmount("100");
  // The answer has to be held before submitting, or the server could reply before `change` runs.
  // The amount is "100" at submission and may become "200" meanwhile, but the page is still for
  // 100.
  const answer = server.hold("wallets.deposit.create_link");
  const opening = state.onSubmit();
  change(state, leave);
  answer();
  await finish(opening);
  expect([device.openedUrls, state.isLoading]).toEqual([pages, false]);
});

it("doesn't open the payment page while the app is in the background", async () => {
  // This `leave` comes from the test app and sends the whole app to the background. It isn't the
  // function returned by `subscribe` in the test above.
  const { root, device, finish, place, leave, returnToApp, tick } = await open();
  const opening = new BuyLinkBindingState(root, place, "100").onSubmit();
  leave();
  await tick(1000);
  expect(device.openedUrls).toEqual([]);
  // Returning is enough to open the page. The pending submission continues, and the user doesn't
  // have to press again.
  returnToApp();
  await finish(opening);
  expect(device.openedUrls).toHaveLength(1);
});

it("remembers the current screen only if the payment page could be opened", async () => {
  const { root, device, finish, place } = await open();
  // Stands in for the navigation container with just the two methods given here, hence the cast.
  // The current route carries the params that should be remembered.
  root.smallNavigationContainerBinding.onRef({
    getCurrentRoute: () => ({ key: "a", name: "ShowQrToReceiveCrypto", params: { walletId: "1", ...place } }),
    getRootState: () => undefined,
  } as unknown as NavigationContainerRef<ParamListBase>);
  // Only the first call is rejected. The second attempt uses the device's normal browser, so both
  // outcomes are seen with the same state.
  vi.spyOn(device.webBrowser, "open").mockRejectedValueOnce(new Error("No browser"));
  const state = new BuyLinkBindingState(root, place, "100");
  const remembered = async () => {
    await finish(state.onSubmit());
    return root.jsonKeyValueStore.get("screenParams");
  };
  expect(await remembered()).toMatchObject({ right: undefined });
  expect(await remembered()).toMatchObject({ right: place });
});

it("saves only valid changes to a pay-me link, and keeps what the user types while the link is loading", async () => {
  const { root, finish, place, server, device } = await open();
  const create = () => new GeneratePayMeLinkBindingState(root, place.address, "USDT");
  const state = create();
  // The request gets no answer, and 31 seconds are allowed to pass so that it times out. This is
  // reported and sets the failure flag, but the form remains editable.
  server.ignoreNext("addresses.pay_links.get");
  await finish(state.refresh(), 31_000);
  expect(device.reports).toEqual([expect.stringContaining("[addresses.pay_links.get]")]);
  expect([state.isAvailableEdit, state.loadFailureFlag.isTimeoutError]).toEqual([true, true]);
  // The server may answer with an error if the address has no link yet.
  server.failNext("addresses.pay_links.get");
  await finish(state.refresh());
  expect(state.loadFailureFlag.isTimeoutError).toBe(false);
  await finish(state.onSaveName());
  expect(state.error).toBeDefined();

  // The second text is refused, so "rent" stays in the field. The amount of 1 is accepted while
  // typing, but saving fails because it is below the minimum of 5 USDT.
  state.setLink("rent");
  state.setLink("rent for May");
  state.setAmount("1");
  await finish(state.onSaveName());
  expect([state.link, state.savedLink, state.error]).toEqual([
    "rent",
    undefined,
    expect.stringContaining("5 USDT"),
  ]);
  state.setAmount("50");
  await finish(state.onSaveName());
  expect([state.savedLink, state.isAvailableEdit]).toEqual(["rent", false]);

  state.setAmount(undefined);
  expect(state.isAvailableEdit).toBe(true);
  // Reloading must not bring back the saved 50 after the user has cleared the amount. The fresh
  // state below proves it: it loads "0".
  await finish(state.refresh());
  await finish(state.onSaveName());
  const later = create();
  await finish(later.refresh());
  expect([later.savedLink, later.amount]).toEqual(["rent", "0"]);

  // The amount is typed while the link is loading. The loaded name fills the untouched field,
  // whereas the typed "60" is kept and counts as an unsaved change.
  const slow = create();
  const loading = slow.refresh();
  slow.setAmount("60");
  await finish(loading);
  expect([slow.savedLink, slow.link, slow.amount, slow.isAvailableEdit]).toEqual([
    "rent",
    "rent",
    "60",
    true,
  ]);
});

it("doesn't let the user replace a pay-me link that couldn't be loaded", async () => {
  const { root, finish, place, server } = await open();
  const openForm = () => new GeneratePayMeLinkBindingState(root, place.address, "USDT");
  const first = openForm();
  await finish(first.refresh());
  first.setLink("rent");
  await finish(first.onSaveName());

  const state = openForm();
  // The explicit code matters. In the test above, a failure without one counts as an address that
  // has no link yet, while this one leaves it unknown whether a link exists.
  server.failNext("addresses.pay_links.get", CommonErrorCode.InternalError);
  await finish(state.refresh());
  state.setLink("gift");
  await finish(state.onSaveName());
  expect([state.canSave, state.loadFailureFlag.isTimeoutError]).toEqual([false, true]);
  await finish(state.refresh());
  // Once loading succeeds, the state knows the saved link "rent". The typed "gift" has survived
  // both loads and may now be saved.
  expect([state.link, state.savedLink, state.canSave]).toEqual(["gift", "rent", true]);
});
