/*
 * Checks which screens a link from outside may open, and what is left of a path once it leaves the
 * app. The first tests pass a link to `readIncomingLink` and compare the list it returns, which
 * starts with the bottom screen and ends with the visible one. Others turn a state into a path,
 * and check that keys are gone and that the browser stays on the same site. The last group sends
 * random and huge links through both layouts and back, and `findFault` reports whatever goes
 * wrong.
 */
import { LazyPathImpl } from "common";
import { describe, expect, it } from "vitest";
import { createSeededRandom } from "../../testing/createSeededRandom";
import {
  type CommonNavigationState,
  commonToLarge,
  commonToSmall,
  RouteKind as K,
  largeToCommon,
  type Route,
  readIncomingLink,
  smallToCommon,
  stateToBrowserPath,
  stateToPath,
  stateToPublicPath,
} from ".";

const NOT_FOUND = { kind: K.FALL_BACK_ROUTE };
const QUOTE = "token=T&r=1&d=1&wFrom=W1&vFrom=1&vTo=2&cFrom=call+us&cTo=ETH";

// Each row holds a link, the only route it may open and, optionally, the debug switch. Late steps
// of a flow fall back to an earlier one with fewer values: `updateLimit` keeps the wallet and the
// period, but drops `l=99` and `c=BTC`. Numbers are normalized: `1e3` becomes "1000", while
// `1e999999999` is dropped and the rest of the link still opens.
it.each<[string, object, boolean?]>([
  [
    "enable2fa?s=KEY&providerKind=common",
    { kind: K.LINK_AUTHENTICATOR_ROUTE, params: { providerKind: "common" } },
  ],
  ["linkAuthenticator?providerKind=telegram", { kind: K.LINK_AUTHENTICATOR_ROUTE, params: {} }],
  ["2faSecret?c=KEY", { kind: K.SHOW_TWO_FA_GENERATED_SECRET_ROUTE, params: {} }],
  ["security?c=KEY", { kind: K.LIST_SECURITY_SETTINGS_ROUTE, params: {} }],
  ...["clearAllowedList", "otpToClearAllowedList"].map((step): [string, object] => [
    step,
    { kind: K.LIST_BLOCKED_IPS_ROUTE },
  ]),
  ["otpToAddIp?ip=6.6.6.6&n=home&type=white", { kind: K.PROMPT_ADD_IP_ROUTE, params: { type: "white" } }],
  ["addIp?type=grey", { kind: K.PROMPT_ADD_IP_ROUTE, params: { type: "black" } }],
  ...["updateIp", "otpToUpdateIp", "deleteIp", "otpToDeleteIp"].map((step): [string, object] => [
    `${step}?id=I1&ip=6.6.6.6&n=home&type=white&c=KEY`,
    { kind: K.LIST_SECURITY_SETTINGS_ROUTE, params: {} },
  ]),
  ["disable2fa", { kind: K.LIST_SECURITY_SETTINGS_ROUTE, params: {} }],
  ["otpToDeleteAccount", { kind: K.SHOW_PROFILE_ROUTE }],
  ["checkPin", { kind: K.CHECK_PIN_ROUTE }],
  ["checkBiometricsPin", { kind: K.PROMPT_BIOMETRIC_SETTINGS_ROUTE }],
  [
    "updateLimit?w=W1&p=daily&l=99&c=BTC",
    { kind: K.SHOW_LIMIT_ROUTE, params: { walletId: "W1", period: "daily" } },
  ],
  [
    "newLimit?w=W1&p=daily&l=99&c=BTC",
    { kind: K.PROMPT_NEW_LIMIT_ROUTE, params: { walletId: "W1", period: "daily", currency: "BTC" } },
  ],
  ...["removeLimit", "otpToRemoveLimit"].map((step): [string, object] => [
    `${step}?id=L1&a=0`,
    { kind: K.LIST_LIMITS_ROUTE },
  ]),
  ...["outNetwork", "commentToSend", "commissionForSending", "confirmSending"].map(
    (step): [string, object] => [
      `${step}/W1?ato=1Abc&sum=1&ccc=BTC&net=btc&ac=BTC&edit&fixed`,
      {
        kind: K.PROMPT_AMOUNT_TO_SEND_ROUTE,
        params: {
          walletId: "W1",
          addressTo: "1Abc",
          amount: "1",
          currency: "BTC",
          addressNetwork: "btc",
          addressCurrency: "BTC",
        },
      },
    ],
  ),
  [`confirmExchange?${QUOTE}`, { kind: K.PROMPT_SOURCE_CRYPTO_TO_EXCHANGE_ROUTE, params: {} }],
  [`otpToExchange?${QUOTE}`, { kind: K.PROMPT_SOURCE_CRYPTO_TO_EXCHANGE_ROUTE, params: {} }],
  ["otpToSend/D1?ato=1Abc&sum=1&ccc=BTC", { kind: K.LIST_HISTORY_ROUTE, params: {} }],
  ["sendingSuccess?ato=1Abc&sum=1&ccc=BTC&e=call+us", { kind: K.LIST_HISTORY_ROUTE, params: {} }],
  ["exchangeSuccess?vFrom=1&vTo=20&cFrom=BTC&cTo=ETH", { kind: K.LIST_HISTORY_ROUTE, params: {} }],
  [
    "showQr/W1?a=1Evil&net=btc&c=BTC",
    {
      kind: K.SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE,
      params: { walletId: "W1", address: "1Evil", addressNetwork: "btc", addressCurrency: "BTC" },
    },
  ],
  ["removeDocument?documentId=D1&file=a.png", { kind: K.LIST_DOCUMENTS_ROUTE }],
  ["2faIntroduction?type=sms", { kind: K.TWO_FA_INTRODUCTION_ROUTE, params: {} }],
  ["2faIntroduction?type=akm", { kind: K.TWO_FA_INTRODUCTION_ROUTE, params: { providerKind: "akm" } }],
  ["2faChannelInfo?type=sms", NOT_FOUND],
  ["o/btc/1Abc/1e999999999", { kind: K.REDIRECT_TO_SEND_ROUTE, params: { crypto: "BTC", address: "1Abc" } }],
  [
    "exchangeReceipt/W1?v=1e3",
    { kind: K.PROMPT_EXCHANGE_RECEIPT_ROUTE, params: { walletIdFrom: "W1", value: "1000" } },
  ],
  ["signOutLogs", { kind: K.LIST_SIGN_OUT_REASON_LOGS_ROUTE }],
  ["debug", NOT_FOUND],
  ["debugNewEnv", NOT_FOUND],
  ["debugNewEnv", { kind: K.PROMPT_ENVIRONMENT_FORM_ROUTE }, true],
])("an external link to %s opens %o", (link, route, debugEnabled = false) => {
  // The whole list is compared, so a second screen below the expected one is a failure too.
  // `toEqual` ignores undefined properties, so `params: {}` also matches parameters that were read
  // as undefined.
  expect(readIncomingLink(link, { debugEnabled }).map((entry) => entry.route)).toEqual([route]);
});

