/*
 * Runs the wide start page in a real navigator whose other screens only record that they were
 * opened. The tests sign in, load the wallets by hand where they need them, press a button and
 * compare the recorded route.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createSwitchNavigator } from "common/views";
import type { ScreenName } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it, vi } from "vitest";
import { renderApp } from "../../../testing/renderApp";
import { LargeListWalletsBinding } from "./LargeListWalletsBinding";

/**
 * The possible targets of the buttons. A screen missing here couldn't be opened by the tests.
 */
const SCREENS: ScreenName[] = ["PromptCryptoToReceive", "PromptNewWallet", "PromptSourceCryptoToExchange"];

async function openStart(user: string) {
  const app = await createTestRoot();
  // Sets a wide window before anything is rendered.
  app.resize(1280);
  await app.signIn(user);
  const onOpen = vi.fn();
  // Reports its name and parameters while rendering, and may do so more than once. That is why the
  // tests look at the last call.
  const OtherScreen = ({ route }: { route: { name: string; params?: object } }) => {
    onOpen(route.name, route.params);
    return null;
  };
  const { Navigator, Screen } = createSwitchNavigator();
  const rendered = renderApp(
    app.root,
    <NavigationContainer>
      <Navigator>
        <Screen name="ListWallets" component={LargeListWalletsBinding} />
        {SCREENS.map((name) => (
          <Screen key={name} name={name} component={OtherScreen} />
        ))}
      </Navigator>
    </NavigationContainer>,
  );
  return { ...app, ...rendered, onOpen };
}

it('shows "Exchange" instead of "Create wallet" once a wallet has been loaded', async () => {
  // No wallets have been loaded yet, and the page treats that like an empty list.
  const { root, page } = await openStart("demo");
  expect(page.textContent).toContain("Create wallet");
  await act(() => root.walletsState.refresh());
  expect(page.textContent).not.toContain("Create wallet");
  expect(page.textContent).toContain("Exchange");
});

it.each([
  ["empty", "banner_btn_buy", "PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true }],
  ["empty", "Receive_Crypto", "PromptCryptoToReceive", { activeTab: "receive", isNotEmptyScreen: true }],
  ["empty", "Create_Crypto", "PromptNewWallet", undefined],
  ["demo", "Exchange_Crypto", "PromptSourceCryptoToExchange", undefined],
] as const)("opens the right screen (user %s, button %s): %s", async (user, testID, screen, params) => {
  const { root, find, onOpen } = await openStart(user);
  // Without this, "demo" would still see the card for creating a wallet instead of
  // "Exchange_Crypto".
  await act(() => root.walletsState.refresh());
  act(() => find(testID).click());
  expect(onOpen).toHaveBeenLastCalledWith(screen, params);
});
