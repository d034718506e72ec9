/*
 * Checks how links, stored navigation state and the two layouts fit together, using test roots in
 * which the phone and the wide binding share one stored state. The tests play the part of React
 * Navigation: they call the functions in `linking` themselves, passing the result of
 * `getInitialURL` through `extractPath` to `getStateFromPath` where the launch link matters.
 * Mounting and state changes are imitated by calling `onRef`, `onReady` and `onStateChange`. The
 * tab cases need no root, because `navigateToTab` only turns a given state into a reset action.
 */
import type {
  CommonActions,
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
} from "@react-navigation/native";
import { LazyPathImpl } from "common";
import { expect, it, vi } from "vitest";
import { createTestRoot } from "../../testing";
import { type CommonNavigationState, commonToLarge, commonToSmall, RouteKind } from "../routeModel";
import { navigateToTab } from ".";

const WALLETS = { route: { kind: RouteKind.LIST_WALLETS_ROUTE } };
const PROFILE = { route: { kind: RouteKind.SHOW_PROFILE_ROUTE } };

const getKinds = (list?: CommonNavigationState) => list?.map(({ route }) => route.kind);

it("keeps the user on the same screen when the layout changes", async () => {
  const { root } = await createTestRoot();
  const { smallNavigationContainerBinding: small, largeNavigationContainerBinding: large } = root;
  // Nothing is stored and no launch link has been shown yet, so there is no state to start with
  // and React Navigation has to ask for the link.
  expect(large.initialState).toBeUndefined();
  // The phone's state is stored as a layout-independent list, from which the wide binding builds
  // its `initialState`. Feeding that state back through the wide binding shows that the
  // conversions in both directions keep the two routes and their order.
  small.onStateChange(commonToSmall([WALLETS, PROFILE]) as NavigationState);
  large.onStateChange(large.initialState as unknown as NavigationState);
  expect(getKinds(root.navigationContainerState.latestState)).toEqual([
    RouteKind.LIST_WALLETS_ROUTE,
    RouteKind.SHOW_PROFILE_ROUTE,
  ]);
  // A container without a state clears the stored list, so the old screens don't linger.
  small.onStateChange(undefined);
  expect(root.navigationContainerState.latestState).toBeUndefined();
});

it("ignores secrets in links, and never shows secrets in the address bar", async () => {
  const { root } = await createTestRoot();
  const { linking } = root.smallNavigationContainerBinding;
  const state = linking.getStateFromPath?.("/enable2fa?s=JBSWY3DPEHPK3PXP", undefined);
  expect(JSON.stringify(state)).not.toContain("JBSWY3DPEHPK3PXP");
  const own = commonToSmall([
    { route: { kind: RouteKind.PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE, params: { secret: "A" } } },
  ]);
  // The route does hold the parameter here, so the bare path proves that writing the path drops
  // it.
  expect(linking.getPathFromState?.(own, undefined)).toBe("/enable2fa");
  const action = linking.getActionFromState?.(commonToSmall([PROFILE]), undefined);
  expect(action).toMatchObject({ type: "NAVIGATE", payload: { name: "ShowProfile" } });
});

it("includes the page behind a popup in the browser's address", async () => {
  const { root } = await createTestRoot();
  const { linking } = root.largeNavigationContainerBinding;
  // The stored path of the first entry plays no part, because the binding builds the address from
  // the routes alone. The wallet list's own path is "/", which appears encoded as "%2F" in
  // `chain`.
  const start = { ...WALLETS, path: new LazyPathImpl("/") };
  const state = commonToLarge([start, { route: { kind: RouteKind.LIST_NOTIFICATIONS_ROUTE } }]);
  expect(linking.getPathFromState?.(state, undefined)).toBe("/log?chain=%2F");
});

// Only the names of the outermost routes are compared. On the phone, the session prompt gets the
// session list behind it as a separate screen. In the wide layout the single `Root` means that
// everything the link opens is nested inside it.
it.each([
  ["appRate", ["Root", "PromptRate"], ["Root", "PromptRate"]],
  ["2faIntroduction", ["Root", "TwoFaIntroduction"], ["Root", "TwoFaIntroduction"]],
  ["PromptSessionDeletion?sessionId=1", ["ListActiveSessions", "PromptSessionDeletion"], ["Root"]],
])("opens a screen behind a prompt if a link to the prompt starts the app: %s", async (path, phone, wide) => {
  const { root } = await createTestRoot();
  const { smallNavigationContainerBinding: small, largeNavigationContainerBinding: large } = root;
  expect(
    [small, large].map(({ linking }) =>
      linking.getStateFromPath?.(`/${path}`, undefined)?.routes.map(({ name }) => name),
    ),
  ).toEqual([phone, wide]);
});

/**
 * Reads a link the way React Navigation does on a phone: it drops links without a prefix and merges neighbouring
 * slashes.
 */