it("an external link never opens a prompt for a one-time code", () => {
  // Takes the kinds from `RouteKind` by name, so a new kind with OTP_TO in its name is covered
  // without a change here.
  const kinds = Object.values(K).filter((kind) => kind.includes("OTP_TO"));
  const opened = kinds.flatMap((kind) => {
    // The segment `/1` serves screens that read an ID from the path, as in `otpToSend/D1`.
    const path = `${stateToPath([{ route: { kind } as Route }])}/1?`;
    // Fills in many query keys at once, so that the result doesn't merely come from a missing
    // value.
    const values = "id=1&ip=1&n=1&type=1&w=1&p=1&l=1&a=1&token=1&r=1&d=1&wFrom=1&vFrom=1&vTo=1&cFrom=1&cTo=1";
    return readIncomingLink(`${path}${values}&ato=1&sum=1&ccc=1&s=1`, { debugEnabled: false });
  });
  // Without this check, the next one would also pass if the links opened nothing at all.
  expect(opened).toHaveLength(kinds.length);
  expect(opened.map(({ route }) => route.kind).filter((kind) => kinds.includes(kind))).toEqual([]);
});

it("an external link can't hide a prompt for a one-time code behind another screen", () => {
  // The chain reads theme, language, one-time code, from top to bottom. `guardEntry` runs on each
  // entry, not just on the visible one, so the bottom entry becomes the list of blocked IPs.
  const link = "theme?chain=lang%3Fchain=otpToClearAllowedList";
  expect(readIncomingLink(link, { debugEnabled: false }).map(({ route }) => route.kind)).toEqual([
    K.LIST_BLOCKED_IPS_ROUTE,
    K.PROMPT_LANGUAGE_ROUTE,
    K.PROMPT_THEME_ROUTE,
  ]);
});

