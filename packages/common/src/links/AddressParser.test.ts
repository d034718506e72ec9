/*
 * Checks how `AddressParserImpl` turns scanned or pasted text into a `ParsedAddress`, and the
 * helpers that create links, shorten addresses and choose a wallet's address. `known` and `open`
 * build the expected results for links that name a currency and for those that only suggest one. A
 * result with nothing but an address, and perhaps a comment, means that the app must not offer a
 * payment from it.
 */
import type { CryptoCurrency, Wallet, WalletAddress } from "api";
import { expect, it } from "vitest";
import {
  AddressParserImpl,
  addPrefixForAddress,
  CRYPTO_CODE_TO_PROTOCOL_MAP,
  getCurrencyCode,
  getDefaultAddressInfoForWallet,
  type ParsedAddress,
  shortenWalletAddress,
} from ".";

const parser = new AddressParserImpl();

/**
 * The capital letters matter: the parser looks up contracts in lower case, and the links below use
 * both spellings.
 */
const USDT = "0xdAC17F958D2ee523a2206206994597C13D831ec7";
const ETH = "0x52908400098527886E0F7030069857D2E4169EE7";
/**
 * The repeated part has 11 * 4 = 44 characters. With "Zz" that makes the 46 that must follow "EQ",
 * including "-" and "_".
 */
const TON = `EQ${"a-_9".repeat(11)}Zz`;

const known = (code: string, address: string, amount?: string, network?: string): ParsedAddress => ({
  address,
  amount,
  network,
  kind: code.toLowerCase() as ParsedAddress["kind"],
  code,
  finished: true,
});

/** An address that doesn't say which currency to send. */
const open = (kind: string, address: string): ParsedAddress => ({
  ...known(kind, address),
  code: undefined,
});

// Amounts in the smallest unit are shifted by the currency's decimals: 2.014e18 by 18 gives 2.014,
// 1500000000 by 9 gives 1.5, and 1000000 by 6 gives 1. An amount of 0 is kept but doesn't name the
// currency, so "tron:1Abc?amount=0" has no `code`.
it.each<[string, ParsedAddress]>([
  // Payment links with the amount in coins, or without a valid amount
  ["bitcoin:1Abc?amount=0.5&label=x", known("BTC", "1Abc", "0.5")],
  ["BITCOIN:BC1QXYZ", known("BTC", "BC1QXYZ")],
  ["web+tether:0xAbc", known("USDT", "0xAbc", undefined, "ethereum:main")],
  ["tron:1Abc?amount=0", { ...open("TRX", "1Abc"), amount: "0" }],
  ["matic:0xAbc?amount=-1", known("MATIC", "0xAbc")],
  [`bitcoin:1Abc?amount=${"9".repeat(1100)}`, known("BTC", "1Abc")],
  ["tron:1Abc", open("TRX", "1Abc")],
  [`ethereum:${ETH}@1`, open("ETH", ETH)],
  [`ethereum:${ETH}?amount=2`, known("ETH", ETH, "2")],
  // Payment links with the amount in the currency's smallest unit
  [`ethereum:${ETH}@1?value=2.014e18`, known("ETH", ETH, "2.014")],
  [`ton://transfer/${TON}?amount=1500000000`, known("TON", TON, "1.5")],
  [
    `ethereum:${USDT.toLowerCase()}@1/transfer?address=${ETH}&uint256=1000000`,
    known("USDT", ETH, "1", "ethereum:main"),
  ],
  // Links that would send the wrong currency, or send money to a contract
  [`ethereum:${USDT}@137/transfer?address=${ETH}&uint256=1`, { address: ETH }],
  [`ethereum:${ETH}/transfer?address=${ETH}&uint256=1`, { address: ETH }],
  [`ethereum:${USDT}/transfer?uint256=1`, { address: "" }],
  [`ethereum:${USDT}/approve?address=${ETH}`, { address: ETH }],
  [`ethereum:${ETH}@137?value=5e18`, { address: ETH }],
  [`ton://transfer/${TON}?jetton=EQx&amount=1&text=4711`, { address: TON, comment: "4711" }],
  // Bare addresses
  ["1BvBMSEYstWetqTFn5Au4m4GFg7xJaNVN2", open("BTC", "1BvBMSEYstWetqTFn5Au4m4GFg7xJaNVN2")],
  ["bc1qar0srrr7xfkvy5l643\n", open("BTC", "bc1qar0srrr7xfkvy5l643")],
  ["TJRabPrwbZy45sbavfcjinPJC18kjpRTv8", open("TRX", "TJRabPrwbZy45sbavfcjinPJC18kjpRTv8")],
  [TON, open("TON", TON)],
  [`${TON}?text=4711`, { ...open("TON", TON), comment: "4711" }],
  [`${ETH}?amount=0.1`, { ...open("ETH", ETH), amount: "0.1" }],
  // Any other text, which is returned unchanged
  ["litecoin:Labc?amount=1", { address: "litecoin:Labc?amount=1" }],
  [" hello/world ", { address: " hello/world " }],
  ["", { address: "" }],
])("parses the payment link or address %j", (text, parsed) => {
  // `toEqual` treats a property that is `undefined` like a missing one, so the helpers can list
  // unused properties.
  expect(parser.parse(text)).toEqual(parsed);
});

it("parses the payment links that the app creates", () => {
  for (const code of Object.keys(CRYPTO_CODE_TO_PROTOCOL_MAP)) {
    const link = parser.parse(addPrefixForAddress(code, "Abc"));
    // `getCurrencyCode` falls back to the kind if a link doesn't name its currency, as with
    // "tron:1Abc" above.
    expect([getCurrencyCode(link), link.address]).toEqual([code, "Abc"]);
  }
  expect(addPrefixForAddress("LTC", "Abc")).toBe("");
});

// The result, including the three dots, has at most `length` characters, by default 16. The start
// gets the odd character: 16 - 3 = 13 is split into 7 and 6, and 4 - 3 = 1 into 1 and 0.
it.each([
  ["1234567890123456", "1234567890123456"],
  ["12345678901234567", "1234567...234567"],
  ["12345678901234567", "1...7", 5],
  ["12345678901234567", "1...", 4],
])("shortens an address only if it is too long: %s becomes %s", (address, shortened, length?: number) => {
  expect(shortenWalletAddress(address, length)).toBe(shortened);
});

it("returns the newest address of a wallet on the default network", () => {
  const address = (network: string, day: number) =>
    ({ network, created_at: `2024-03-0${day}T00:00:00.000Z` }) as WalletAddress;
  // The newest address on "main" is in the middle, so taking the first or last match would fail.
  // The address on "other" is newer still, but on the wrong network.
  const addresses = [address("main", 1), address("main", 3), address("main", 2), address("other", 4)];
  const find = (default_network: string) =>
    getDefaultAddressInfoForWallet(
      { addresses } as Wallet,
      { options: { default_network } } as CryptoCurrency,
      "in",
    );
  expect(find("main")).toBe(addresses[1]);
  expect(find("none")).toBeUndefined();
});
