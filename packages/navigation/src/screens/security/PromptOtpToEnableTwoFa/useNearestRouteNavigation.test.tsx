/*
 * Checks that the hook returns to a payment only if that was the page directly before the current
 * one. Each case starts a navigator with a prepared history, calls the function from the hook and
 * compares the route that is current afterwards.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { render } from "common/testing";
import { createSwitchNavigator } from "common/views";
import { act } from "react";
import { expect, it } from "vitest";
import { useNearestRouteNavigation } from "./useNearestRouteNavigation";

const PAYMENT = "PromptConfirmationToSendCrypto";
const SETTINGS = "ListSecuritySettings";

const { Navigator, Screen } = createSwitchNavigator();

it.each([
  ["returns to the payment that the user was about to make", [PAYMENT, SETTINGS], PAYMENT],
  [
    "doesn't return to a payment that the user abandoned earlier",
    [PAYMENT, "ListWallets", SETTINGS],
    SETTINGS,
  ],
])("%s", (_, pages, next) => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  // `Page` replaces this while it renders, so that the test can call the hook's function from
  // outside a component.
  let goOn = () => false;
  function Page() {
    goOn = useNearestRouteNavigation();
    return null;
  }
  render(
    <NavigationContainer ref={navigation} initialState={{ routes: pages.map((name) => ({ name })) }}>
      <Navigator>
        {[PAYMENT, "ListWallets", SETTINGS].map((name) => (
          <Screen key={name} name={name} component={Page} />
        ))}
      </Navigator>
    </NavigationContainer>,
  );
  act(() => void goOn());
  expect(navigation.getCurrentRoute()?.name).toBe(next);
});