it("an external link opens each screen only once, even if the link repeats the screen", () => {
  const prompt = "signOut?chain=".repeat(3);
  // Puts three sign-out prompts above the theme prompt and three below it. `isLastOfKind` keeps
  // the topmost of the six, so sign-out comes after the theme prompt in the result.
  const link = `${prompt}${encodeURIComponent(`theme?chain=${prompt}`)}`;
  expect(readIncomingLink(link, { debugEnabled: false }).map(({ route }) => route.kind)).toEqual([
    K.LIST_WALLETS_ROUTE,
    K.PROMPT_THEME_ROUTE,
    K.PROMPT_SIGN_OUT_ROUTE,
  ]);
});

it("a screen's public path contains no secrets, even if other paths are nested in it", () => {
  // Nests one path in another, so the key appears at two depths here and a third time in the
  // `secret` parameter below.
  const secret = new LazyPathImpl("2faSecret?c=KEY&onEnabled=security%3Fc%3DKEY");
  const enable: Route = {
    kind: K.PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE,
    params: { secret: "KEY", onTwoFaEnabled: secret },
  };
  const theme: Route = { kind: K.PROMPT_THEME_ROUTE };

  expect(stateToPublicPath([{ route: enable }])).toBe("enable2fa?onEnabled=2faSecret%3FonEnabled%3Dsecurity");
  // The key sits in the parameters of the visible screen, then in those of a screen below it, then
  // in the path stored with an entry.
  for (const state of [
    [{ route: enable }],
    [{ route: enable }, { route: theme }],
    [{ route: theme, path: secret }],
  ]) {
    // Proves that the key was in the unfiltered path, since otherwise the next check would pass
    // without any filtering.
    expect(stateToPath(state).toString()).toContain("KEY");
    expect(stateToPublicPath(state)).not.toContain("KEY");
  }
  // `toPublicPath` builds a new path only if a parameter changes, so the escape `%57` stays
  // exactly as it was written.
  expect(stateToPublicPath([{ route: theme, path: new LazyPathImpl("/wallet/%571?c=BTC") }])).toBe(
    "/wallet/%571?c=BTC",
  );
});

// For `//other.site/x?uri=bitcoin:1A`, `toAddress` strips the first slash, then drops
// `/other.site/x` because the first segment is empty, and puts one slash before the remaining
// query.
it.each([
  ["", "/"],
  ["/", "/"],
  ["wallet/W1?c=BTC", "/wallet/W1?c=BTC"],
  ["//other.site/x?uri=bitcoin:1A", "/?uri=bitcoin:1A"],
  ["/\\other.site", "/%5Cother.site"],
  ["\t//other.site", "/%09//other.site"],
  ["/\n/other.site", "/%0A/other.site"],
  ["wallet/a#b", "/wallet/a%23b"],
])("the browser address for the path %j never leads to another site", (path, address) => {
  const state = [{ route: { kind: K.LIST_WALLETS_ROUTE }, path: new LazyPathImpl(path) }];
  expect(stateToBrowserPath(state)).toBe(address);
  // With a prompt on top, the path travels inside the link's chain. It comes back as the first
  // entry, which must be escaped in the same way.
  const [below] = readIncomingLink(
    stateToPath([...state, { route: { kind: K.PROMPT_THEME_ROUTE } }]).toString(),
    {
      debugEnabled: false,
    },
  );
  expect(below?.path?.toString()).toBe(address);
});

