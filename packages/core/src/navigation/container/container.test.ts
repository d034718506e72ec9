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
import { hasRouteInHistory, navigateToTab } from ".";

const WALLETS = { route: { kind: RouteKind.LIST_WALLETS_ROUTE } };
const PROFILE = { route: { kind: RouteKind.SHOW_PROFILE_ROUTE } };

const getKinds = (list?: CommonNavigationState) => list?.map(({ route }) => route.kind);

it("goes on where the user was when the layout changes", async () => {
  const { root } = await createTestRoot();
  const { smallNavigationContainerBinding: small, largeNavigationContainerBinding: large } = root;
  expect(large.initialState).toBeUndefined();
  small.onStateChange(commonToSmall([WALLETS, PROFILE]) as NavigationState);
  large.onStateChange(large.initialState as unknown as NavigationState);
  expect(getKinds(root.navigationContainerState.latestState)).toEqual([
    RouteKind.LIST_WALLETS_ROUTE,
    RouteKind.SHOW_PROFILE_ROUTE,
  ]);
  small.onStateChange(undefined);
  expect(root.navigationContainerState.latestState).toBeUndefined();
});

it("reads links as an outsider's and writes addresses without secrets", async () => {
  const { root } = await createTestRoot();
  const { linking } = root.smallNavigationContainerBinding;
  const state = linking.getStateFromPath?.("/enable2fa?s=JBSWY3DPEHPK3PXP", undefined);
  expect(JSON.stringify(state)).not.toContain("JBSWY3DPEHPK3PXP");
  const own = commonToSmall([
    { route: { kind: RouteKind.PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE, params: { secret: "A" } } },
  ]);
  expect(linking.getPathFromState?.(own, undefined)).toBe("/enable2fa");
  const action = linking.getActionFromState?.(commonToSmall([PROFILE]), undefined);
  expect(action).toMatchObject({ type: "NAVIGATE", payload: { name: "ShowProfile" } });
});

it("follows the link that opened the app once, and later ones that are not for the sign-in", async () => {
  const { root, device, openLink } = await createTestRoot();
  device.initialLink = "com.tovrinwallet://profile";
  const { filter, getInitialURL, subscribe } = root.smallNavigationContainerBinding.linking;
  expect([await getInitialURL?.(), await getInitialURL?.()]).toEqual([device.initialLink, undefined]);
  const links: string[] = [];
  const stop = subscribe?.((link) => links.push(link));
  openLink("com.tovrinwallet://");
  stop?.();
  openLink("com.tovrinwallet://profile");
  expect(links).toEqual(["com.tovrinwallet://"]);
  expect([filter?.("com.tovrinwallet:/oauthredirect?code=1"), filter?.("com.tovrinwallet://")]).toEqual([
    false,
    true,
  ]);
});

it("opens a path from anywhere, before there is a container and in the one on show", async () => {
  const { root, resize } = await createTestRoot();
  await root.location.open("/profile");
  expect(getKinds(root.navigationContainerState.latestState)).toEqual([RouteKind.SHOW_PROFILE_ROUTE]);

  const resetRoot = vi.fn();
  root.largeNavigationContainerBinding.onRef({
    resetRoot,
  } as unknown as NavigationContainerRef<ParamListBase>);
  resize(1000);
  await root.location.open("/profile");
  expect(resetRoot).toHaveBeenCalledWith(commonToLarge([{ ...PROFILE, path: new LazyPathImpl("/profile") }]));
});

const tabs = (...routes: { name: string; params?: object }[]) => ({ index: 0, type: "tab", routes });
const wallets = { name: "ListWallets" };

it.each([
  [
    "a tab that is there",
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
    "a tab that is not there yet",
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
    "a stack without tabs",
    [{ name: "Other" }],
    [
      {
        name: "Root",
        state: { index: 0, routes: [{ name: "PromptCryptoToReceive", params: { activeTab: "buy" } }] },
      },
    ],
  ],
])("leads to %s", (_case, routes, expected) => {
  const state = { index: routes.length - 1, routes } as NavigationState;
  const dispatch = (createAction: (state: NavigationState) => CommonActions.Action) => {
    expect(createAction(state)).toMatchObject({
      type: "RESET",
      payload: { index: expected.length - 1, routes: expected },
    });
  };
  navigateToTab({ dispatch }, "PromptCryptoToReceive", { activeTab: "buy" });
  expect(hasRouteInHistory(state, "PromptCryptoToReceive")).toBe(false);
});
