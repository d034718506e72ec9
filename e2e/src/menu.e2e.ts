/*
 * Exercises two parts of the menu: the notification list with a long history, and the settings for
 * theme, language and signing out. The first flow fills the list through simulated deposits before
 * it opens the list.
 */
import { flow, runInEachLayout } from "./harness";

runInEachLayout(() => {
  flow(
    "the user can scroll through all notifications to the oldest one",
    async ({ newUser, device: { page } }) => {
      await newUser.returnAfter("minutes");
      for (let coins = 1; coins <= 45; coins += 1) {
        newUser.receive(String(coins), "ETH");
      }
      await newUser.open("notifications");
      await newUser.sees("+45 ETH");
      // Wheel events go to whatever is under the mouse pointer, so the pointer has to rest on the
      // list before the loop scrolls.
      await page.getByTestId("1_notification_item").hover();
      const first = page.getByText("+1 ETH", { exact: true });
      while (!(await first.isVisible())) {
        await page.mouse.wheel(0, 2000);
      }
    },
  );
});

flow(
  "the user changes the theme and the language in the phone's menu, and then signs out",
  async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("theme");
    await fundedUser.press("themeSelect.buttonDark");
    await fundedUser.press("userSettings.language");
    // From here on the texts are literal German, because the app has switched its language. "Nein"
    // must leave the user signed in, or the second "Abmelden" couldn't be pressed.
    await fundedUser.press("German");
    await fundedUser.press("Abmelden");
    await fundedUser.press("Nein");
    await fundedUser.press("Abmelden");
    await fundedUser.press("Ja");
    await fundedUser.sees("Konto erstellen");
  },
);
