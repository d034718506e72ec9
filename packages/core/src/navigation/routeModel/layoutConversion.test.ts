/*
 * Checks how a plain list of routes becomes the navigation stack of the phone or of the wide
 * layout, and how each stack becomes a list again. The list is the common form, so a change of
 * layout goes from one stack to the list and then to the other stack. The tests compare exact
 * stacks where the grouping into `Root` routes matters, and use round trips to show what survives.
 * The routes below are shared by the tests, so changing one affects several expectations.
 */
import { LazyPathImpl } from "common";
import { describe, expect, it } from "vitest";
import {
  type CommonNavigationState,
  commonToLarge,
  commonToSmall,
  RouteKind as K,
  largeToCommon,
  type NavigatorRoute,
  ProfileCard,
  type Route,
  type RouteParams,
  SecuritySettingsCard,
  smallToCommon,
} from ".";
import { sendRoutes } from "./routes/sendRoutes";

const wallets: Route = { kind: K.LIST_WALLETS_ROUTE };
const send: Route = { kind: K.PROMPT_CRYPTO_TO_SEND_ROUTE };
const history: Route = { kind: K.LIST_HISTORY_ROUTE, params: { walletId: "W1" } };
const wallet: Route = { kind: K.SHOW_WALLET_ROUTE, params: { walletId: "W1", currencyCode: "BTC" } };
/**
 * In the wide layout, this and the language prompt are popups of the header, which need a page to
 * appear on.
 */
const theme: Route = { kind: K.PROMPT_THEME_ROUTE };
const language: Route = { kind: K.PROMPT_LANGUAGE_ROUTE };
const sessions: Route = { kind: K.LIST_ACTIVE_SESSIONS_ROUTE };
const deletion: Route = { kind: K.PROMPT_SESSION_DELETION, params: { sessionId: "S1" } };
const profile: Route = { kind: K.SHOW_PROFILE_ROUTE };
/**
 * The nickname and the base currency belong to different cards of the profile page, so the wide
 * layout can show both at once.
 */
const nickname: Route = { kind: K.PROMPT_NICKNAME_ROUTE };
const baseFiat: Route = { kind: K.PROMPT_BASE_FIAT_ROUTE };
const security: Route = { kind: K.LIST_SECURITY_SETTINGS_ROUTE };
const checkPin: Route = { kind: K.CHECK_PIN_ROUTE };
/**
 * Exists only in the wide layout: the phone shows "not found" if the list contains nothing else.
 */
const authApps: Route = { kind: K.LIST_AUTH_APPS_ROUTE };
/**
 * A modal screen in the wide layout, so it splits the pages around it into separate `Root` routes.
 */
const twoFaRequired: Route = { kind: K.TWO_FA_REQUIRED_ROUTE };

/**
 * Creates entries without a path, so that expectations only need paths where a test is about them.
 */
function list(...routes: Route[]): CommonNavigationState {
  return routes.map((route) => ({ route }));
}

describe("the phone's stack", () => {
  // The `index` counts within `routes`, which holds only the tabs that occur in the list, not
  // within `routeNames`, which names all tabs.
  const tabs = (index: number, ...routes: NavigatorRoute[]) => ({
    name: "Root",
    state: {
      index,
      routes,
      routeNames: [
        "ListWallets",
        "PromptCryptoToReceive",
        "PromptSourceCryptoToExchange",
        "PromptCryptoToSend",
        "ListHistory",
        "Debug",
      ],
    },
  });

  it("merges consecutive tab routes into one Root screen, and keeps the latest route of each tab", () => {
    const older: Route = { kind: K.LIST_HISTORY_ROUTE, params: { walletId: "W0" } };
    // The first four routes are tabs and share one `Root`. Its routes follow the order of the
    // tabs, not of the list, and index 0 selects the wallet list because it came last. The history
    // for W1 replaces the one for W0. The wallet screen ends the group, so the final history route
    // gets a `Root` of its own.
    expect(commonToSmall(list(send, older, history, wallets, wallet, history))).toEqual({
      index: 2,
      routes: [
        tabs(
          0,
          { name: "ListWallets" },
          { name: "PromptCryptoToSend" },
          { name: "ListHistory", params: { walletId: "W1" } },
        ),
        { name: "ShowWallet", params: { walletId: "W1", currencyCode: "BTC" } },
        tabs(0, { name: "ListHistory", params: { walletId: "W1" } }),
      ],
    });
  });

  it("is converted to a list of routes that leaves out the hidden tabs", () => {
    const state = {
      index: 0,
      routes: [
        tabs(
          1,
          { name: "ListWallets" },
          { name: "ListHistory", path: "ListHistory?wId=W1", params: { walletId: "W1" } },
        ),
        { name: "Root" },
        { name: "Elsewhere" },
      ],
    };
    // Index 1 selects the history tab, so the wallet list is left out. A `Root` without a state
    // and a screen with an unknown name add nothing.
    expect(smallToCommon(state)).toEqual([{ route: history, path: new LazyPathImpl("ListHistory?wId=W1") }]);
  });

  it("is converted to a list of routes without repeating the prompt to end a session", () => {
    const small = commonToSmall(list(sessions, deletion));
    // The prompt is stored twice: as a parameter of the session list and as a screen of its own.
    expect(small.routes).toEqual([
      { name: "ListActiveSessions", params: { promptConfirmationToEndSession: { sessionId: "S1" } } },
      { name: "PromptSessionDeletion", params: { sessionId: "S1" } },
    ]);
    expect(smallToCommon(small)).toEqual(list(sessions, deletion));
    // With the prompt's own screen cut off, the parameter of the session list alone must bring the
    // prompt back.
    expect(smallToCommon({ routes: small.routes.slice(0, 1) })).toEqual(list(sessions, deletion));
  });
});

