/*
 * Guards the fiat list against double taps, using a real stack navigator and a test server that
 * counts the saved changes.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { renderApp } from "../../../testing/renderApp";
import { BaseCurrencyList } from "./BaseCurrencyList";

const { Navigator, Screen } = createStackNavigator();

it("ignores the second tap of a double tap if another currency has moved under the finger", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("demo");
  const { page } = renderApp(
    root,
    <NavigationContainer>
      <Navigator>
        <Screen name="Profile">{() => <BaseCurrencyList kind="fiat" />}</Screen>
      </Navigator>
    </NavigationContainer>,
  );
  // Looks up the row afresh for each press, so it hits whichever currency is first at that moment,
  // at the same spot on the screen.
  const pressFirst = async () => {
    const row = page.querySelector<HTMLElement>("[data-testid='1-fiat-item']");
    await act(async () => {
      row?.dispatchEvent(new MouseEvent("click", { clientX: 50, clientY: 50, bubbles: true }));
      await tick(200);
    });
    return row?.textContent;
  };
  await act(() => tick(1000));
  // The texts must differ, which proves that another currency had moved into first place between
  // the taps. Otherwise the check for a single change would say little.
  expect(await pressFirst()).not.toBe(await pressFirst());
  const changes = () => server.calls("accounts.update");
  expect(changes()).toHaveLength(1);
  // After a pause a press counts again, which makes two changes in all.
  await act(() => tick(1000));
  await pressFirst();
  expect(changes()).toHaveLength(2);
});
