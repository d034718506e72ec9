import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { useIsFocused } from "@react-navigation/native";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentType, useEffect } from "react";
import { AnimatedBottomTabBar, useTabBarContext } from "ui";
import { writeRouteText } from "../way";
import { MainHeader } from "./MainHeader";
import { phoneTabs } from "./phoneRoutes";

const { Navigator, Screen } = createBottomTabNavigator();

/** The phone's main screens, under one header and over one tab bar. */
export const SmallBottomTabsBinding = observer(function SmallBottomTabsBinding() {
  const root = useRoot();
  const strings = useStrings();
  useTabBar();
  return (
    <Navigator
      initialRouteName="ListWallets"
      backBehavior="history"
      screenOptions={{ header: (props) => <MainHeader {...props} /> }}
      tabBar={(props) => <AnimatedBottomTabBar {...props} />}
    >
      {Object.entries(phoneTabs)
        .filter(([_, { isShown }]) => isShown?.(root) ?? true)
        .map(([name, { component, Icon, label, title, initialParams }]) => (
          <Screen
            key={name}
            name={name}
            component={component as ComponentType}
            options={{
              title: writeRouteText(title, strings),
              tabBarLabel: label && strings[label],
              tabBarIcon: ({ color, size }) => <Icon color={color} width={size} height={size} />,
            }}
            initialParams={initialParams}
          />
        ))}
    </Navigator>
  );
});

/** The bar slides in when the tabs are seen first, and stays. */
function useTabBar(): void {
  const { visible, open } = useTabBarContext();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !visible) {
      open();
    }
  }, [isFocused, visible, open]);
}
