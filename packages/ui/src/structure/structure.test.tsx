/*
 * Draws the navigation bar, settings menus, tab bar and input screen into a page and checks what a
 * user sees and triggers. Tests that need a phone's insets and navigation go through
 * `renderOnPhone`, and those of the navigation bar through `renderStack`, which builds on it. Each
 * test creates its own root, whose `tick` and `resize` drive time and the window width. Checks
 * read test ids, roles and `aria-current` from the page, so they depend on what is drawn and not
 * on component state.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import type { Root } from "core";
import { createTestRoot } from "core/testing";
import { observer } from "mobx-react-lite";
import { act, type ReactNode } from "react";
import { Keyboard, Text } from "react-native";
import { expect, it, vi } from "vitest";
import { renderWithRoot, SimulatedSafeArea } from "../testing";
import {
  AnimatedBottomTabBar,
  createNavigationBar,
  InputScreen,
  LanguageSettingsList,
  type NavigationBarConfiguration,
  TabBarProvider,
  UserSettingsList,
  useTabBarLayout,
} from ".";

/**
 * Puts the safe area outside the navigation container, so that navigators and their bars read the
 * simulated insets instead of needing a real device.
 */
function renderOnPhone(root: Root, children: ReactNode) {
  return renderWithRoot(
    root,
    <SimulatedSafeArea>
      <NavigationContainer>{children}</NavigationContainer>
    </SimulatedSafeArea>,
  );
}

const Stack = createStackNavigator();
const Empty = () => null;

/**
 * Draws a stack with a single screen. There is nothing to go back to, so a press on the back
 * button ends in `onEmptyHistoryBack`, if the configuration has one. The given configuration is
 * spread last and can therefore override `withBackButton`.
 */
async function renderStack(configuration: NavigationBarConfiguration, title?: string) {
  const test = await createTestRoot();
  const { page, find } = renderOnPhone(
    test.root,
    <Stack.Navigator
      screenOptions={{ header: createNavigationBar({ withBackButton: true, ...configuration }) }}
    >
      <Stack.Screen name="Only" component={Empty} options={{ title }} />
    </Stack.Navigator>,
  );
  // The press runs inside `act`, so React has applied its updates before the test continues.
  return { ...test, page, pressBack: () => act(() => find("back_scrn_btn").click()) };
}

it.each<[what: string, configuration: NavigationBarConfiguration, title: string | undefined, shown: string]>([
  ["the screen's title", {}, "Profile", "Profile"],
  ["the product's name if the screen has no title", {}, undefined, "Tovrin Wallet"],
  ["the configured `screenTitle` instead of the screen's title", { screenTitle: "Mine" }, "Profile", "Mine"],
  [
    "the configured `title` instead of `screenTitle`",
    { screenTitle: "Mine", title: "Computed" },
    "Profile",
    "Computed",
  ],
  ["no title if `headerTitleVisible` is false", { headerTitleVisible: false }, "Profile", ""],
])("shows a navigation bar with %s", async (_, configuration, title, shown) => {
  const { page } = await renderStack(configuration, title);
  // A bar without a heading counts as an empty title, which is what the case with
  // `headerTitleVisible: false` expects.
  expect(page.querySelector("[role=heading]")?.textContent ?? "").toBe(shown);
});

it("goes back only once if the user presses the back button several times while the keyboard is closing", async () => {
  const onEmptyHistoryBack = vi.fn();
  const { pressBack, tick } = await renderStack({ onEmptyHistoryBack });
  // Collects the listeners that wait for the keyboard, so that the test decides when it closes. A
  // listener may remove itself while the loop below runs, which a set allows during iteration.
  const hiding = new Set<() => void>();
  vi.spyOn(Keyboard, "isVisible").mockReturnValue(true);
  vi.spyOn(Keyboard, "addListener").mockImplementation((_event, listener) => {
    hiding.add(listener as () => void);
    return { remove: () => hiding.delete(listener as () => void) } as never;
  });
  pressBack();
  pressBack();
  // The keyboard is still open after this second. The third press must be ignored all the same,
  // because the first one is still waiting for the keyboard.
  await act(() => tick(1000));
  pressBack();
  expect(onEmptyHistoryBack).not.toHaveBeenCalled();
  for (const hide of hiding) {
    hide();
  }
  expect(onEmptyHistoryBack).toHaveBeenCalledOnce();
  vi.restoreAllMocks();

  // Lets enough time pass after the first trip back for presses to count again. The mock keeps its
  // count, so the 2 expected below means that this pair of presses added one call, not two.
  await act(() => tick(1000));
  pressBack();
  pressBack();
  expect(onEmptyHistoryBack).toHaveBeenCalledTimes(2);
});

