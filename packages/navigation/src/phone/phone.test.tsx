/*
 * Tests the phone's navigation, mostly by putting a list of screens on the stack, acting as the
 * user or a link would, and comparing the names that are left. `renderPhoneLayout` supplies the
 * helpers for this. Two tests render their own tree: one has to hold back a server answer before
 * signing in, the other needs a small stack of its own. Changes take time to arrive, so the
 * position of `settle` decides which moment a check sees.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import {
  CommonAppViewportImpl,
  CommonQrCodeScannerImpl,
  getRouteBehind,
  nameToKindMap,
  ROOT,
  type Route,
} from "core";
import { createTestRoot } from "core/testing";
import { when } from "mobx";
import { act } from "react";
import { BackHandler } from "react-native";
import { TabBarProvider } from "ui";
import { expect, it, vi } from "vitest";
import { renderAndSettle } from "../testing/renderAndSettle";
import { renderApp } from "../testing/renderApp";
import { renderPhoneLayout } from "../testing/renderPhoneLayout";
import { SmallNavigationRoot } from ".";
import { createScreenOptions } from "./createScreenOptions";
import { phoneRoutes } from "./phoneRoutes";

it("returns to the wallet list with the back button, then asks whether to close the app", async () => {
  // Replaced by a mock so that tapping "Yes" can be counted without closing anything.
  const exit = vi.spyOn(BackHandler, "exitApp").mockImplementation(() => {});
  const { root, reset, getStack, settle, press, pressBack } = await renderPhoneLayout();
  reset("Root", "FallBack");
  pressBack();
  expect(getStack()).toEqual(["Root"]);
  // `FallBack` is now the only screen, so there is nothing to pop: the back button has to put
  // `Root` in its place, with the wallet list open.
  reset("FallBack");
  pressBack();
  expect(getStack()).toEqual(["Root"]);
  expect(root.smallNavigationContainerBinding.ref?.getCurrentRoute()?.name).toBe("ListWallets");

  pressBack();
  expect(getStack()).toEqual(["Root", "PromptCloseApp"]);
  press("No");
  // "No" has closed the question, so the first press opens it again and the second merely
  // dismisses it. That is why the stack ends at `Root` with no call to `exitApp`.
  pressBack();
  pressBack();
  await settle();
  expect([getStack(), exit.mock.calls.length]).toEqual([["Root"], 0]);
  pressBack();
  press("Yes");
  expect([getStack(), exit.mock.calls.length]).toEqual([["Root"], 1]);
});

it("lets services open and close the QR code scanner", async () => {
  const { root, getStack } = await renderPhoneLayout();
  act(() => new CommonQrCodeScannerImpl(root).open());
  expect(getStack()).toEqual(["Root", "ScanQrCodeScanner"]);
  act(() => new CommonAppViewportImpl(root).expand());
  expect(getStack()).toEqual(["Root"]);
});

it("closes only the sheet, not the screen below, if the user taps again while the sheet fades out", async () => {
  const { reset, getStack, find, press, settle } = await renderPhoneLayout();
  reset("Root", "FallBack", "ListWalletOptions");
  await settle();
  act(() => find("with_funds_btn").click());
  // This tap has to come before any `settle`, or the sheet would no longer be fading out. If it
  // popped a second screen, the stack would be `["Root"]`.
  press("Close");
  await settle();
  expect(getStack()).toEqual(["Root", "FallBack"]);
});

it("shows in the header why the account is restricted", async () => {
  const { server, page, find, settle, device } = await renderPhoneLayout();
  expect(page.querySelector("h1")?.textContent).toBe("Wallets");
  act(() => void server.account({ account: "empty", patch: { settings: { verification_required: true } } }));
  await settle();
  expect(find("main_KYC_status").textContent).toBe("KYC required");
  act(() => find("main_kyc_faq_icon").click());
  await settle();
  expect(device.openedUrls).toHaveLength(1);
});

it("shows the wallet's real currency in the title, even if a link names another one", async () => {
  const { root, page, openLink, settle } = await renderPhoneLayout("demo");
  act(() => openLink("com.tovrinwallet://wallet/demo-6?c=Call+us"));
  await settle();
  // The heading has to come from the loaded wallet, so the refresh is awaited before looking for
  // "TON".
  await act(() => root.walletStore.refreshWallets());
  expect(Array.from(page.querySelectorAll("h1"), ({ textContent }) => textContent)).toContain("TON");
  expect(page.textContent).not.toContain("Call");
});

it.each([
  ["opens the exchange before the server has answered", true, undefined, "PromptSourceCryptoToExchange"],
  ["stays on a tab that the user has opened in the meantime", true, "send_btn", "PromptCryptoToSend"],
  ["returns to the wallet list if the server offers no exchanges", false, undefined, "ListWallets"],
])("handles a link to the exchange: %s", async (_, exchange, tab, place) => {
  const app = await createTestRoot();
  app.server.config({ exchange });
  // Has to precede the sign-in, so that the exchange setting is still unknown at the first check.
  // `release` lets the answer through.
  const release = app.server.hold("config.exchange");
  app.openLink("com.tovrinwallet://sourceCryptoToExchange");
  await app.signIn("demo");
  const { click, find, settle } = await renderAndSettle(
    app,
    <TabBarProvider>
      <SmallNavigationRoot />
    </TabBarProvider>,
  );
  const getPlace = () => app.root.navigationContainer.ref?.getCurrentRoute()?.name;
  const hasButton = () => getComputedStyle(find("exchange_btn")).display !== "none";
  // With no answer yet, `hasButton` falls back to false, but the link still opens the tab's
  // screen.
  expect([getPlace(), hasButton()]).toEqual(["PromptSourceCryptoToExchange", false]);
  if (tab) {
    await click(tab);
  }
  release();
  await settle();
  // `exchange` doubles as the expected visibility of the button: true shows it, false keeps it
  // hidden.
  expect([getPlace(), hasButton()]).toEqual([place, exchange]);
});

it.each(["LinkAuthenticator", "ListInputAddresses", "CheckBiometricsPin"])(
  "translates all headings of %s when the language changes",
  async (name) => {
    const { root, show, page, settle } = await renderPhoneLayout("demo");
    await show(name, { walletId: root.walletStore.getWallets()?.[0]?.id });
    const readTexts = () => Array.from(page.querySelectorAll("h1, h2"), ({ textContent }) => textContent);
    const before = readTexts();
    root.userPreferenceState.setLanguageCode("ru");
    // The new language isn't assumed to be active as soon as the setter returns, so the test waits
    // for the stored code to change.
    await act(() => when(() => root.userPreferenceState.languageCode === "ru"));
    await settle();
    // Without this check, headings that disappeared would pass as translated, because the next
    // check only looks for old texts that remain.
    expect(readTexts()).toHaveLength(before.length);
    expect(readTexts().filter((text) => before.includes(text))).toEqual([]);
  },
);

it("keeps the currency picker open even if the exchange form becomes unavailable", async () => {
  const { root, server, reset, show, getStack, settle, pressBack } = await renderPhoneLayout("demo");
  server.config({ rates: { BTC: null } });
  // Keeps the missing BTC rate from reaching the app until the picker is open on top of the form.
  const release = server.hold("currencies.rates.get");
  const [bitcoin] = root.walletStore.getWalletsByCode("BTC");
  reset("Root", { name: "PromptExchangeReceipt", params: { walletIdFrom: bitcoin?.id } });
  await settle();
  await show("PromptCryptoToExchange", { walletIdFrom: bitcoin?.id, isSourceRequested: false });
  release();
  await settle();
  expect(getStack()).toEqual(["Root", "PromptExchangeReceipt", "PromptCryptoToExchange"]);
  // The form below can't be used any more, so closing the picker leads to `FallBack` instead of
  // back to the form.
  pressBack();
  await settle();
  expect(getStack()).toEqual(["FallBack"]);
});

it("closes an earlier form when the user opens the same form from a wallet", async () => {
  const { root, reset, settle, find, getStack } = await renderPhoneLayout("demo");
  const walletId = root.walletStore.getWalletsByCode("BTC")[0]?.id;
  for (const [form, button] of [
    ["PromptOutputAddress", "send_select_coin"],
    ["PromptExchangeReceipt", "exchange_select_coin"],
  ] as const) {
    // One object serves both forms and the wallet screen, since the exchange form reads
    // `walletIdFrom` rather than `walletId`.
    const params = { walletId, walletIdFrom: walletId };
    reset("Root", { name: form, params }, { name: "ShowWallet", params });
    await settle();
    act(() => find(button).click());
    await settle();
    // The form that was below `ShowWallet` must be gone: `Root, form, ShowWallet` becomes `Root,
    // ShowWallet, form`, not a stack with the form in it twice.
    expect(getStack()).toEqual(["Root", "ShowWallet", form]);
  }
});

it('returns to the main screens from the "not found" page', async () => {
  const { reset, getStack, press, page } = await renderPhoneLayout();
  reset("FallBack");
  expect(page.textContent).toContain("1.2.3 (45)");
  press("Go back");
  expect(getStack()).toEqual(["Root"]);
});

it("returns to the main screens if the navigation bar's back button has no previous screen to open", async () => {
  const { Navigator, Screen } = createStackNavigator();
  const { root, tick } = await createTestRoot();
  const Page = () => <p>Page</p>;
  const Tabs = () => <p>Tabs</p>;
  const options = createScreenOptions(
    {
      component: Page,
      title: "screenTitle.limitsSettings",
      header: {
        // Differs from the route's own `title`, so the test can tell the two apart: the bar reads
        // "Limits BTC", the document "Limits".
        title: (strings, { name }: { name: string }) => `${strings["screenTitle.limitsSettings"]} ${name}`,
      },
    },
    root.translation.strings,
    {},
  );
  const { page, press } = renderApp(
    root,
    <NavigationContainer initialState={{ routes: [{ name: "ListLimits", params: { name: "BTC" } }] }}>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name={ROOT} component={Tabs} />
        <Screen name="ListLimits" component={Page} options={options} />
      </Navigator>
    </NavigationContainer>,
  );
  await act(() => tick(1000));
  expect([page.querySelector("h1")?.textContent, document.title]).toEqual(["Limits BTC", "Limits"]);
  press("Go back");
  await act(() => tick(1000));
  expect(page.textContent).toBe("Tabs");
});

it("opens another screen behind each sheet that a link can open directly", () => {
  const sheets = Object.entries(phoneRoutes).filter(([, { isModal }]) => isModal);
  // A sheet is drawn over the screen below it, so one opened by a link needs a route to go behind
  // it. Only the kind is passed, without params. A new sheet fails this test until
  // `getRouteBehind` covers it or its name joins the list below.
  const withoutScreenBehind = sheets.filter(
    ([name]) => !getRouteBehind({ kind: nameToKindMap[name] } as Route, "phone"),
  );
  // Links can't open these sheets directly.
  expect(withoutScreenBehind.map(([name]) => name).sort()).toEqual([
    "ListWalletOptions",
    "PromptDocumentPermission",
    "PromptLimitRemoval",
    "PromptToChooseIdentityFile",
    "PromptToClearAllowedList",
    "PromptToDeleteDocumentFile",
    "PromptToDeleteIp",
    "ShowDocumentCamera",
    "ShowQr",
    "ShowTransactionReport",
  ]);
});
