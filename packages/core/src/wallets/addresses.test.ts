/*
 * Checks how wallet addresses are chosen and recognized, how the network entries of a currency are
 * looked up, how scanned codes are stored, and how an address is validated before sending. The
 * first tests pass small hand-made objects to plain functions, so they need no stores. The later
 * ones build a test root, whose simulated server, clock and preferences let them sign in, move
 * time forward and provoke failures. In those, the order of the steps matters, because the stored
 * scans and the server's call list carry over from one assertion to the next.
 */
import type { CryptoCurrency, NetworkEntry, Wallet, WalletAddress } from "api";
import { describe, expect, it } from "vitest";
import { createTestRoot } from "../testing";
import {
  findWithdrawalNetwork,
  getDefaultAddressInfo,
  getDefaultInOutCurrency,
  getLastCreatedAddressInfo,
  isFreeWithdrawalAvailable,
  isNetworkShown,
  isOwnAddress,
  SendAddressValidator,
  SendAddressValidatorError,
} from ".";

describe("the wallet address that a screen shows first", () => {
  const create = (address: string, network: string, created_at: string, type?: string): WalletAddress => ({
    address,
    network,
    type,
    created_at,
    name: "",
    description: "",
  });
  // The two middle entries share a second but differ in milliseconds, and the one listed later has
  // the earlier time (.100 after .900). This separates the two functions under test:
  // getDefaultAddressInfo ignores the milliseconds and takes the later entry in the list, whereas
  // getLastCreatedAddressInfo compares the full time and takes the .900 one.
  const addresses = [
    create("without a time", "ethereum", ""),
    create("newest", "tron", "2025-01-03T00:00:00.000Z"),
    create("first of a second", "ethereum", "2025-01-02T00:00:00.900Z"),
    create("last of a second", "ethereum", "2025-01-02T00:00:00.100Z"),
    create("oldest", "ethereum", "2025-01-01T00:00:00.000Z", "legacy"),
  ];

  // Each row holds the test name, the arguments after the address list, and the expected address.
  // A missing type falls back to the network, and a missing network falls back to the whole list,
  // unless the third argument is true.
  it.each([
    ["is the newest one on the network", ["ethereum"], "last of a second"],
    ["has the requested type", ["ethereum", "legacy"], "oldest"],
    ["is the newest one on the network if the type is missing", ["ethereum", "segwit"], "last of a second"],
    ["is the newest of all addresses if the network has none", ["ton"], "newest"],
    ["is undefined if the required network has no address", ["ton", undefined, true], undefined],
  ] as const)("%s", (_, [network, type, strict], address) => {
    expect(getDefaultAddressInfo(addresses, network, type, strict)?.address).toBe(address);
  });

  it("is the newest address, even if another one was created in the same second", () => {
    expect(getLastCreatedAddressInfo(addresses, "ethereum")?.address).toBe("first of a second");
    // There is no fallback to another type here, unlike in getDefaultAddressInfo: no address has
    // the type "segwit", so nothing is found.
    expect(getLastCreatedAddressInfo(addresses, undefined, "segwit")).toBeUndefined();
  });
});

it("recognizes a user's address without a network on every network of its currency", () => {
  const currencies_in = ["ethereum", "tron"].map((network) => ({ network, currency: "USDT" }));
  // Only the members that isOwnAddress reads are provided. The currency store returns the same two
  // networks for whatever code it is asked, so the outcome depends only on the network in the
  // query.
  const root = {
    currencyStore: {
      getCryptoCurrencies: () => [],
      getCryptoCurrency: () => ({ options: { currencies_in } }) as unknown as CryptoCurrency,
    },
    walletStore: { getWallets: () => [{ addresses: [{ address: "A", network: "" }] }] as Wallet[] },
  };
  const canReceiveOn = (addressNetwork: string) =>
    isOwnAddress(root, { address: "A", addressCurrency: "USDT", addressNetwork });
  // The currency has no "bsc" entry, so the address doesn't count as the user's own there,
  // although its text matches.
  expect(["ethereum", "tron", "bsc"].map(canReceiveOn)).toEqual([true, true, false]);
});

