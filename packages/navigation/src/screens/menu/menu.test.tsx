/*
 * Runs the menu and the screens behind it in a rendered phone layout, with a fake server and
 * device. The tests press buttons by test ID or label and then compare the navigation stack, the
 * opened URLs or the calls that reached the server. `settle` and `tick` let pending work and
 * timers finish before a test looks at the result.
 */
import { ThemeKind } from "common/views";
import { when } from "mobx";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../testing/renderPhoneLayout";

it("only opens the entry that was pressed first if the user quickly presses two menu entries", async () => {
  const { click, find, getStack, press, pressBack, settle, device } = await renderPhoneLayout("demo");
  await click("main-burger-btn");
  // Each entry is paired with the screen that it has to put on top of the menu.
  for (const [entry, screen] of [
    ["menu-profile", "ShowProfile"],
    ["menu-secure", "ListSecuritySettings"],
    ["menu-limits", "ListLimits"],
    ["menu-notifications", "ListNotificationSettings"],
    ["menu-affiliate", "PromptAffiliateProgram"],
    ["menu-rateUs", "PromptRate"],
    ["menu-theme", "PromptThemeSelect"],
    ["menu-language", "PromptLanguage"],
    ["menu-logout", "PromptSignOut"],
  ] as const) {
    // Deliberately not awaited, unlike the click below it, so that the second press arrives before
    // the first screen has settled.
    act(() => find(entry).click());
    await click("menu-help");
    expect(getStack()).toEqual(["Root", "ListMenuCategories", screen]);
    pressBack();
    await settle();
    expect(getStack()).toEqual(["Root", "ListMenuCategories"]);
  }
  // None of the nine second presses may have opened the help page. The single press that follows
  // proves that the entry does work on its own, since this check would also pass with a dead
  // button.
  expect(device.openedUrls).toEqual([]);
  await click("menu-help");
  expect(device.openedUrls).toHaveLength(1);
  press("Close");
  expect(getStack()).toEqual(["Root"]);
});

// The last column is the screen that has to appear. It was not in the stack before, because
// `reset` leaves only the tested screen there, so going back has to find a destination by itself.
it.each([
  ["PromptThemeSelect", "Cancel", "ListMenuCategories"],
  ["PromptLanguage", "Go back", "ListMenuCategories"],
  ["PromptSignOut", "No", "Root"],
  ["ListMenuCategories", "Close", "Root"],
  ["PromptAccountDeletion", "Keep account", "ShowProfile"],
])("closes the screen %s even if a link has opened it directly", async (screen, button, below) => {
  const { reset, press, settle, getStack } = await renderPhoneLayout();
  reset(screen);
  await settle();
  press(button);
  await settle();
  expect(getStack()).toEqual([below]);
});

it("returns to the menu after the user has changed the theme or the language", async () => {
  const { root, click, find, getStack, page } = await renderPhoneLayout();
  await click("main-burger-btn");
  await click("menu-theme");
  // Collects every theme that is marked as current, so the check below also fails if two are
  // marked at once.
  const chosen = [...page.querySelectorAll("[data-testid^=theme][aria-current=true]")].map(
    ({ textContent }) => textContent,
  );
  expect(chosen).toEqual(["Automatic"]);
  await click("theme_dark_mode");
  // A length of 2 means the root and the menu: the theme screen has closed by itself.
  expect([root.appearance.preferredThemeKind, getStack()?.length]).toEqual([ThemeKind.Dark, 2]);
  await click("menu-language");
  await click("lang-de");
  // The language code can change after the click has returned, so the test waits for it before it
  // reads the German label.
  await act(() => when(() => root.userPreferenceState.languageCode === "de"));
  expect([find("menu-logout").textContent, getStack()?.length]).toEqual(["Abmelden", 2]);
});

it("keeps the sign-out prompt open if the sign-out fails, so that the user can try again", async () => {
  const { root, click, press, settle, getStack } = await renderPhoneLayout();
  const isIn = () => root.appStateHelper.isReadyToShowUserInterface;
  await click("main-burger-btn");
  await click("menu-logout");
  await act(async () => {
    // Started before the press and awaited after it, so that the sign-out runs into a reset that
    // is still going on and fails. Awaiting it first would let the sign-out succeed.
    const other = root.authClient.reset();
    press("Yes");
    await other;
  });
  await settle();
  expect([isIn(), getStack()?.at(-1)]).toEqual([true, "PromptSignOut"]);
  press("Yes");
  await settle();
  expect(isIn()).toBe(false);
});

it("loads the notifications by itself after the server has rejected the first request", async () => {
  const { root, click, server, settle, find, page, press, getStack, tick } = await renderPhoneLayout("demo");
  // Has to come before the click, which sends the request that is meant to fail.
  server.failNext("logs.find");
  await click("main_notif_btn_mobile");
  expect(page.querySelector("[data-testid$=notification_item]")).toBeNull();
  expect(root.rpcTimeoutErrorVisibility.isVisible).toBe(false);
  // Nothing is pressed in these five seconds, so the entries can only come from an automatic
  // retry.
  await act(() => tick(5000));
  await settle();
  expect(find("1_notification_item").textContent).toContain("Sign-in from a new IP address");
  press("Close");
  expect(getStack()).toEqual(["Root"]);
});

it("saves the notification settings immediately when the user leaves the screen or the app", async () => {
  const { find, getStack, leave, press, pressBack, reset, server, settle, tick } = await renderPhoneLayout();
  const toggle = (title: string) => act(() => find(`userSettings.notifications.${title}_tggl`).click());
  const getSaved = async () => {
    // Gives a save half a second to reach the server. Only the latest call is returned, or
    // undefined if there was none.
    await act(() => tick(500));
    return server.calls("logs.update_settings").at(-1)?.params;
  };
  reset("ListNotificationSettings");
  await settle();
  await settle();
  // The account has no Telegram yet, so this press opens the prompt to link it instead of changing
  // the setting.
  toggle("TelegramNotifications");
  await settle();
  expect(getStack()).toEqual(["ListNotificationSettings", "PromptLinkToTelegram"]);
  pressBack();
  // Pretends that the user has linked Telegram in the meantime, so that the next press does change
  // the setting.
  act(() => void server.account({ account: "empty", patch: { telegram_uid: "7" } }));
  await settle();
  toggle("TelegramNotifications");
  act(leave);
  expect(await getSaved()).toMatchObject({ settings: { exclude: false, use_telegram: true } });
  // The expected result shows that this switch affects two values: `exclude` becomes true, and
  // `use_telegram` falls back to false although its own switch wasn't touched.
  toggle("showNotification");
  press("Go back");
  expect(await getSaved()).toMatchObject({ settings: { exclude: true, use_telegram: false } });
});
