/*
 * Tests the header and the settings bar inside their real layout containers, with empty pages in a
 * switch navigator. Each test opens its own app through `openPages`, clicks elements by test ID,
 * and then reads the popup's label, the current page, the focus or the state of the tabs. The open
 * popup is stored in the parameters of its page, so several tests move between pages to check that
 * it stays with the page where it was opened.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { createSwitchNavigator, ThemeKind } from "common/views";
import type { ScreenName } from "core";
import { createTestRoot } from "core/testing";
import { when } from "mobx";
import { act } from "react";
import { expect, it } from "vitest";
import type { ScreenProps } from "../appNavigation";
import { renderAndSettle } from "../testing/renderAndSettle";
import { MainLayoutContainer } from "./MainLayout";
import { SettingsLayoutContainer } from "./SettingsLayout";

const { Navigator, Screen } = createSwitchNavigator();

const MainPage = (props: ScreenProps<ScreenName>) => (
  <MainLayoutContainer {...props} isReady>
    {null}
  </MainLayoutContainer>
);
const SettingsPage = (props: ScreenProps<ScreenName>) => (
  <SettingsLayoutContainer {...props} isReady>
    {null}
  </SettingsLayoutContainer>
);

/** Opens a wide window with some pages, and shows the first one. */
async function openPages(main: ScreenName[], settings: ScreenName[] = []) {
  // The width and the sign-in come before rendering, so the first render already has a wide window
  // and a user.
  const app = await createTestRoot();
  app.resize(1280);
  await app.signIn("empty");
  const navigation = createNavigationContainerRef<ParamListBase>();
  const rendered = await renderAndSettle(
    app,
    <NavigationContainer ref={navigation}>
      <Navigator>
        {main.map((name) => (
          <Screen key={name} name={name} component={MainPage} />
        ))}
        {settings.map((name) => (
          <Screen key={name} name={name} component={SettingsPage} />
        ))}
      </Navigator>
    </NavigationContainer>,
  );
  const { page, find, settle } = rendered;
  return {
    ...rendered,
    navigation,
    async click(testId: string) {
      // A scripted `click()` doesn't move the focus as a real press does. Without `focus()`, the
      // tests couldn't check that closing a popup returns the focus to its button.
      act(() => {
        find(testId).focus();
        find(testId).click();
      });
      await settle();
    },
    // Queries the page directly, so that a test can also assert that an element is absent.
    has: (testId: string) => page.querySelector(`[data-testid="${testId}"]`) !== null,
    getPage: () => navigation.getCurrentRoute()?.name,
    // The label of the open popup, or undefined if no dialog is shown.
    getPopup: () => page.querySelector("[role=dialog]")?.ariaLabel,
  };
}

it("closes the menu with the back button, and returns the focus to the menu's button", async () => {
  const { click, getPopup, find, pressBack } = await openPages(["ListWallets"]);
  await click("main-burger-btn");
  expect([getPopup(), document.activeElement?.role]).toEqual(["Menu", "dialog"]);
  pressBack();
  expect([getPopup(), document.activeElement]).toEqual([undefined, find("main-burger-btn")]);
  // The second click names the popup that is already open, which closes the menu.
  await click("main-burger-btn");
  await click("main-burger-btn");
  expect(getPopup()).toBeUndefined();
});

it("returns to the menu from the theme and language lists", async () => {
  const { root, click, has, press, page } = await openPages(["ListWallets"]);
  await click("main-burger-btn");
  await click("menu-theme");
  await click("theme_dark_mode");
  // Choosing a theme applies it and goes back to the menu, whose theme row is visible again. The
  // overlay must then take the focus, because the row that was clicked has gone.
  expect([root.appearance.preferredThemeKind, has("menu-theme")]).toEqual([ThemeKind.Dark, true]);
  expect(document.activeElement?.role).toBe("dialog");
  await click("menu-language");
  // The list's title is its back button.
  press("Language");
  expect(has("menu-language")).toBe(true);
  await click("menu-language");
  // From a list, the menu button leads to the menu instead of closing everything, because the list
  // and the menu are different popups to `toggleMenu`.
  await click("main-burger-btn");
  expect(has("menu-language")).toBe(true);
  await click("menu-language");
  await click("lang-de");
  // Waits until the chosen language is in effect. The menu is open again by then, so its sign-out
  // row must appear in German.
  await act(() => when(() => root.userPreferenceState.languageCode === "de"));
  expect(page.textContent).toContain("Abmelden");
});