it("finds a network for sending a currency, even if the currency's default network no longer exists", () => {
  const entry = (network: string, currency: string) => ({ network, currency }) as NetworkEntry;
  // No entry is on the default network "gone", so the lookup falls back to the first entry of the
  // direction, which is "USDT-ERC" for sending. One incoming and two outgoing entries make the
  // network visible only for sending, as show_network is off.
  const options = {
    default_network: "gone",
    show_network: false,
    min_free_withdrawal_amount: "0",
    currencies_in: [entry("tron", "USDT-TRC")],
    currencies_out: [entry("ethereum", "USDT-ERC"), entry("tron", "USDT-TRC")],
  };
  const currency = { options } as CryptoCurrency;
  expect(getDefaultInOutCurrency(currency, "out")?.currency).toBe("USDT-ERC");
  expect(findWithdrawalNetwork(currency, "tron")?.currency).toBe("USDT-TRC");
  // A network that was asked for explicitly gets no fallback. Otherwise, a payment link for one
  // network could open the form with another.
  expect(findWithdrawalNetwork(currency, "bsc")).toBeUndefined();
  expect([isNetworkShown(currency, "in"), isNetworkShown(currency, "out")]).toEqual([false, true]);
  // A minimum of "0" still counts as a minimum. Only null or undefined means that there is no free
  // withdrawal.
  expect(isFreeWithdrawalAvailable(currency)).toBe(true);
});

it("lists each scanned QR code only once, with the newest first", async () => {
  const { root, device, tick } = await createTestRoot();
  const { addressHistoryRepository: history } = root;
  expect(await history.getAll()).toEqual({ success: true, right: [] });
  await history.add("a");
  await tick(1000);
  // These calls overlap on purpose. Each must build on the result of the one before, or some of
  // the codes would be lost. Adding "a" again moves it to the front with the new time instead of
  // creating a fourth entry.
  await Promise.all([history.add("b"), history.add("c"), history.add("a")]);
  const noon = Date.UTC(2025, 0, 15, 12);
  expect(await history.getAll()).toMatchObject({
    right: [
      { address: "a", updatedAt: noon + 1000 },
      { address: "c" },
      { address: "b", updatedAt: noon + 1000 },
    ],
  });
  // While the preferences can't be read, adding must report a failure and leave the stored list
  // alone. The aborted call below must do the same, so the last assertion still finds three
  // entries with "a" in front, and no "d".
  device.preferences.failure = { kind: "KEY_VALUE_STORE_GET_ERROR" };
  expect(await history.add("d")).toMatchObject({ success: false });
  device.preferences.failure = undefined;
  expect(await history.add("d", { signal: AbortSignal.abort() })).toMatchObject({ success: false });
  expect(await history.getAll()).toMatchObject({ right: [{ address: "a" }, {}, {}] });
});

it("shows users only their own scans", async () => {
  const { root, signIn } = await createTestRoot();
  const { addressHistoryRepository: history } = root;
  const getTexts = async () => {
    const entries = await history.getAll();
    return entries.success ? entries.right.map(({ address }) => address) : [];
  };
  await signIn("demo");
  await history.add("both");
  await signIn("empty");
  expect(await getTexts()).toEqual([]);
  // The second user scans the same text, which must neither remove nor duplicate the first user's
  // entry.
  await history.add("both");
  await signIn("demo");
  expect(await getTexts()).toEqual(["both"]);
});

it("accepts an address unless it's known to be wrong", async () => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("demo");
  // The method is taken off its instance, so it has to work without a receiver.
  const { validate } = new SendAddressValidator(root);
  const good = "bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq";
  expect(await validate(good, "BTC", [])).toBeUndefined();
  expect(await validate("invalid-but-long-enough", "BTC", [])).toBe(SendAddressValidatorError.AddressInvalid);
  // The next three checks must be decided locally. The count is compared afterwards to prove that
  // an empty address, one of the user's own addresses and an aborted call cause no request.
  const calls = server.calls().length;
  expect(await validate("", "BTC", [])).toBe(SendAddressValidatorError.EmptyAddress);
  expect(await validate(good, "BTC", [good])).toBe(SendAddressValidatorError.CannotBePerformedOnUserAddress);
  expect(await validate(good, "BTC", [], undefined, { signal: AbortSignal.abort() })).toBe(
    SendAddressValidatorError.Aborted,
  );
  expect(server.calls()).toHaveLength(calls);
  // If the check itself fails, the address is accepted, because nothing has shown it to be wrong.
  // The same text was rejected above when the server could answer. A failure with code 3005 is
  // different: it reaches the caller as an exception, even for a good address.
  server.failNext("wallets.addresses.validate");
  expect(await validate("invalid-but-long-enough", "BTC", [])).toBeUndefined();
  server.failNext("wallets.addresses.validate", 3005);
  await expect(validate(good, "BTC", [])).rejects.toThrow("3005");
});
