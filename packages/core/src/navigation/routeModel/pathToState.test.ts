/*
 * Feeds literal paths to `pathToState` and checks which routes come out, and for send links and
 * chained screens also what `stateToPath` writes. The cases cover malformed and missing
 * parameters, old spellings in send links, and paths that contain the paths of previous screens.
 * Reading is looser than writing, so a path that was read isn't necessarily written back in the
 * same form.
 */
import { LazyPathImpl } from "common";
import { describe, expect, it } from "vitest";
import { type CommonNavigationState, RouteKind as K, pathToState, type Route, stateToPath } from ".";

const NOT_FOUND = { kind: K.FALL_BACK_ROUTE };

/**
 * Drops the path that `pathToState` keeps in each entry, so that the cases compare routes alone.
 */
function read(text: string): Route[] {
  return pathToState(new LazyPathImpl(text)).map(({ route }) => route);
}

describe("reading a path", () => {
  // Segments are case-sensitive: "listHistory" isn't found, but "ListHistory" is. A missing or
  // invalid required parameter gives the fallback route, while an invalid optional one is left
  // out, like `p=day`. If a parameter is repeated, the first value counts. The period of a limit
  // is special: "weekly" is read as "daily".
  it.each<[string, object]>([
    ["", { kind: K.LIST_WALLETS_ROUTE }],
    ["popup.html", { kind: K.LIST_WALLETS_ROUTE }],
    ["listHistory", NOT_FOUND],
    ["constructor", NOT_FOUND],
    ["wallet/W1", NOT_FOUND],
    ["wallet?c=BTC", NOT_FOUND],
    [
      "wallet/W1?c=BTC&c=ETH&p=day",
      { kind: K.SHOW_WALLET_ROUTE, params: { walletId: "W1", currencyCode: "BTC" } },
    ],
    ["docs?type=x", { kind: K.LIST_DOCUMENTS_ROUTE }],
    ["addIp?type=", NOT_FOUND],
    ["enable2fa?s=", { kind: K.PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE, params: { secret: "" } }],
    ["removeLimit?id=L1&a=x", NOT_FOUND],
    ["limit?w=W1&p=weekly", { kind: K.SHOW_LIMIT_ROUTE, params: { walletId: "W1", period: "daily" } }],
    ["appFeedback?r=x", NOT_FOUND],
    [`appFeedback?r=${"9".repeat(400)}`, NOT_FOUND],
    ["inNetwork/W1?net=btc&ac=BTC", NOT_FOUND],
    ["uploadDocument", { kind: K.IDENTITY_VERIFICATION_UPLOAD_DOCUMENT_ROUTE, params: { type: "" } }],
    [
      "ListHistory?kind=referral_incoming&from=-&to=zzzzzzzzzzzzzzz",
      { kind: K.LIST_HISTORY_ROUTE, params: {} },
    ],
    [
      "ref?uri=bitcoin:1Abc%3Famount=0.5",
      { kind: K.REDIRECT_TO_SEND_ROUTE, params: { crypto: "BTC", address: "1Abc", amount: "0.5" } },
    ],
    ["?uri=litecoin:Labc", { kind: K.LIST_WALLETS_ROUTE }],
  ])("converts the path %j to the route %o", (path, route) => {
    expect(read(path)).toEqual([route]);
  });

  // A bare `edit` means true and `edit=off` false, but `fixed=TRUE` is dropped. Zero is a valid
  // amount, whereas "-0", hexadecimal, infinite and empty ones are not. "1e-8" is written out as
  // "0.00000001".
  it.each([
    ["edit&fixed=TRUE", { isEditable: true }],
    ["edit=off&fixed=yes", { isEditable: false, feeChangeDisabled: true }],
    ["sum=0&fee=-1&mfwa=-0", { amount: "0" }],
    ["sum=1e-8&fee=1e999999999&mfwa=Infinity", { amount: "0.00000001" }],
    ["sum=0x10&fee=.5&mfwa=", { fee: ".5" }],
  ])("only reads the valid parameters of %s", (query, params) => {
    expect(read(`outAddress/W1?net=btc&c=BTC&${query}`)).toEqual([
      {
        kind: K.PROMPT_OUTPUT_ADDRESS_ROUTE,
        params: { walletId: "W1", addressNetwork: "btc", addressCurrency: "BTC", ...params },
      },
    ]);
  });

  it("doesn't open an exchange quote if its date is missing from the path", () => {
    const quote = "confirmExchange?token=T&r=2&wFrom=W1&vFrom=1&vTo=2&cFrom=BTC&cTo=ETH";
    expect(read(quote)).toEqual([NOT_FOUND]);
    // The date is in base 36: "zz" is 35 * 36 + 35 = 1295. Without `isT` the flag is false, not
    // missing.
    expect(read(`${quote}&d=zz`)).toMatchObject([
      { params: { date: 1295, isTargetValueLastChanged: false } },
    ]);
  });
});