it.each([
  ["ListWallets", "main-burger-btn"],
  ["ShowProfile", "menu-theme"],
] as const)("shows the notifications on %s, even if another popup is open", async (name, other) => {
  // The first page in the list is the one shown, so `ShowProfile` has to come before the
  // notification settings.
  const { click, getPopup, getPage, press, pressBack, find } = await openPages(
    name === "ListWallets" ? [name] : [],
    name === "ShowProfile" ? [name, "ListNotificationSettings"] : ["ListNotificationSettings"],
  );
  await click(other);
  // Asking for a different popup replaces the open one, with no need to close it first.
  await click("main_notif_btn");
  expect(getPopup()).toBe("Notifications");
  pressBack();
  expect([getPopup(), document.activeElement]).toEqual([undefined, find("main_notif_btn")]);
  await click("main_notif_btn");
  await click("main_notif_btn");
  expect(getPopup()).toBeUndefined();
  // The click before this one closed the popup, so it has to be opened again to reach its settings
  // link.
  await click("main_notif_btn");
  press("Settings");
  expect(getPage()).toBe("ListNotificationSettings");
});

it("reopens the menu when the user returns from a page that they opened from the menu", async () => {
  const { click, getPage, getPopup, navigation, settle } = await openPages(
    ["ListWallets", "PromptCryptoToReceive"],
    ["ShowProfile"],
  );
  await click("main-burger-btn");
  await click("menu-profile");
  // The profile page has parameters of its own, so the menu that was opened on the wallets page
  // doesn't show here.
  expect([getPage(), getPopup()]).toEqual(["ShowProfile", undefined]);
  act(() => navigation.goBack());
  await settle();
  // The wallets page has kept the menu in its parameters, so going back shows it again.
  expect([getPage(), getPopup()]).toEqual(["ListWallets", "Menu"]);
  // Leaving through a tab works the same way: the new page starts without a popup, even though the
  // menu was open.
  await click("receive_btn");
  expect([getPage(), getPopup()]).toEqual(["PromptCryptoToReceive", undefined]);
});

it("hides or disables the tabs that the user can't use", async () => {
  const { root, server, settle, has, find } = await openPages([
    "ListWallets",
    "PromptSourceCryptoToExchange",
    "PromptCryptoToSend",
    "ListHistory",
    "Debug",
  ]);
  // Gives each tab one of three states: true if it's enabled, false if it's disabled, and
  // undefined if it's missing.
  const getTabs = () =>
    ["exchange_btn", "send_btn", "history_btn", "debug_btn"].map((tab) =>
      has(tab) ? find(tab).ariaDisabled !== "true" : undefined,
    );
  expect(getTabs()).toEqual([true, true, true, true]);
  act(() => void server.account({ account: "empty", patch: { settings: { is_suspended: true } } }));
  act(() => root.debug.disableDebug());
  await settle();
  // Suspension disables Exchange and Send but leaves them visible, and History is unaffected.
  // Debug disappears, because turning debugging off removes the tab instead of disabling it.
  expect(getTabs()).toEqual([false, false, true, undefined]);
});

it.each(["ShowProfile", "PromptAffiliateProgram"] as const)(
  "opens the theme and language lists from the settings bar on %s",
  async (name) => {
    const { root, click, getPopup, press, page } = await openPages([], [name]);
    expect(page.querySelector("[aria-current=true]")?.textContent).toMatch(/Profile|Bonuses/);
    await click("menu-theme");
    expect(getPopup()).toBe("Theme");
    press("Theme");
    // The settings have no menu to return to, so leaving a list closes the popup completely. The
    // same goes for choosing a language below.
    expect(getPopup()).toBeUndefined();
    await click("menu-language");
    await click("lang-fr");
    expect(getPopup()).toBeUndefined();
    // The popup closes without waiting for the new language, so this checks separately that the
    // choice took effect.
    await act(() => when(() => root.userPreferenceState.languageCode === "fr"));
  },
);

it("stays on the page if signing out fails", async () => {
  const { root, press, settle, getPage } = await openPages([], ["ShowProfile"]);
  const isIn = () => root.appStateHelper.isReadyToShowUserInterface;
  // Starts a reset without awaiting it, so that the first attempt to sign out overlaps with it.
  // That attempt is the one expected to fail.
  const other = root.authClient.reset();
  press("Sign out");
  await act(() => other);
  await settle();
  expect([getPage(), isIn()]).toEqual(["ShowProfile", true]);
  // Nothing overlaps with the second attempt, so it has to succeed. This also shows that the
  // failure didn't leave the button unusable.
  press("Sign out");
  await settle();
  expect(isIn()).toBe(false);
});

it("opens the help page and the profile from the banner about a restricted account", async () => {
  const { server, settle, click, device, getPage } = await openPages(["ListWallets"], ["ShowProfile"]);
  act(() => void server.account({ account: "empty", patch: { settings: { verification_required: true } } }));
  await settle();
  await click("main_kyc_faq_icon");
  // The help icon opens a URL outside the app and leaves the page as it is. The status button
  // below does the opposite: the count stays at 1, and the page changes.
  expect([device.openedUrls.length, getPage()]).toEqual([1, "ListWallets"]);
  await click("main_KYC_status");
  expect([device.openedUrls.length, getPage()]).toEqual([1, "ShowProfile"]);
});
