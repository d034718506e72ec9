/*
 * Checks the list of active sessions and the sign-in history, each with an error from the server
 * along the way. The first flow needs two signed-in devices, because one of them removes the
 * other. The second keeps scrolling until the oldest entry has been loaded.
 */
import { expect } from "vitest";
import { flow, runInEachLayout } from "./harness";

/**
 * In milliseconds, to match Date.now(): 70 days are 70 * 86,400,000 = 6,048,000,000.
 */
const DAY = 24 * 60 * 60 * 1000;
/** The number of days since the user's first sign-in. */
const DAYS = 70;

runInEachLayout(() => {
  flow(
    "the user can sign out another device after the first attempt has failed",
    async ({ fundedUser, fundedUserElsewhere, server }) => {
      await fundedUserElsewhere.returnAfter("minutes");
      await fundedUserElsewhere.sees("Bitcoin");
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("security");
      await fundedUser.pressAt("active-sessions-btn");
      await fundedUser.press("secureSettingsScreen.activeSessions.onlineStatus");
      // Set just before the deletion, so that it hits the first attempt. The second attempt opens
      // the session again and has to succeed without the fault being cleared.
      server.control.fault({ target: "sessions.delete", kind: "error" });
      await fundedUser.press("secureSettingsScreen.activeSessions.deleteButton");
      await fundedUser.press("secureSettingsScreen.activeSessions.onlineStatus");
      await fundedUser.press("secureSettingsScreen.activeSessions.deleteButton");
      // The button belongs to the other device, which shows that it has really been signed out.
      await fundedUserElsewhere.press("SignIn.failed.button");
      await fundedUser.sees("secureSettingsScreen.activeSessions.others");
    },
  );

  flow(
    "the user can scroll to the end of the sign-in history, even after a failed request",
    async ({ fundedUser, look, server, device: { page } }) => {
      // Plain "en" would put the month before the day, whereas "en-GB" puts the day first. The
      // text has to match the one on the screen exactly.
      const date = new Intl.DateTimeFormat(look.language === "en" ? "en-GB" : look.language, {
        dateStyle: "long",
        timeZone: "UTC",
      });
      const first = page.getByText(date.format(Date.now() - DAYS * DAY));
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("security");
      await fundedUser.pressAt("session-history-btn");
      // Wheel events go to whatever is under the pointer, so it has to be over the list first.
      await page.getByTestId("ip").first().hover();
      server.control.fault({ target: "sessions.history.pagination", kind: "error" });
      await expect
        .poll(async () => {
          // Scrolls again on each try, because one turn of the wheel can't get past the entries
          // loaded so far. This also gives the failed request another chance.
          await page.mouse.wheel(0, 5000);
          return first.isVisible();
        })
        .toBe(true);
    },
  );
});
