/*
 * Tests the menu of a wide window, first with presses and the mouse, then with the keyboard alone.
 * The override before the flows sets the layout for both.
 */
import { expect } from "vitest";
import { flow } from "./harness";

flow.override("layout", "wide");

flow(
  "the user changes the theme and the language in the menu of a wide window, and then signs out",
  async ({ fundedUser, device: { page } }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("theme");
    await fundedUser.press("themeSelect.buttonDark");
    await fundedUser.press("userSettings.language");
    await fundedUser.press("German");
    await fundedUser.sees("Abmelden");
    // Click outside the menu.
    await page.mouse.click(600, 500);
    await fundedUser.seesNoMore("Abmelden");
    await fundedUser.open("sign-out");
    await fundedUser.sees("Konto erstellen");
  },
);

flow(
  "the user can operate the menu with the keyboard",
  { tags: ["browser"] },
  async ({ fundedUser, device: { page } }) => {
    const press = async (...keys: string[]) => {
      for (const key of keys) {
        await page.keyboard.press(key);
      }
    };
    const menu = page.getByRole("dialog");
    await fundedUser.returnAfter("minutes");
    await page.getByTestId("main-burger-btn").focus();
    await press("Enter");
    await menu.waitFor();
    // One step back from the initial focus must land on `menu-logout` rather than on something
    // outside the dialog.
    await press("Shift+Tab");
    await expect
      .poll(() => page.getByTestId("menu-logout").evaluate((it) => it === document.activeElement))
      .toBe(true);
    await press("Escape");
    await menu.waitFor({ state: "detached" });
    // Nothing focuses the button again, so Enter reopens the menu only if closing it has returned
    // the focus there.
    await press("Enter");
    await menu.waitFor();
  },
);