describe("a link to the send form", () => {
  // The optional third item is the path written back, if it differs from the one read. An empty
  // second place, as in "o/1Abc//0.1/btc", means that the first is the address and not the
  // currency.
  it.each<[string, object | undefined, string?]>([
    ["o", undefined],
    ["o/1Abc", { address: "1Abc" }],
    ["o/1Abc//undefined/undefined", { address: "1Abc" }, "o/1Abc"],
    ["o/1Abc//0.1/btc", { address: "1Abc", amount: "0.1", addressNetwork: "btc" }],
    ["o/BTC/1Abc//btc", { crypto: "BTC", address: "1Abc", addressNetwork: "btc" }],
    ["o/btc/1Abc/0.1", { crypto: "BTC", address: "1Abc", amount: "0.1" }, "o/BTC/1Abc/0.1"],
    [
      "o/btc/1Abc/1/100%/null",
      { crypto: "BTC", address: "1Abc", amount: "1", addressNetwork: "100%", minFreeWithdrawAmount: "null" },
      "o/BTC/1Abc/1/100%25",
    ],
  ])("is converted to the right route and back: %s", (path, params, written = path) => {
    const route = params ? ({ kind: K.REDIRECT_TO_SEND_ROUTE, params } as Route) : NOT_FOUND;
    expect(read(path)).toEqual([route]);
    // The fallback route has no send link to write back.
    if (params) {
      expect(stateToPath([{ route }]).toString()).toBe(written);
    }
  });
});

describe("the path of a screen", () => {
  const wallet: Route = { kind: K.SHOW_WALLET_ROUTE, params: { walletId: "W1", currencyCode: "BTC" } };
  const state: CommonNavigationState = [
    { route: { kind: K.LIST_WALLETS_ROUTE } },
    { route: wallet },
    { route: { kind: K.PROMPT_THEME_ROUTE } },
    { route: { kind: K.TWO_FA_CHANNEL_INFO_ROUTE, params: { providerKind: "akm" } } },
  ];

  it("can contain the paths of the previous screens", () => {
    const path = stateToPath(state).toString();
    const read = pathToState(new LazyPathImpl(path));

    // The wallet list is missing from the result because the wallet is a page, and reading stops
    // at the first page.
    expect(read.map(({ route }) => route)).toEqual(state.slice(1).map(({ route }) => route));
    // Each entry keeps the path up to its own screen, including the screens behind it.
    expect(read.map((entry) => entry.path?.toString())).toEqual([
      "wallet/W1?c=BTC",
      stateToPath(state.slice(0, 3)).toString(),
      path,
    ]);
  });

  it("also opens the screens behind a prompt, but not those behind a page", () => {
    expect(read("docs?chain=wallet%2FW1%3Fc=BTC")).toEqual([{ kind: K.LIST_DOCUMENTS_ROUTE }]);
    expect(read("closeApp?chain=wallet%2FW1%3Fc=BTC")).toEqual([wallet, { kind: K.PROMPT_CLOSE_APP_ROUTE }]);
    // This prompt's chain is read but not written.
    expect(stateToPath([{ route: wallet }, { route: { kind: K.PROMPT_CLOSE_APP_ROUTE } }]).toString()).toBe(
      "closeApp",
    );
  });
});

it("a screen keeps the path by which it was opened", () => {
  const path = new LazyPathImpl("/wallet/%571?c=BTC&utm=x");
  // `toBe` demands the same object, so the escaped "W" (%57) and the unknown `utm` survive.
  expect(stateToPath([{ route: { kind: K.LIST_WALLETS_ROUTE }, path }])).toBe(path);
  expect(stateToPath([]).pathname).toEqual([]);
});
