import { createStackNavigator } from "@react-navigation/stack";
import { ROOT, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentType, useDeferredValue } from "react";
import { ANIMATION_ENABLED } from "ui";
import { ScreenWithInitialFocus } from "../appNavigation";
import { createScreenOptions } from "./createScreenOptions";
import { phoneRoutes } from "./phoneRoutes";
import { SmallBottomTabsBinding } from "./SmallBottomTabsBinding";
import { useNavigationSafeAreaCardStyles } from "./useNavigationSafeAreaCardStyles";

const { Navigator, Screen } = createStackNavigator();

/** The tabs, and all screens that open on top of them. */
export const SmallHomeStack = observer(function SmallHomeStack() {
  const strings = useStrings();
  const padding = useNavigationSafeAreaCardStyles();
  // Render the screens a moment later, so that they don't delay the sign-in or splash screen on top of them. React
  // renders deferred content in small steps.
  const canRenderScreens = useDeferredValue(true, false);
  return canRenderScreens ? (
    <Navigator
      initialRouteName={ROOT}
      screenOptions={{
        headerShown: false,
        animation: ANIMATION_ENABLED ? "default" : "none",
        cardStyle: { flex: 1 },
      }}
      screenLayout={({ options, children }) => (
        <ScreenWithInitialFocus title={options.title} hasHeader={options.headerShown}>
          {children}
        </ScreenWithInitialFocus>
      )}
    >
      <Screen name={ROOT} component={SmallBottomTabsBinding} options={{ animation: "none" }} />
      {Object.entries(phoneRoutes).map(([name, route]) => (
        <Screen
          key={name}
          name={name}
          component={route.component as ComponentType}
          options={createScreenOptions(route, strings, padding)}
        />
      ))}
    </Navigator>
  ) : null;
});