// The constants `SITE`, `LINKS` and `PIECES` are declared further down. That works because they
// are read only while a test runs, after the module has been evaluated.
describe("reading an external link", () => {
  /** Opens a link in both layouts. Returns the details if anything is wrong with the result. */
  function findFault(link: string, debugEnabled: boolean): unknown {
    try {
      const state = readIncomingLink(link, { debugEnabled });
      // The results of both round trips are ignored. These calls matter only if they throw, which
      // the `catch` turns into a fault that names the link.
      smallToCommon(commonToSmall(state));
      largeToCommon(commonToLarge(state));
      // Reading the state's own path again must give the same kinds in the same order. Parameters
      // aren't compared.
      const again = readIncomingLink(stateToPublicPath(state), { debugEnabled });
      // Resolves each path as a browser would. One that starts with `//` would get another origin,
      // and an entry without a path stays on the site.
      const sites = state.map(({ path = "" }) => new URL(path.toString(), `${SITE}/here/`).origin);
      return getKinds(state) === getKinds(again) && sites.every((site) => site === SITE)
        ? undefined
        : { link, state, again };
    } catch (error) {
      return { link, error };
    }
  }

  function getKinds(state: CommonNavigationState): string {
    return state.map(({ route }) => route.kind).join();
  }

  it("opens random links without an error, and the path of each opened screen leads back to that screen", () => {
    const { next, integer, pick } = createSeededRandom(20_240_501);
    const faults: unknown[] = [];
    for (let count = 0; count < 100_000; count++) {
      let link = pick(LINKS);
      for (let changes = integer(6); changes > 0; changes--) {
        // The `+ 1` allows a start right after the last character, so that a piece can also be
        // appended.
        const start = integer(link.length + 1);
        const end = start + integer(4);
        // Replaces up to three characters. With the link `menu`, start 1, end 3 and the piece `?`,
        // the result is `m?u`. An end beyond the link is harmless, because `slice` stops at the
        // last character.
        link = link.slice(0, start) + pick([...PIECES, pick(LINKS)]) + link.slice(end);
      }
      const fault = findFault(link, next() < 0.5);
      if (fault) {
        faults.push(fault);
      }
    }
    // Shows at most five faults, to keep the failure message readable.
    expect(faults.slice(0, 5)).toEqual([]);
  }, 60_000);

  // `toPublicPath` calls itself for each nested path. Beyond `MAX_CHAIN_LENGTH` it drops the
  // parameters instead of going deeper, without which 100,000 levels could exhaust the call stack.
  it.each([
    ["a very long chain of paths", "theme?chain=".repeat(100_000)],
    ["deeply nested paths", "security?onEnabled=".repeat(100_000)],
    ["an amount with a million digits", `outAddress/W1?net=n&c=c&sum=${"1".repeat(1_000_000)}x`],
    ["a million slashes", `?uri=bitcoin:${"/".repeat(1_000_000)}`],
  ])("handles %s without an error", (_, link) => {
    expect(findFault(link, false)).toBeUndefined();
  });
});

/**
 * Has no slash at the end, because it's compared with `URL.origin`, which has none either.
 */
const SITE = "https://wallet.example";
/**
 * Starting points for the random changes. Each level of nesting is escaped once more: `%252F`
 * becomes `%2F` when the outer chain is read, and `/` when the inner one is.
 */
const LINKS = [
  "",
  "menu",
  "theme?chain=lang%3Fchain%3Dwallet%252FW1%253Fc%253DBTC",
  "2faChannelInfo?type=akm&chain=profile",
  "wallet/W1?c=BTC",
  "o/btc/1Abc/0.1/ethereum%3Amain/null",
  "ref?uri=tether%3A0xAbc%3Famount%3D5%26transfer",
  "outAddress/W1?ato=T1&c=USDT&sum=5&mes=hi&net=tron&mfwa=1&edit=0&fee=0.1&fixed",
  "confirmExchange?token=T&r=2&d=zz&wFrom=W1&isT&vFrom=1&vTo=2&cFrom=BTC&cTo=ETH",
  "enable2fa?s=KEY&onEnabled=2faSecret%3Fc%3DKEY",
  "security?c=KEY&onEnabled=profile",
  "amountToSend/W1?ato=T1&ccc=USDT&net=tron&ac=TRC",
  "dateOfHistoryPeriod?s=0&value=zz&chain=ListHistory",
  "otpToDeleteAccount",
  "debug",
  "activeSessions",
  "PromptSessionDeletion?sessionId=S1&chain=activeSessions",
  "limits",
  "limit?w=W1&p=daily",
];
const PIECES = [
  "",
  "/",
  "?",
  "&",
  "=",
  "%",
  "%00",
  "%C3",
  "%2",
  "-",
  "0",
  "chain=",
  "&s=",
  "__proto__",
  "constructor",
  "\ud83d",
  "\u0000",
  "\t",
  "\\",
  "ü",
  "😀",
];