function extractPath(link?: string | null): string {
  const [, place, query = ""] = /^com\.tovrinwallet:\/*([^?]*)(.*)$/.exec(link ?? "") ?? [];
  return place === undefined ? "404" : `${place.replace(/\/+/g, "/")}${query}`;
}

it("opens the launch link only once, even if the layout changes", async () => {
  const { root, device } = await createTestRoot();
  const { smallNavigationContainerBinding: small, largeNavigationContainerBinding: large } = root;
  device.initialLink = "com.tovrinwallet://profile";
  const { filter, getInitialURL, getStateFromPath } = small.linking;
  // React may discard a render and start over, so the link can be requested twice.
  await getInitialURL?.();
  // Asking for the link doesn't count as showing it, so there is still no fallback state, and the
  // second request below must return the same link. The filter rejects the sign-in redirect, which
  // isn't meant to open a screen.
  expect([small.initialState, filter?.("com.tovrinwallet:/oauthredirect?code=1")]).toEqual([
    undefined,
    false,
  ]);
  expect(getStateFromPath?.(extractPath(await getInitialURL?.()), undefined)).toEqual(
    commonToSmall([{ ...PROFILE, path: new LazyPathImpl("/profile") }]),
  );
  // This sets the flag that both bindings share. No state was ever stored through `onStateChange`,
  // so the wide container falls back to the wallet list instead of opening the profile again.
  small.onReady();
  expect(large.initialState).toEqual(commonToLarge([WALLETS]));
});

// In the Ethereum row the value is in wei, so 1e18 becomes an amount of 1. In the last row the
// segment between "1Abc" and "0.5" is empty. If the two slashes were merged, "0.5" would move into
// the place of the missing value and the amount would be lost.
it.each([
  ["bitcoin:1Abc?amount=0.5", { crypto: "BTC", address: "1Abc", amount: "0.5" }],
  ["ethereum:0xAbc@1?value=1e18", { crypto: "ETH", address: "0xAbc", amount: "1" }],
  ["web+tether://0xAbc", { crypto: "USDT", address: "0xAbc", addressNetwork: "ethereum:main" }],
  ["ton:EQAbc?text=5", { crypto: "TON", address: "EQAbc", externalFrom: "ton:EQAbc?text=5" }],
  ["com.tovrinwallet://o/1Abc//0.5/ton:main", { address: "1Abc", amount: "0.5", addressNetwork: "ton:main" }],
])("passes all details of the payment link %s on to the send form", async (link, params) => {
  const { root, device } = await createTestRoot();
  device.initialLink = link;
  const { getInitialURL, getStateFromPath } = root.smallNavigationContainerBinding.linking;
  const state = getStateFromPath?.(extractPath(await getInitialURL?.()), undefined);
  expect(state?.routes).toMatchObject([{ name: "RedirectToSend", params }]);
});

it("opens a path in the current layout, even if the screens aren't mounted yet", async () => {
  const { root, resize } = await createTestRoot();
  // No container is attached yet, so the opened screen has to be found in the stored state.
  await root.location.open("/profile");
  expect(getKinds(root.navigationContainerState.latestState)).toEqual([RouteKind.SHOW_PROFILE_ROUTE]);

  const dispatch = vi.fn();
  // The stub's root state needs only a key, which must come back as the `target` of the dispatched
  // action.
  root.largeNavigationContainerBinding.onRef({
    isReady: () => true,
    getRootState: () => ({ key: "stack" }),
    dispatch,
  } as unknown as NavigationContainerRef<ParamListBase>);
  // The new width makes the wide layout current. There the profile is a page nested in `Root`,
  // whereas on the phone it is a screen of its own, so the action has to name both levels.
  resize(1000);
  await root.location.open("/profile");
  expect(dispatch.mock.calls).toMatchObject([
    [{ type: "NAVIGATE", target: "stack", payload: { name: "Root", params: { screen: "ShowProfile" } } }],
  ]);
});

const tabs = (...routes: { name: string; params?: object }[]) => ({ index: 0, type: "tab", routes });
const wallets = { name: "ListWallets" };

// In the first case `Root` is at position 1 of 3, so "Below" and `Root` stay, "Above" goes, and
// the outer index becomes 1. The tab keeps its `walletId` and gains `activeTab`. In the last case
// there is no `Root`, so a new one with just the requested tab replaces the whole stack.
it.each([
  [
    "that is already open",
    [
      { name: "Below" },
      {
        name: "Root",
        key: "r",
        state: tabs(wallets, { name: "PromptCryptoToReceive", params: { walletId: "1" } }),
      },
      { name: "Above" },
    ],
    [
      { name: "Below" },
      {
        name: "Root",
        key: "r",
        state: {
          ...tabs(wallets, { name: "PromptCryptoToReceive", params: { walletId: "1", activeTab: "buy" } }),
          index: 1,
        },
      },
    ],
  ],
  [
    "that isn't open yet",
    [{ name: "Root", state: tabs(wallets) }],
    [
      {
        name: "Root",
        state: {
          ...tabs(wallets, { name: "PromptCryptoToReceive", params: { activeTab: "buy" } }),
          index: 1,
        },
      },
    ],
  ],
  [
    "when no tabs are open yet",
    [{ name: "Other" }],
    [
      {
        name: "Root",
        state: { index: 0, routes: [{ name: "PromptCryptoToReceive", params: { activeTab: "buy" } }] },
      },
    ],
  ],
])("switches to a tab %s", (_case, routes, expected) => {
  const state = { index: routes.length - 1, routes } as NavigationState;
  const actions: CommonActions.Action[] = [];
  // Runs the callback at once with the prepared state, as React Navigation would with its current
  // one, and collects the action instead of applying it.
  const dispatch = (createAction: (state: NavigationState) => CommonActions.Action) =>
    actions.push(createAction(state));
  navigateToTab({ dispatch }, "PromptCryptoToReceive", { activeTab: "buy" });
  expect(actions).toMatchObject([
    { type: "RESET", payload: { index: expected.length - 1, routes: expected } },
  ]);
});
