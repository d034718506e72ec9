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
    "back to the screen below",
    "phone",
    [["ListWallets"], "ListMenuCategories", "ListBlockedIp"],
    [["ListWallets"], "ListMenuCategories"],
    (way) => way.back(),
  ],
  [
    "back from a screen that a link opened alone",
    "phone",
    ["ListBlockedIp"],
    ["ListMenuCategories"],
    (way) => way.back(),
  ],
  ["back to a tab", "phone", ["PromptOutputAddress"], [["PromptCryptoToSend"]], (way) => way.back()],
  ["back from a lone question", "wide", ["PromptRate"], [["ListWallets"]], (way) => way.back()],
  ["back from a lone statement", "phone", ["ShowTransactionReport"], [["ListHistory"]], (way) => way.back()],
  [
    "back from under a screen that has opened meanwhile",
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
    "on to a tab, over which nothing stays",
    "phone",
    [["ListWallets"], "ListMenuCategories"],
    [["PromptCryptoToSend"]],
    (way) => way.open("PromptCryptoToSend"),
  ],
  [
    "on to a page, over which no question stays",
    "wide",
    [["ListWallets"], "PromptRate"],
    [["ListWallets", "PromptCryptoToSend"]],
    (way) => way.open("PromptCryptoToSend"),
  ],
  [
    "to a screen in the place of another",
    "phone",
    [["ListWallets"], "PromptRate"],
    [["ListWallets"], "PromptFeedback"],
    (way) => way.replace("PromptFeedback", { rating: 1 }),
  ],
  [
    "to a page in the place of another",
    "wide",
    [["ListWallets", "PromptOutputNetwork"]],
    [["ListWallets", "PromptCryptoToSend"]],
    (way) => way.replace("PromptCryptoToSend"),
  ],
  [
    "back to where a change began",
    "phone",
    [["ListWallets"], "ListBlockedIp", "PromptAddIp"],
    [["ListWallets"], "ListBlockedIp"],
    (way) => way.backTo("ListBlockedIp"),
  ],
  [
    "back to a list that was not open, over its menu",
    "phone",
    ["PromptAddIp"],
    [["ListWallets"], "ListSecuritySettings", "ListBlockedIp"],
    (way) => way.backTo("ListBlockedIp"),
  ],
  [
    "back to the form with what was picked for it",
    "wide",
    [["PromptOutputAddress", "PromptOutputNetwork"]],
    [["PromptOutputAddress"]],
    (way) => way.backWith("PromptOutputAddress", { addressNetwork: "ton:main" }),
  ],
  [
    "from over the pages to the form",
    "wide",
    [["PromptOutputAddress", "ListWallets"], "PromptRate"],
    [["PromptOutputAddress"]],
    (way) => way.backWith("PromptOutputAddress", { addressNetwork: "ton:main" }),
  ],
  [
    "home",
    "phone",
    [["PromptCryptoToSend"], "PromptOutputAddress"],
    [["PromptCryptoToSend"]],
    (way) => way.home(),
  ],
  ["home", "wide", [["PromptCryptoToSend", "PromptOutputAddress"]], [["ListWallets"]], (way) => way.home()],
  [
    "nowhere once the user has left",
    "phone",
    [["ListWallets"], "ListMenuCategories", "ListBlockedIp"],
    [["ListWallets"], "ListMenuCategories"],
    (way) => {
      way.back();
      way.back();
      way.open("PromptAddIp", { type: "black" });
    },
  ],
])("leads %s (%s)", async (_title, layout, start, end, lead) => {
  const { getWay, read, settle } = await open(layout, start);
  const way = getWay();
  act(() => way && lead(way));
  await settle();
  expect(read()).toEqual(end);
});
