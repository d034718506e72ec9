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
const MAIN = { phone: createBottomTabNavigator(), wide: createSwitchNavigator() };
const TABS: ScreenName[] = ["ListWallets", "PromptCryptoToSend", "ListHistory"];
const FORM: ScreenName[] = ["PromptOutputAddress", "PromptOutputNetwork"];
const SETTINGS: ScreenName[] = ["ListMenuCategories", "ListSecuritySettings", "ListBlockedIp", "PromptAddIp"];
const MODALS: ScreenName[] = ["PromptRate", "PromptFeedback", "ShowTransactionReport"];

async function open(layout: Layout, screens: Screens) {
  const { root, resize, tick } = await createTestRoot();
  resize(layout === "wide" ? 1280 : 400);
  /** The `AppNavigation` of each screen that has been rendered, by route name. */
  const ways: Partial<Record<string, AppNavigation>> = {};
  function Screen() {
    ways[useRoute().name] = useAppNavigation();
    return null;
  }
  const { Navigator, Screen: MainScreen } = MAIN[layout];
  const navigation = createNavigationContainerRef<ParamListBase>();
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
  const settle = () => act(() => tick(1000));
  await settle();
  return {
    settle,
    getWay: () => ways[navigation.getCurrentRoute()?.name ?? ""],
    read: () => readScreens(navigation.getRootState()),
  };
}

function createRoute(screen: Screens[number]): NavigatorRoute {
  if (typeof screen === "string") {
    return { name: screen };
  }
  const pages = screen.map((name) => ({ name }));
  return { name: ROOT, state: { routes: pages.slice(-1), history: pages.slice(0, -1) } };
}

function readScreens(state: NavigatorState | undefined): Screens {
  return (state?.routes ?? []).map(({ name, state: main }) => {
    const pages = (main?.history ?? []) as Partial<NavigatorRoute>[];
    const shown = main?.routes[main.index ?? 0];
    return (main ? [...pages, shown].flatMap((page) => page?.name ?? []) : name) as Screens[number];
  });
}

it.each<[string, Layout, Screens, Screens, (way: AppNavigation) => void]>([
  [
    "returns to the previous screen",
    "phone",
    [["ListWallets"], "ListMenuCategories", "ListBlockedIp"],
    [["ListWallets"], "ListMenuCategories"],
    (way) => way.back(),
  ],
  [
    "returns to the menu from a screen that a link has opened",
    "phone",
    ["ListBlockedIp"],
    ["ListMenuCategories"],
    (way) => way.back(),
  ],
  [
    "returns from a form to its tab if there is no previous screen",
    "phone",
    ["PromptOutputAddress"],
    [["PromptCryptoToSend"]],
    (way) => way.back(),
  ],
  [
    "returns from a prompt to the wallet list if there is no previous screen",
    "wide",
    ["PromptRate"],
    [["ListWallets"]],
    (way) => way.back(),
  ],
  [
    "returns from a statement to the history if there is no previous screen",
    "phone",
    ["ShowTransactionReport"],
    [["ListHistory"]],
    (way) => way.back(),
  ],
  [
    "closes a screen that another screen covers",
    "phone",
    [["ListWallets"], "PromptRate"],
    [["ListWallets"], "ListMenuCategories"],
    (way) => {
      way.open("ListMenuCategories");
      way.back();
      way.back();
    },
  ],
  [
    "closes the screens on top of the tabs when a tab opens",
    "phone",
    [["ListWallets"], "ListMenuCategories"],
    [["PromptCryptoToSend"]],
    (way) => way.open("PromptCryptoToSend"),
  ],
  [
    "closes the prompt on top of the pages when another page opens",
    "wide",
    [["ListWallets"], "PromptRate"],
    [["ListWallets", "PromptCryptoToSend"]],
    (way) => way.open("PromptCryptoToSend"),
  ],
  [
    "replaces the current screen",
    "phone",
    [["ListWallets"], "PromptRate"],
    [["ListWallets"], "PromptFeedback"],
    (way) => way.replace("PromptFeedback", { rating: 1 }),
  ],
  [
    "replaces the current page",
    "wide",
    [["ListWallets", "PromptOutputNetwork"]],
    [["ListWallets", "PromptCryptoToSend"]],
    (way) => way.replace("PromptCryptoToSend"),
  ],
  [
    "returns from a form to the list that opened the form",
    "phone",
    [["ListWallets"], "ListBlockedIp", "PromptAddIp"],
    [["ListWallets"], "ListBlockedIp"],
    (way) => way.backTo("ListBlockedIp"),
  ],
  [
    "opens a list on top of its menu if the list wasn't open",
    "phone",
    ["PromptAddIp"],
    [["ListWallets"], "ListSecuritySettings", "ListBlockedIp"],
    (way) => way.backTo("ListBlockedIp"),
  ],
  [
    "returns to the form with the picked value",
    "wide",
    [["PromptOutputAddress", "PromptOutputNetwork"]],
    [["PromptOutputAddress"]],
    (way) => way.backWith("PromptOutputAddress", { addressNetwork: "ton:main" }),
  ],
  [
    "returns from a prompt to a form that the user opened earlier",
    "wide",
    [["PromptOutputAddress", "ListWallets"], "PromptRate"],
    [["PromptOutputAddress"]],
    (way) => way.backWith("PromptOutputAddress", { addressNetwork: "ton:main" }),
  ],
  [
    "returns to the current tab",
    "phone",
    [["PromptCryptoToSend"], "PromptOutputAddress"],
    [["PromptCryptoToSend"]],
    (way) => way.home(),
  ],
  [
    "returns to the wallet list",
    "wide",
    [["PromptCryptoToSend", "PromptOutputAddress"]],
    [["ListWallets"]],
    (way) => way.home(),
  ],
  [
    "ignores calls from a screen that has already been closed",
    "phone",
    [["ListWallets"], "ListMenuCategories", "ListBlockedIp"],
    [["ListWallets"], "ListMenuCategories"],
    (way) => {
      way.back();
      way.back();
      way.open("PromptAddIp", { type: "black" });
    },
  ],
])("%s (%s layout)", async (_title, layout, start, end, lead) => {
  const { getWay, read, settle } = await open(layout, start);
  const way = getWay();
  act(() => way && lead(way));
  await settle();
  expect(read()).toEqual(end);
});