describe("the wide layout's stack", () => {
  // The visible page is the only one in `routes`, hence index 0. Pages behind it are kept in
  // `history`, from oldest to newest.
  const pages = (routes: NavigatorRoute[], history: NavigatorRoute[] = []) => ({
    name: "Root",
    state: { index: 0, routes, history },
  });

  it("groups pages into one Root screen, and shows modal screens on top of the pages", () => {
    const params = { walletId: "W1", currencyCode: "BTC" };
    const state = list(wallets, send, twoFaRequired, wallet);
    const large = commonToLarge(state);
    // `createPage` also sets `focusedHeader` to undefined on the wallet page, which `toEqual`
    // ignores.
    expect(large).toEqual({
      index: 2,
      routes: [
        pages([{ name: "PromptCryptoToSend" }], [{ name: "ListWallets" }]),
        { name: "TwoFaRequired" },
        pages([{ name: "ShowWallet", params }]),
      ],
    });
    // The order is restored because `unfoldStackRoute` puts the history before the visible page.
    expect(largeToCommon(large)).toEqual(state);
  });

  it("merges the phone's screens of one form into a single page, and keeps what the user has typed", () => {
    const form = { walletId: "W1", addressNetwork: "btc", addressCurrency: "BTC" };
    const deposit = { ...form, address: "1Abc" };
    const payment = { ...form, currency: "BTC", addressTo: "1Def", amount: "0.5" };
    const steps = list(
      { kind: K.PROMPT_OUTPUT_ADDRESS_ROUTE, params: form },
      { kind: K.PROMPT_AMOUNT_TO_SEND_ROUTE, params: payment },
      { kind: K.SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE, params: { ...deposit, amount: "20" } },
      { kind: K.SHOW_QR_ROUTE, params: deposit },
    );
    // The first two steps both become `PromptOutputAddress`, and of neighbouring pages with one
    // name the last is kept, here the one with the amount 0.5. `SHOW_QR_ROUTE` adds no page
    // directly after the other QR screen. Otherwise its parameters, which lack an amount, would
    // replace the "20".
    expect(commonToLarge(steps).routes).toEqual([
      pages(
        [{ name: "ShowQrToReceiveCrypto", params: { ...deposit, amount: "20" } }],
        [
          {
            name: "PromptOutputAddress",
            params: expect.objectContaining({ addressTo: "1Def", amount: "0.5" }),
          },
        ],
      ),
    ]);
  });

  // Each row holds a description, the list, the wide page made from it, and the routes read back
  // from that page. The last card step decides `focusedCard`: after nickname, base currency and
  // theme it's the base currency, because a popup only sets `focusedHeader`. In the last row, the
  // document prompt ends the search for card steps, so the base currency after it is lost.
  it.each<[string, Route[], NavigatorRoute, Route[]]>([
    [
      "only the latest popup of the header",
      [wallets, theme, language],
      { name: "ListWallets", params: { focusedHeader: language } },
      [{ kind: K.LIST_WALLETS_ROUTE, params: { focusedHeader: language } } as Route, language],
    ],
    [
      "the wallet list behind a popup that was opened on its own",
      [theme],
      { name: "ListWallets", params: { focusedHeader: theme } },
      [{ kind: K.LIST_WALLETS_ROUTE, params: { focusedHeader: theme } } as Route, theme],
    ],
    [
      "one open setting in each card of the profile page",
      [profile, nickname, baseFiat, theme],
      {
        name: "ShowProfile",
        params: {
          focusedHeader: theme,
          focusedCard: ProfileCard.BaseCurrency,
          focusedDetails: nickname,
          focusedBaseCurrency: baseFiat,
        },
      },
      [profile, theme, baseFiat, nickname],
    ],
    [
      "one open setting in each card of the security page",
      [security, authApps, sessions, checkPin],
      {
        name: "ListSecuritySettings",
        params: {
          focusedCard: SecuritySettingsCard.Pin,
          focusedTwoFa: authApps,
          focusedSessions: sessions,
          focusedPin: checkPin,
        },
      },
      [{ ...security, params: {} } as Route, sessions, checkPin, authApps],
    ],
    [
      "the whole page if only a setting in one of its cards was opened",
      [authApps],
      {
        name: "ListSecuritySettings",
        params: { focusedCard: SecuritySettingsCard.TwoFa, focusedTwoFa: authApps },
      },
      [{ ...security, params: {} } as Route, authApps],
    ],
    [
      "only the settings that directly follow their page in the list of routes",
      [profile, nickname, { kind: K.PROMPT_DOCUMENT_ROUTE }, baseFiat],
      { name: "ShowProfile", params: { focusedCard: ProfileCard.Details, focusedDetails: nickname } },
      [profile, nickname],
    ],
  ])("shows %s", (_, routes, page, back) => {
    const large = commonToLarge(list(...routes));
    expect(large.routes).toEqual([pages([page])]);
    // The order may differ from the original list: the page comes first, then the popup, then the
    // cards in reverse of their order on the page.
    expect(largeToCommon(large).map(({ route }) => route)).toEqual(back);
  });

  it("doesn't reopen a closed popup, even if the same link has opened the page behind it", () => {
    const path = new LazyPathImpl("theme");
    // The page takes over the popup's path, so after the conversion both entries have it.
    const [page, popup] = largeToCommon(commonToLarge([{ route: wallets }, { route: theme, path }]));
    expect([page?.path, popup?.path]).toEqual([path, path]);
    // Leaves out the popup, as if the user had closed it. The page's parameters still hold the old
    // `focusedHeader`, so `createPage` must overwrite it even when there is no popup, or the theme
    // prompt would come back.
    expect(commonToLarge(page ? [page] : []).routes).toMatchObject([
      { state: { routes: [{ name: "ListWallets", path: "theme", params: { focusedHeader: undefined } }] } },
    ]);
  });
});

