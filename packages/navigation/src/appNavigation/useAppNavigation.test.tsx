/*
 * Runs the navigation functions against real React Navigation navigators and compares the open
 * screens before and after. `open` builds the navigators of one layout, starts them with a given
 * list of screens, and lets each rendered screen record the `AppNavigation` that the hook returns
 * to it. A table row then calls functions on the object of the screen that is current at the
 * start, and the resulting root state is turned back into the same list notation. `createRoute`
 * and `readScreens` are the two directions of that notation, so they have to agree on where the
 * previous pages are kept.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  useRoute,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { createSwitchNavigator } from "common/views";
import { type NavigatorRoute, type NavigatorState, ROOT, type ScreenName } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { renderApp } from "../testing/renderApp";
import type { AppNavigation } from "./AppNavigation";
import { useAppNavigation } from "./useAppNavigation";

type Layout = "phone" | "wide";
/**
 * The open screens, from bottom to top. A nested list contains main screens: the phone's current tab, or the wide pages
 * that the user has visited.
 */
type Screens = (ScreenName | ScreenName[])[];

const STACK = createStackNavigator();
/**
 * Only the main navigator differs between the layouts. It's nested in the `ROOT` screen of the
 * same outer stack.
 */
const MAIN = { phone: createBottomTabNavigator(), wide: createSwitchNavigator() };
const TABS: ScreenName[] = ["ListWallets", "PromptCryptoToSend", "ListHistory"];
/**
 * On the phone these are stack screens on top of the tabs, but in the wide layout they are pages
 * next to the tabs. The same name is therefore reached through different navigators.
 */
const FORM: ScreenName[] = ["PromptOutputAddress", "PromptOutputNetwork"];
const SETTINGS: ScreenName[] = ["ListMenuCategories", "ListSecuritySettings", "ListBlockedIp", "PromptAddIp"];
const MODALS: ScreenName[] = ["PromptRate", "PromptFeedback", "ShowTransactionReport"];

async function open(layout: Layout, screens: Screens) {
  const { root, resize, tick } = await createTestRoot();
  // Must happen before rendering, because `useAppNavigation` reads the layout only once, when a
  // screen first renders.
  resize(layout === "wide" ? 1280 : 400);
  /** The `AppNavigation` of each screen that has been rendered, by route name. */
  const appNavigations: Partial<Record<string, AppNavigation>> = {};
  // Renders nothing and only records the hook's result. Entries are keyed by route name and stay
  // after a screen has closed, so two open screens with the same name would share one entry.
  function Screen() {
    appNavigations[useRoute().name] = useAppNavigation();
    return null;
  }
  const { Navigator, Screen: MainScreen } = MAIN[layout];
  const navigation = createNavigationContainerRef<ParamListBase>();
  // The settings screens aren't registered as separate screens in the wide layout, so a wide row
  // can't start with one of them.
  const over = layout === "wide" ? MODALS : [...SETTINGS, ...FORM, ...MODALS];
  renderApp(
    root,
    <NavigationContainer ref={navigation} initialState={{ routes: screens.map(createRoute) }}>
      <STACK.Navigator screenOptions={{ animation: "none" }}>
        <STACK.Screen name={ROOT}>
          {() => (
            <Navigator>
              {(layout === "wide" ? [...TABS, ...FORM] : TABS).map((name) => (
                <MainScreen key={name} name={name} component={Screen} />
              ))}
            </Navigator>
          )}
        </STACK.Screen>
        {over.map((name) => (
          <STACK.Screen key={name} name={name} component={Screen} />
        ))}
      </STACK.Navigator>
    </NavigationContainer>,
  );
  // The asynchronous `act` lets React apply the updates that happen during the tick before the
  // test continues.
  const settle = () => act(() => tick(1000));
  await settle();
  return {
    settle,
    // Looks up the innermost focused route at the time of the call, so the result depends on
    // whether it's called before or after navigating.
    getAppNavigation: () => appNavigations[navigation.getCurrentRoute()?.name ?? ""],
    read: () => readScreens(navigation.getRootState()),
  };
}

function createRoute(screen: Screens[number]): NavigatorRoute {
  if (typeof screen === "string") {
    return { name: screen };
  }
  // The last name is the visible page and the names before it become `history`. For example,
  // `["PromptOutputAddress", "PromptOutputNetwork"]` shows the network page, with the address page
  // behind it. The phone rows list a single tab, so their `history` is empty.
  const pages = screen.map((name) => ({ name }));
  return { name: ROOT, state: { routes: pages.slice(-1), history: pages.slice(0, -1) } };
}

function readScreens(state: NavigatorState | undefined): Screens {
  return (state?.routes ?? []).map(({ name, state: main }) => {
    // Both main navigators have a `history`, but with different entries. Those of the tab
    // navigator hold a route's key and no name, so they are dropped below by `?? []` inside
    // `flatMap`. The wide pages have names and stay in the list.
    const pages = (main?.history ?? []) as Partial<NavigatorRoute>[];
    // The tab navigator keeps all its tabs in `routes`, so the current one has to be found by
    // `index`.
    const shown = main?.routes[main.index ?? 0];
    return (main ? [...pages, shown].flatMap((page) => page?.name ?? []) : name) as Screens[number];
  });
}

