/*
 * Turns the `phoneTabs` table into a bottom tab navigator. An entry whose `isAvailable` gives
 * false gets no screen at all, while a false `hasButton` only hides the button and leaves the
 * screen registered. Both are read during the observed render, so the tabs follow observable data.
 * `Tab` wraps the content of each screen and tells it whether something covers it.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { useIsFocused, useNavigationState } from "@react-navigation/native";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentType, type ReactNode, useContext, useEffect } from "react";
import { AnimatedBottomTabBar, IsCoveredContext, useTabBarContext } from "ui";
import { formatScreenTitle } from "../appNavigation";
import { MainHeader } from "./MainHeader";
import { phoneTabs } from "./phoneRoutes";

const { Navigator, Screen } = createBottomTabNavigator();

/** The phone's main screens, with the header and the tab bar that they share. */
export const SmallBottomTabsBinding = observer(function SmallBottomTabsBinding() {
  const root = useRoot();
  const strings = useStrings();
  useTabBar();
  return (
    <Navigator
      initialRouteName="ListWallets"
      backBehavior="history"
      screenOptions={{ header: (props) => <MainHeader {...props} /> }}
      screenLayout={({ route, children }) => <Tab name={route.name}>{children}</Tab>}
      tabBar={(props) => <AnimatedBottomTabBar {...props} />}
    >
      {Object.entries(phoneTabs)
        .filter(([_, { isAvailable }]) => isAvailable?.(root) ?? true)
        .map(([name, { component, Icon, label, title, initialParams, hasButton }]) => (
          <Screen
            key={name}
            name={name}
            component={component as ComponentType}
            options={{
              title: formatScreenTitle(title, strings),
              tabBarLabel: label && strings[label],
              tabBarIcon: ({ color, size }) => <Icon color={color} width={size} height={size} />,
              tabBarItemStyle: hasButton?.(root) === false ? { display: "none" } : undefined,
            }}
            initialParams={initialParams}
          />
        ))}
    </Navigator>
  );
});

function Tab({ name, children }: { name: string; children: ReactNode }) {
  const isCovered = useContext(IsCoveredContext);
  // With three routes and index 1, only the `Tab` named like the second route gets true.
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.name === name);
  // Being the open tab isn't enough: if the surroundings already count as covered, the content
  // stays covered too.
  return <IsCoveredContext value={isCovered || !isOpen}>{children}</IsCoveredContext>;
}

/** Slides the tab bar in when the user first sees the tabs. It stays open from then on. */
function useTabBar(): void {
  const { visible, open } = useTabBarContext();
  // This runs outside the `Navigator`, so it gives the focus of the tabs as a whole, and switching
  // between tabs doesn't change it.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !visible) {
      open();
    }
  }, [isFocused, visible, open]);
}
