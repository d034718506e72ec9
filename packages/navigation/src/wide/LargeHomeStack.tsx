/*
 * Builds the outer stack of the wide layout. Its root screen is the nested navigator that holds
 * the pages, so a change of page is handled inside that screen. The entries of `wideModals` become
 * further screens of the stack, above the root. They are presented transparently, which leaves the
 * page visible behind them.
 */
import { createStackNavigator } from "@react-navigation/stack";
import { ROOT, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { ANIMATION_ENABLED } from "ui";
import { formatScreenTitle, ScreenWithInitialFocus } from "../appNavigation";
import { LargeSwitchBinding } from "./LargeSwitchBinding";
import type { WideModal } from "./WideRoute";
import { wideModals } from "./wideRoutes";

const { Navigator, Screen } = createStackNavigator();

/** The pages of the wide layout, and the modals that open on top of them. */
export const LargeHomeStack = observer(function LargeHomeStack() {
  const strings = useStrings();
  // A screen's own options win over `screenOptions`, so `isInstant` switches the transition off
  // even when `ANIMATION_ENABLED` is true. Without `isInstant`, the spread adds nothing.
  return (
    <Navigator
      initialRouteName={ROOT}
      screenOptions={{
        headerShown: false,
        animation: ANIMATION_ENABLED ? "default" : "none",
        cardStyle: { flex: 1 },
      }}
      screenLayout={({ options, children }) => (
        <ScreenWithInitialFocus title={options.title}>{children}</ScreenWithInitialFocus>
      )}
    >
      <Screen name={ROOT} component={LargeSwitchBinding} />
      {Object.entries<WideModal>(wideModals).map(([name, { component, title, isInstant }]) => (
        <Screen
          key={name}
          name={name}
          component={component as ComponentType}
          options={({ route: { params } }) => ({
            title: formatScreenTitle(title, strings, params),
            presentation: "transparentModal",
            ...(isInstant && { animation: "none", cardOverlayEnabled: false }),
          })}
        />
      ))}
    </Navigator>
  );
});
