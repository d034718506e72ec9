/*
 * Runs payment links and marketing tags through an app from `createTestRoot`, which comes with a
 * controllable server and device. The payment link tests sign in with `openApp`, pass a link to
 * `prepareRedirection` and compare the routes that come back. Many of them then read the scan
 * history, whose entries have the format of `translateReceiptToUri`. Two tests feed such an entry
 * to `getFormParams`, so that the writing and the reading of links are checked against each other.
 * The tag test creates its own root, because it has to open links before the sign-in.
 */
import { describe, expect, it } from "vitest";
import { AddressRedirectError } from "../navigation/routeModel";
import { createTestRoot } from "../testing";

const TO = "0x1111111111111111111111111111111111111111";
const CONTRACT = "0xdAC17F958D2ee523a2206206994597C13D831ec7";

/**
 * The user decides which wallets exist, and so which outcome a link has: a BTC link finds its
 * wallet for "Ann", but ends in `MultipleWallets` for "demo".
 */
async function openApp(user = "Ann") {
  const app = await createTestRoot();
  await app.signIn(user);
  const getHistory = async () => {
    const history = await app.root.addressHistoryRepository.getAll();
    return history.success ? history.right.map(({ address }) => address) : [];
  };
  return { ...app, getHistory };
}

describe("a payment link", () => {
  it("opens the send form of the right wallet", async () => {
    const { root, server, getHistory } = await openApp();
    const params = { crypto: "BTC", address: "1BoatSLRHtKNngkdXEeobR76b53LETtpyT", amount: "0.1" };
    // The text "null" must arrive in the form as "0".
    const redirection = await root.addressUriHelper.prepareRedirection({
      ...params,
      minFreeWithdrawAmount: "null",
    });
    // `toMatchObject` compares the length of arrays too, so there must be exactly three routes,
    // with the send form last.
    expect(redirection).toMatchObject({
      success: true,
      right: [
        { route: { kind: "LIST_WALLETS_ROUTE" } },
        { route: { kind: "PROMPT_CRYPTO_TO_SEND_ROUTE" } },
        {
          route: {
            kind: "PROMPT_OUTPUT_ADDRESS_ROUTE",
            params: {
              walletId: server.wallets({ account: "Ann" }).find(({ currency }) => currency === "BTC")?.id,
              addressTo: params.address,
              amount: "0.1",
              minFreeWithdrawAmount: "0",
            },
          },
        },
      ],
    });
    expect(await getHistory()).toEqual([`bitcoin:${params.address}?amount=0.1`]);
  });

  it("opens the send form for the recipient of a token transfer, not for the token's contract", async () => {
    const { root, getHistory } = await openApp();
    // The link targets the contract and names the recipient in its query. Tether has 6 decimals,
    // so 2500000 units are 2500000 / 10^6 = 2.5.
    const externalFrom = `ethereum:${CONTRACT}@1/transfer?address=${TO}&uint256=2500000`;
    const redirection = await root.addressUriHelper.prepareRedirection({
      crypto: "ETH",
      address: CONTRACT,
      externalFrom,
    });
    // An empty object matches any route. Only the number of routes and the last one matter here.
    expect(redirection).toMatchObject({
      right: [
        {},
        {},
        { route: { params: { addressTo: TO, amount: "2.5", addressNetwork: "ethereum:main" } } },
      ],
    });
    // The entry starts with "tether", although `crypto` was "ETH": the currency has to come from
    // the contract.
    expect(await getHistory()).toEqual([`tether:${TO}?amount=2.5`]);
  });

  it("fills in the payment's comment, even if the link is opened from the scan history", async () => {
    const { root, getHistory } = await openApp("demo");
    const address = `EQ${"a".repeat(46)}`;
    // Toncoin has 9 decimals, so 1500000000 units are 1.5. No `crypto` is passed, which leaves the
    // link as the only source of the currency.
    const externalFrom = `ton://transfer/${address}?amount=1500000000&text=No.%205`;
    const form = { addressTo: address, amount: "1.5", comment: "No. 5" };
    expect(await root.addressUriHelper.prepareRedirection({ address, externalFrom })).toMatchObject({
      right: [{}, {}, { route: { params: form } }],
    });
    const [kept = ""] = await getHistory();
    expect(await root.qrCodeHandler.getFormParams(kept)).toMatchObject({ right: form });
  });

  // `change` is spread last, so it can also replace the default address.
  const link = (crypto: string, change = {}) => ({ crypto, address: TO, ...change });
  it.each(["bsc:main", undefined])(
    "fills in the open send form when the link is opened from the scan history (network in the link: %s)",
    async (addressNetwork) => {
      const { root, server, getHistory } = await openApp();
      await root.addressUriHelper.prepareRedirection(link("USDT", { amount: "100", addressNetwork }));
      const [kept = ""] = await getHistory();
      const walletId = server.wallets({ account: "Ann" }).find(({ currency }) => currency === "USDT")?.id;
      const form = { walletId, addressNetwork: "bsc:main" };
      const params = await root.qrCodeHandler.getFormParams(kept, form);
      // `toEqual` rejects extra properties that have a value, so the result must not bring a
      // wallet or network of its own into the open form.
      expect(params).toEqual({ success: true, right: { addressTo: TO, amount: "100" } });
    },
  );

  // The last column is the expected history entry, or `undefined` for none. In the first row, the
  // amount of 5 has to disappear: without a protocol, `translateReceiptToUri` leaves it out and
  // only the bare address remains.
  it.each([
    ["no currency", link("", { amount: "5" }), "NoCryptoCode", TO],
    ["an unknown currency", link("XYZ"), "UnsupportedCrypto", TO],
    ["a currency that can't be sent", link("XMR"), "UnsupportedCrypto", TO],
    [
      "a network that doesn't support the currency",
      link("USDT", { addressNetwork: "solana" }),
      "UnsupportedCrypto",
      `tether:${TO}?net=solana`,
    ],
    ["a currency with two wallets", link("BTC"), "MultipleWallets", `bitcoin:${TO}`],
    ["a currency without a wallet", link("MATIC"), "NoWallet", `matic:${TO}`],
    ["no address", link("ETH", { address: "" }), "EmptyAddress", undefined],
    ["an invalid address", link("ETH", { address: "invalid".repeat(5) }), "AddressInvalid", undefined],
  ] as const)("opens the scan history with an error if the link has %s", async (_, params, error, stored) => {
    const { root, getHistory } = await openApp("demo");
    expect(await root.addressUriHelper.prepareRedirection(params)).toMatchObject({
      right: [
        {},
        { route: { kind: "LIST_QR_CODE_HISTORY_ROUTE", params: { error: AddressRedirectError[error] } } },
      ],
    });
    // The row with the invalid address makes no statement about the history.
    if (error !== "AddressInvalid") {
      expect(await getHistory()).toEqual(stored === undefined ? [] : [stored]);
    }
  });

  it("opens a screen even if the server or the device's storage fails", async () => {
    const { root, device, server } = await openApp();
    // A cancelled call is the exception: it returns an error instead of routes.
    const signal = AbortSignal.abort();
    expect(await root.addressUriHelper.prepareRedirection(link("ETH"), { signal })).toMatchObject({
      left: { kind: "CANCELLATION_ERROR" },
    });
    server.failNext("currencies.crypto.list");
    expect(await root.addressUriHelper.prepareRedirection(link("ETH"))).toMatchObject({
      right: [{}, { route: { params: { error: AddressRedirectError.NetworkError } } }],
    });
    // The link can't be stored now, but the send form must open all the same.
    device.preferences.failure = { kind: "KEY_VALUE_STORE_SET_ERROR" };
    expect(await root.addressUriHelper.prepareRedirection(link("ETH"))).toMatchObject({
      right: [{}, {}, { route: { params: { addressTo: TO } } }],
    });
  });
});

describe("marketing tags", () => {
  const prefix = "com.tovrinwallet://";
  it("are collected until the user has signed in, and then sent in a single call", async () => {
    const { server, openLink, signIn, tick } = await createTestRoot();
    openLink(`${prefix}?tag=[summer,promo]&new_user=`);
    openLink(`${prefix}wallets?tag=promo,,x`);
    // This tag is missing from the expected calls, unlike those of the first link, whose
    // `new_user` is empty.
    openLink(`${prefix}?tag=old&new_user=1`);
    openLink("https://elsewhere.example/?tag=foreign");
    // Keeps the first call pending, so that the tag "late" arrives while it is still under way.
    const release = server.hold("accounts.update");
    await signIn("Ann");
    const getTags = () => server.calls("accounts.update").map(({ params }) => params);
    await tick(0);
    openLink(`${prefix}?tag=late`);
    release();
    await tick(0);
    // The lists "summer,promo" and "promo,,x" merge into four tags: the second "promo" is dropped
    // and the empty entry stays. The late tag gets a call of its own, without repeating the
    // earlier ones.
    expect(getTags()).toEqual([{ tags: ["summer", "promo", "", "x"] }, { tags: ["late"] }]);
  });
});
