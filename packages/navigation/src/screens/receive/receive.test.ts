/*
 * Tests the way from choosing a currency to showing its address, including the QR text. The tests
 * that need an account start with `openPicker`, which signs in and loads the offered currencies,
 * then submit a choice or build a state from params and compare it with the stores. The server is
 * told to fail or to give a prepared answer where a test needs it. The table tests at the end call
 * pure text functions and need no app.
 */
import { CommonErrorCode, type CryptoCurrency } from "api";
import { unwrap } from "common";
import { DepositType, getDefaultAddressParams } from "core";
import { createTestRoot } from "core/testing";
import { describe, expect, it } from "vitest";
import { getOrCreateAddress, splitAddressForEmphasis } from "../../parts";
import { SelectionForBuyCryptoBindingState } from "./PromptBuyCrypto/SelectionForBuyCryptoBindingState";
import { SelectionForReceiveBindingState } from "./PromptCryptoToReceive/SelectionForReceiveBindingState";
import { getQrText } from "./ShowQr/getQrText";
import { ReceiveCryptoBindingState } from "./ShowQrToReceiveCrypto/ReceiveCryptoBindingState";

async function openPicker(user: string) {
  const app = await createTestRoot();
  await app.signIn(user);
  const picker = new SelectionForReceiveBindingState(app.root);
  await app.finish(picker.refresh());
  // Looks the item up anew on each call, so `disabled` reflects the current moment. It throws if
  // the item is missing, so that a test can't pass by comparing with `undefined`.
  const find = (code: string) => {
    const item = picker.currencies?.find(({ cryptoCurrency }) => cryptoCurrency.code === code);
    if (!item) {
      throw new Error(`${code} isn't offered`);
    }
    return item;
  };
  return { ...app, picker, find };
}

it("only shows an address on the network that it belongs to", async () => {
  const { root, picker, finish } = await openPicker("demo");
  const shown: string[] = [];
  for (const item of picker.currencies?.filter(({ disabled }) => !disabled) ?? []) {
    const params = await finish(picker.submit(item, DepositType.Receive));
    const wallet = root.walletStore.getWalletById(params?.walletId);
    const currency = root.currencyStore.getCryptoCurrency(wallet?.currency);
    if (!params || !wallet || !currency) {
      throw new Error(`${item.id} has no address`);
    }
    // Goes through every network on which the currency can be received, not just the default one
    // that `submit` has chosen.
    for (const entry of currency.options.currencies_in) {
      const record = await unwrap(finish(getOrCreateAddress(root, wallet, entry)));
      const state = new ReceiveCryptoBindingState(root, {
        walletId: wallet.id,
        address: record?.address ?? "",
        ...getDefaultAddressParams(entry),
      });
      expect([state.addressInfo?.network, state.networkEntry]).toEqual([entry.network, entry]);
      // The same address is combined with each of the currency's other networks, and the state
      // must then find no address at all. Showing it there could make a sender choose the wrong
      // network.
      for (const other of currency.options.currencies_in.filter((one) => one !== entry)) {
        state.setAddressParams({
          walletId: wallet.id,
          address: record?.address ?? "",
          ...getDefaultAddressParams(other),
        });
        expect(state.addressInfo).toBeUndefined();
      }
      shown.push(`${currency.code} ${entry.name}`);
    }
  }
  // Guards against the loops passing without having checked anything. USDT has to appear with two
  // networks, so the inner loop has run as well.
  expect(shown).toEqual(expect.arrayContaining(["BTC Bitcoin", "USDT Tron", "USDT BNB Smart Chain"]));
});

it("shows an address on every network if the server hasn't named its network", async () => {
  const { root, server, finish } = await openPicker("demo");
  const [wallet] = root.walletStore.getWalletsByCode("USDT");
  // The address has no `network` field. The state can't rule out a network then, so it accepts the
  // address on both networks below.
  const answer = [{ ...wallet, addresses: [{ address: "A" }] }];
  server.fault({ target: "wallets.list", kind: "answer", answer });
  await finish(root.walletStore.refreshWallets());
  for (const addressNetwork of ["ethereum:main", "tron:main"]) {
    const params = { walletId: wallet?.id ?? "", address: "A", addressCurrency: "USDT", addressNetwork };
    expect(new ReceiveCryptoBindingState(root, params).addressInfo).toMatchObject({ address: "A" });
  }
});

it("doesn't show an older address while the server is still creating the new one", async () => {
  const { root, server, finish } = await openPicker("demo");
  const [wallet] = root.walletStore.getWalletsByCode("USDT");
  const currency = root.currencyStore.getCryptoCurrency("USDT");
  const entry = currency?.options.currencies_in.find(({ network }) => network === "bsc:main");
  const answer = { ...wallet, addresses: [{ address: "A" }] };
  server.fault({ target: "wallets.list", kind: "answer", answer: [answer] });
  await finish(root.walletStore.refreshWallets());
  // The wallet is read again, because `wallet` was taken before the refresh and still has its
  // former addresses.
  const known = root.walletStore.getWalletById(wallet?.id);
  if (!known || !currency || !entry) {
    throw new Error("The wallet is missing");
  }
  // The server has accepted the request, but hasn't created the new address yet.
  server.fault({ target: "wallets.addresses.create", kind: "answer", answer: { wallet: answer } });
  // The request succeeded, but there is no address to show, so the result is a success with
  // `undefined`. Returning "A" would present an address that isn't known to be on `bsc:main`.
  expect(await finish(getOrCreateAddress(root, known, entry))).toEqual({ success: true, right: undefined });
});