// Each row has a title, the layout, the screens at the start, the expected screens at the end, and
// the calls to make.
it.each<[string, Layout, Screens, Screens, (appNavigation: AppNavigation) => void]>([
  [
    "returns to the previous screen",
    "phone",
    [["ListWallets"], "ListMenuCategories", "ListBlockedIp"],
    [["ListWallets"], "ListMenuCategories"],
    (appNavigation) => appNavigation.back(),
  ],
  [
    "returns to the menu from a screen that a link has opened",
    "phone",
    ["ListBlockedIp"],
    ["ListMenuCategories"],
    (appNavigation) => appNavigation.back(),
  ],
  [
    "returns from a form to its tab if there is no previous screen",
    "phone",
    ["PromptOutputAddress"],
    [["PromptCryptoToSend"]],
    (appNavigation) => appNavigation.back(),
  ],
  [
    "returns from a prompt to the wallet list if there is no previous screen",
    "wide",
    ["PromptRate"],
    [["ListWallets"]],
    (appNavigation) => appNavigation.back(),
  ],
  [
    "returns from a statement to the history if there is no previous screen",
    "phone",
    ["ShowTransactionReport"],
    [["ListHistory"]],
    (appNavigation) => appNavigation.back(),
  ],
  [
    "closes a screen that another screen covers",
    "phone",
    [["ListWallets"], "PromptRate"],
    [["ListWallets"], "ListMenuCategories"],
    (appNavigation) => {
      appNavigation.open("ListMenuCategories");
      // `PromptRate` is now covered by the menu. The first call removes it from below, and the
      // second must change nothing, because otherwise the menu would close too.
      appNavigation.back();
      appNavigation.back();
    },
  ],
  [
    "closes the screens on top of the tabs when a tab opens",
    "phone",
    [["ListWallets"], "ListMenuCategories"],
    [["PromptCryptoToSend"]],
    (appNavigation) => appNavigation.open("PromptCryptoToSend"),
  ],
  [
    "closes the prompt on top of the pages when another page opens",
    "wide",
    [["ListWallets"], "PromptRate"],
    [["ListWallets", "PromptCryptoToSend"]],
    (appNavigation) => appNavigation.open("PromptCryptoToSend"),
  ],
  [
    "replaces the current screen",
    "phone",
    [["ListWallets"], "PromptRate"],
    [["ListWallets"], "PromptFeedback"],
    (appNavigation) => appNavigation.replace("PromptFeedback", { rating: 1 }),
  ],
  [
    "replaces the current page",
    "wide",
    [["ListWallets", "PromptOutputNetwork"]],
    [["ListWallets", "PromptCryptoToSend"]],
    (appNavigation) => appNavigation.replace("PromptCryptoToSend"),
  ],
  [
    "returns from a form to the list that opened the form",
    "phone",
    [["ListWallets"], "ListBlockedIp", "PromptAddIp"],
    [["ListWallets"], "ListBlockedIp"],
    (appNavigation) => appNavigation.backTo("ListBlockedIp"),
  ],
  [
    "opens a list on top of its menu if the list wasn't open",
    "phone",
    ["PromptAddIp"],
    [["ListWallets"], "ListSecuritySettings", "ListBlockedIp"],
    (appNavigation) => appNavigation.backTo("ListBlockedIp"),
  ],
  [
    "returns to the form with the picked value",
    "wide",
    [["PromptOutputAddress", "PromptOutputNetwork"]],
    [["PromptOutputAddress"]],
    (appNavigation) => appNavigation.backWith("PromptOutputAddress", { addressNetwork: "ton:main" }),
  ],
  [
    "returns from a prompt to a form that the user opened earlier",
    "wide",
    [["PromptOutputAddress", "ListWallets"], "PromptRate"],
    [["PromptOutputAddress"]],
    (appNavigation) => appNavigation.backWith("PromptOutputAddress", { addressNetwork: "ton:main" }),
  ],
  [
    "returns to the current tab",
    "phone",
    [["PromptCryptoToSend"], "PromptOutputAddress"],
    [["PromptCryptoToSend"]],
    (appNavigation) => appNavigation.home(),
  ],
  [
    "returns to the wallet list",
    "wide",
    [["PromptCryptoToSend", "PromptOutputAddress"]],
    [["ListWallets"]],
    (appNavigation) => appNavigation.home(),
  ],
  [
    "ignores calls from a screen that has already been closed",
    "phone",
    [["ListWallets"], "ListMenuCategories", "ListBlockedIp"],
    [["ListWallets"], "ListMenuCategories"],
    (appNavigation) => {
      appNavigation.back();
      // The screen was closed by the call before, and nothing has settled in between. If these two
      // calls weren't ignored, `ListMenuCategories` would close as well, or `PromptAddIp` would
      // open.
      appNavigation.back();
      appNavigation.open("PromptAddIp", { type: "black" });
    },
  ],
])("%s (%s layout)", async (_title, layout, start, end, lead) => {
  const { getAppNavigation, read, settle } = await open(layout, start);
  // Taken before any navigation, so all calls of a row come from the screen that was on top at the
  // start, even after it has closed.
  const appNavigation = getAppNavigation();
  // If no object was recorded, nothing is called. The row still fails then, because the expected
  // screens differ from the initial ones in each row.
  act(() => appNavigation && lead(appNavigation));
  await settle();
  expect(read()).toEqual(end);
});
