/*
 * Checks that pressing a deposit notification leads to the details of that deposit, for an app
 * that is visible, hidden or closed. Each state gets its own flow, generated by the loop, and the
 * deposit is made once the app has reached that state.
 */
import { expect } from "vitest";
import { flow, runInEachLayout, waitForApiCall } from "./harness";

runInEachLayout(() => {
  for (const state of ["in the foreground", "in the background", "closed"] as const) {
    flow(
      `while the app is ${state}, pressing the notification about a deposit opens the deposit`,
      async ({ fundedUser, device, server }) => {
        await device.allowNotifications();
        await fundedUser.returnAfter("minutes");
        await fundedUser.sees("Bitcoin");
        // The app has to register for push messages before it is hidden or closed, or the deposit
        // could come before the server knows where to send its notification.
        await waitForApiCall(server, "accounts.register_fcm");
        if (state === "in the background") {
          await device.setVisible(false);
        } else if (state === "closed") {
          await device.closeApp();
        }
        fundedUser.receive("0.5", "ETH");
        await expect.poll(() => device.readNotifications()).toEqual(["Deposit received: +0.5 ETH"]);
        if (state === "closed") {
          await device.openFromNotification();
        } else {
          await device.pressNotification();
          await device.setVisible(true);
        }
        await fundedUser.sees("+0.5 ETH", "historyDetailsScreen.contactSupport");
        expect(await device.readNotifications()).toEqual([]);
      },
    );
  }
});