it.each([
  ["hides the network if the currency has only one", "BTC", {}, false],
  ["shows the currency's only network if the server asks for it", "ETH", { show_network: true }, true],
  ["shows the network if the currency has several", "USDT", {}, true],
])("%s", async (_, code, options, isShown) => {
  const { root, server, finish } = await openPicker("demo");
  // Merges the options of the test case into one currency and leaves the others as they are. The
  // stores only see the change after the refresh below.
  const change = (one: CryptoCurrency) =>
    one.code === code ? { ...one, options: { ...one.options, ...options } } : one;
  server.config({ currencies: root.currencyStore.getCryptoCurrencies()?.map(change) });
  await finish(root.currencyStore.refreshCryptoCurrencies());
  const [wallet] = root.walletStore.getWalletsByCode(code);
  const place = { walletId: wallet?.id ?? "", address: "", addressNetwork: "", addressCurrency: code };
  expect(new ReceiveCryptoBindingState(root, place).networkShown).toBe(isShown);
});

it("creates only one wallet if the user selects a new currency twice", async () => {
  const { root, server, picker, finish, find } = await openPicker("empty");
  // The first attempt fails on purpose. It returns nothing and shows an error, and must not block
  // the next attempt.
  server.failNext("wallets.create", CommonErrorCode.InvalidParams);
  expect(await finish(picker.submit(find("USDT"), DepositType.Buy))).toBeUndefined();
  expect(root.flashMessage.getMessages()).toMatchObject([{ variant: "danger" }]);
  // Not awaited yet, so that the next line can see the item while its wallet is being created.
  // Only USDT is disabled, and BTC can still be chosen.
  const submission = picker.submit(find("USDT"), DepositType.Buy);
  expect([find("USDT").disabled, find("BTC").disabled]).toEqual([true, false]);
  // The second submission starts while the first is pending. It gives `undefined` instead of
  // params, and only one wallet exists afterwards.
  const [params, second] = await finish(
    Promise.all([submission, picker.submit(find("USDT"), DepositType.Buy)]),
  );
  expect(find("USDT").disabled).toBe(false);
  expect(params).toMatchObject({ addressNetwork: "tron:main", depositType: DepositType.Buy });
  expect([second, root.walletStore.getWalletsByCode("USDT").length]).toEqual([undefined, 1]);
});

it("tells the user about their new wallet the first time they buy a coin, but not the second time", async () => {
  const { root, finish } = await openPicker("empty");
  const state = new SelectionForBuyCryptoBindingState(root);
  await finish(state.refresh());
  for (const _purchase of [1, 2]) {
    const [coin] = state.currencies ?? [];
    expect(coin && (await finish(state.buy(coin)))).toMatchObject({ depositType: DepositType.Buy });
    // `toMatchObject` also compares the length of arrays. The same single message is expected
    // after both passes, so the second purchase hasn't added another.
    expect(root.flashMessage.getMessages()).toMatchObject([
      { title: "Tether wallet added", variant: "success" },
    ]);
  }
});

it("keeps the typed comment if the server rejects it, or if the user edits it while it is being saved", async () => {
  const { root, server, picker, finish, find } = await openPicker("demo");
  const params = await finish(picker.submit(find("ETH"), DepositType.Receive));
  const state = new ReceiveCryptoBindingState(root, params ?? ({} as never));
  state.setDescription("rent");
  server.failNext("wallets.addresses.update");
  await finish(state.updateDescription());
  // The rejected text stays in the field, while the stored description is still empty.
  expect([state.description, state.addressInfo?.description]).toEqual(["rent", ""]);
  // The save starts with "rent", and the field is edited before it ends. The server's answer
  // updates the stored description to "rent" without overwriting the newer "rent, May".
  const saving = finish(state.updateDescription());
  state.setDescription("rent, May");
  await saving;
  expect([state.description, state.addressInfo?.description]).toEqual(["rent, May", "rent"]);
  expect(root.flashMessage.getMessages().map(({ variant }) => variant)).toEqual(["danger", "success"]);
});

describe("an address", () => {
  it.each([
    ["0x0123456789abcdef0123456789abcdef01234567", "0x012", "34567"],
    ["123456789012", "12345", "2"],
    ["1234567890", "12345", ""],
    ["123", "123", ""],
  ])("has up to five characters highlighted at each end: %s", (address, start, end) => {
    // Joining the parts must give the address again, so no character is lost or repeated when it
    // is short. With 12 characters, the middle is "678901" and only "2" is left for the end. With
    // 10, the end is empty.
    const parts = splitAddressForEmphasis(address);
    expect([parts[0], parts[2], parts.join("")]).toEqual([start, end, address]);
  });

  // Neither the currency nor the default flag decides alone. USDT gets a prefix on `ethereum:main`
  // but not on its default network, MATIC only gets one on `polygon:main`, and DOGE gets none even
  // on its default network.
  it.each([
    ["BTC", "bitcoin", true, "bitcoin:1Abc"],
    ["USDT", "ethereum:main", false, "tether:1Abc"],
    ["USDT", "tron:main", true, "1Abc"],
    ["ETH", "bsc:main", false, "1Abc"],
    ["MATIC", "polygon:main", true, "matic:1Abc"],
    ["MATIC", "ethereum:main", false, "1Abc"],
    ["DOGE", "dogecoin:main", true, "1Abc"],
  ])(
    "appears in the QR code for %s on %s (default network: %s) as %s",
    (currency, network, isDefault, text) => {
      expect(getQrText("1Abc", currency, network, isDefault)).toBe(text);
    },
  );
});