it.each([
  "PROMPT_OUTPUT_NETWORK_ROUTE",
  "PROMPT_AMOUNT_TO_SEND_ROUTE",
  "PROMPT_COMMENT_TO_SEND_ROUTE",
] as const)("the send form keeps the parameters of %s in both layouts", (kind) => {
  // Compares only names that the output address screen knows too, because that screen holds the
  // form's values.
  const known = Object.keys(sendRoutes[kind].params).filter(
    (name) => name in sendRoutes.PROMPT_OUTPUT_ADDRESS_ROUTE.params,
  );
  const entries = known.map((name) => [name, `some ${name}`]);
  const params = Object.fromEntries(entries) as RouteParams<typeof kind>;
  for (const translate of [commonToSmall, commonToLarge]) {
    const state = JSON.stringify(translate([{ route: { kind, params } as Route }]));
    // Looks for each name in quotes, as a JSON key. A value such as "some amount" can't match by
    // accident, because no quote stands directly before its last word. Parameters that became
    // undefined are missing from the JSON and are reported.
    expect(known.filter((name) => !state.includes(`"${name}"`))).toEqual([]);
  }
});

it('both layouts show the "not found" screen if there is no other screen to show', () => {
  const notFound = list({ kind: K.FALL_BACK_ROUTE });
  expect(commonToSmall(list(authApps)).routes).toEqual([{ name: "FallBack" }]);
  expect(smallToCommon(commonToSmall([]))).toEqual(notFound);
  // `commonToLarge` handles an empty list by calling itself with the "not found" entry, which
  // always yields a route.
  expect(largeToCommon(commonToLarge([]))).toEqual(notFound);
  expect(smallToCommon({ routes: [] })).toEqual(notFound);
  expect(largeToCommon({ routes: [] })).toEqual(notFound);
});

it("the user's home address is kept if the layout changes while they are choosing a country", () => {
  const params = { city: "Lima" };
  const countries: Route = { kind: K.PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE, params };
  const page = { name: "ShowProfile", params: { focusedVerification: countries } };
  // The wide state stores just the country step. The address form below it isn't stored anywhere,
  // so `getStepBelow` has to derive it from the step's parameters.
  const wide = { routes: [{ name: "Root", state: { routes: [page] } }] };
  const phone = commonToSmall(largeToCommon(wide));
  expect(phone.routes.map(({ name }) => name)).toEqual([
    "ShowProfile",
    "PromptResidentialAddress",
    "PromptIdentityVerificationAddress",
  ]);
  // Searches the whole state for the city, wherever it's stored, after the way from wide to phone
  // and back.
  expect(JSON.stringify(commonToLarge(smallToCommon(phone)))).toContain("Lima");
});

it("the list behind a prompt is still open after a change from the wide layout to the phone's", () => {
  const prompt = list(
    security,
    { kind: K.LIST_BLOCKED_IPS_ROUTE },
    { kind: K.PROMPT_TO_CLEAR_ALLOWED_LIST_ROUTE },
  );
  // A card stores only its last step, so with the list and the prompt in one card, the list is
  // back on the phone only because `getStepBelow` adds it again.
  const phone = commonToSmall(largeToCommon(commonToLarge(prompt)));
  expect(phone.routes.map(({ name }) => name)).toEqual([
    "ListSecuritySettings",
    "ListBlockedIp",
    "PromptToClearAllowedList",
  ]);
});
