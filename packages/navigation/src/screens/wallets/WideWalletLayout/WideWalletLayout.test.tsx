/*
 * Tests the wide wallet layout within a real navigator, against a test server. `openPage` signs a
 * user in and draws the layout as the "Root" screen, with an empty "Modal" that can be put over
 * it. The tests then press buttons or change the server's data, and call `settle` before they look
 * at results that depend on an answer.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { drawApp } from "../../../testing/drawApp";
import { WideWalletLayout } from ".";

async function openPage(user: string) {
  const app = await createTestRoot();
  const { root } = app;
  // The width is set before anything is drawn, so the first render is already wide.
  app.resize(1280);
  await app.signIn(user);
  const { Navigator, Screen } = createStackNavigator();
  const drawn = drawApp(
    root,
    <NavigationContainer ref={root.largeNavigationContainerBinding.onRef}>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="Root">{() => <WideWalletLayout>the page</WideWalletLayout>}</Screen>
        <Screen name="Modal" options={{ presentation: "transparentModal" }}>
          {() => null}
        </Screen>
      </Navigator>
    </NavigationContainer>,
  );
  const getStack = () => root.navigationContainer.ref?.getRootState()?.routes.map(({ name }) => name);
  return {
    ...app,
    ...drawn,
    getStack,
    // Advances the test's time within `act`, so that React has applied the updates before the next
    // expectation.
    settle: () => act(() => app.tick(1000)),
    openModal: () => act(() => root.navigationContainer.ref?.navigate("Modal")),
  };
}

it("keeps the wallets current beside the page, also behind what lies over it", async () => {
  const { server, find, openModal, settle } = await openPage("demo");
  openModal();
  await settle();
  expect(find("coin-wallet-ETH").textContent).toContain("2.51 ETH");
  const wallet = server.wallets({ account: "demo" }).find(({ currency }) => currency === "ETH");
  // The deposit is made on the server alone. Nothing asks for a reload, so the new amount can only
  // appear if the wallets keep refreshing behind the modal.
  server.deposit({ wallet_id: wallet?.id ?? "", amount: "0.5" });
  await settle();
  expect(find("last_trans_info").textContent).toContain("+0.5 ETH");
});

it("leaves every page when a wallet is hidden, and takes the card away with the last one", async () => {
  const { page, getStack, press, openModal, settle } = await openPage("newcomer");
  await settle();
  openModal();
  // No `settle` before the next expectation: the modal has to be gone at once, not when the answer
  // arrives.
  press("Hide Bitcoin wallet");
  // Before the server has answered.
  expect(getStack()).toEqual(["Root"]);
  await settle();
  press("Hide Ethereum wallet");
  await settle();
  expect(page.querySelectorAll("[data-testid^=coin-wallet]")).toHaveLength(1);
  press("Hide Tether wallet");
  await settle();
  expect(page.textContent).not.toContain("All coins");
  expect(page.textContent).toContain("Total Balance");
});

it("shows the wallets with funds alone as soon as the user says so", async () => {
  const { page, press, settle } = await openPage("demo");
  await settle();
  expect(page.textContent).toContain("Toncoin");
  // The button's text ends in the number of wallets, 6, after two no-break spaces.
  press("All coins\u00A0\u00A06");
  await settle();
  // Searched for in the whole document rather than in `page`. If the button were missing, the
  // click would do nothing and "Toncoin" would still be there below.
  act(() => document.querySelector<HTMLElement>("[data-testid=with_funds_btn]")?.click());
  await settle();
  expect(page.textContent).not.toContain("Toncoin");
  expect(document.querySelector("[data-testid=with_funds_btn]")).toBeNull();
});