it("opens only one menu entry if the user presses several in quick succession", async () => {
  const { root, tick } = await createTestRoot();
  const opened: string[] = [];
  const note = (entry: string) => () => opened.push(entry);
  const { find } = renderOnPhone(
    root,
    <UserSettingsList
      onProfilePress={note("profile")}
      onSecurityPress={note("security")}
      onLimitsPress={note("limits")}
      onNotificationPress={note("notifications")}
      onHelpPress={note("help")}
      onAffiliatePress={note("affiliate")}
      onRatePress={note("rate")}
      goToStyle={note("style")}
      onLanguagePress={note("language")}
      onLogoutPress={note("logout")}
    />,
  );
  find("menu-profile").click();
  find("menu-logout").click();
  // The block on further presses lasts 1200 ms from the first one. "help" comes at 1199 ms and is
  // ignored, while "language" comes at 1199 + 1 = 1200 ms and opens. The ignored presses at 0 and
  // 1199 ms must not extend the block.
  await tick(1199);
  find("menu-help").click();
  await tick(1);
  find("menu-language").click();
  expect(opened).toEqual(["profile", "language"]);
});

it("marks the selected language, and reports the language that the user presses", async () => {
  const { root } = await createTestRoot();
  const onLanguagePress = vi.fn();
  const { page, find } = renderOnPhone(
    root,
    <LanguageSettingsList activeItem="pt" onLanguagePress={onLanguagePress} />,
  );
  // The code "pt" must select the entry with the Brazilian name, so this also covers how a code
  // maps to its label.
  expect(page.querySelector("[aria-current=true]")?.textContent).toBe("Portuguese (Brazil)");
  find("lang-de").click();
  expect(onLanguagePress).toHaveBeenCalledExactlyOnceWith("de");
});

it("switches tabs, and sends a usage event for every press on a tab", async () => {
  const { root, resize } = await createTestRoot();
  resize(390);
  const addEvent = vi.spyOn(root.analyticsNotificationService, "addEvent");
  const Tab = createBottomTabNavigator();
  // Prints the layout as text, so that the test can read from the page what `useTabBarLayout`
  // returns after a resize.
  const Screen = observer(function Screen({ route }: { route: { name: string } }) {
    const { width, height } = useTabBarLayout();
    return <Text testID={`screen-${route.name}`}>{`${width} ${height}`}</Text>;
  });
  const { page, find } = renderOnPhone(
    root,
    <TabBarProvider>
      <Tab.Navigator
        tabBar={(props) => <AnimatedBottomTabBar {...props} />}
        screenOptions={{ headerShown: false }}
      >
        <Tab.Screen name="ListWallets" component={Screen} options={{ title: "Wallets" }} />
        <Tab.Screen
          name="ListHistory"
          component={Screen}
          options={{ tabBarLabel: () => null }}
          listeners={{ tabPress: (event) => event.preventDefault() }}
        />
        <Tab.Screen name="Other" component={Screen} options={{ tabBarLabel: "More", title: "Other" }} />
      </Tab.Navigator>
    </TabBarProvider>,
  );
  const press = (testID: string) => act(() => find(testID).click());
  const getSelected = () => page.querySelector("[aria-current=true]")?.textContent;
  // Covers the three sources of a label: the title, the route name if `tabBarLabel` is a function,
  // and a `tabBarLabel` text, which wins over the title. "Other" has no entry in the table of test
  // ids, so its route name serves as the id.
  expect(["list_wallets_btn", "history_btn", "Other"].map((id) => find(id).textContent)).toEqual([
    "Wallets",
    "ListHistory",
    "More",
  ]);
  act(() => resize(500));
  expect(find("screen-ListWallets").textContent).toBe("500 95");
  // This tab's listener prevents the default action, so the selection stays on "Wallets". The
  // press must still be reported below.
  press("history_btn");
  expect(getSelected()).toBe("Wallets");
  press("Other");
  press("Other");
  expect(getSelected()).toBe("More");
  // The second press on "Other" changes no tab but still counts, and the tab that is selected at
  // the start causes no event.
  expect(addEvent.mock.calls.map(([{ meta }]) => meta)).toEqual(
    ["history_btn", "Other", "Other"].map((id) => ({ domain: "activity", data_test_id: id })),
  );
  // At this width, no tab on the page may be marked as the current one.
  act(() => resize(960));
  expect(page.querySelector("[aria-current=true]")).toBeNull();
});

it("trims a nickname before submitting it", async () => {
  const { root } = await createTestRoot();
  const onSubmit = vi.fn();
  let setParams = (_params: object) => {};
  const { page, find } = renderOnPhone(
    root,
    <Stack.Navigator>
      <Stack.Screen name="Nickname" initialParams={{ value: " ada " }}>
        {({ navigation, route }) => {
          // Hands the navigator's setter to the test on each render, so that the test can change
          // the value from outside the screen.
          setParams = navigation.setParams;
          const { value } = route.params as unknown as { value: string };
          return <InputScreen testID="field" value={value} onSubmit={onSubmit} />;
        }}
      </Stack.Screen>
    </Stack.Navigator>,
  );
  // A missing button would make this do nothing. The comparison of all submitted values at the end
  // would then fail.
  const submit = () => page.querySelector<HTMLElement>("[data-app-button]")?.click();
  submit();
  // The screen is already mounted here, so this checks that the field follows a new `value` and
  // doesn't keep the first one.
  act(() => setParams({ value: "grace" }));
  expect(find("field")).toHaveProperty("value", "grace");
  submit();
  expect(onSubmit.mock.calls).toEqual([["ada"], ["grace"]]);
});
