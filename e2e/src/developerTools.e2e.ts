/*
 * Checks the developer panel: its log, its view of stored data and its switch between server
 * environments. Both tests rely on the preference stored beforehand, which turns on debugging and
 * logging.
 */
import { flow, runInEachLayout } from "./harness";

runInEachLayout(() => {
  // The value is itself a JSON string, because the preference holds text.
  flow.beforeEach(({ device }) =>
    device.storePreferences({ "common.debug": JSON.stringify({ debugEnabled: true, logEnabled: true }) }),
  );

  flow("a developer reads the log and the stored data", async ({ fundedUser, device: { page } }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("developer panel");
    await fundedUser.write("Enter inner link", "ListLogs?from=panel");
    await fundedUser.closeKeyboard();
    await fundedUser.press("Open inner link");
    await fundedUser.sees("#{id} Open");
    await fundedUser.press("Clear");
    await fundedUser.seesNoMore("#{id} Open");
    await page.goBack();
    await fundedUser.press("Show plain storage");
    await fundedUser.sees("common.debug:");
    await fundedUser.press("Clear SecureStorage");
    await fundedUser.sees("Secure store cleared");
    // Comes last, because the steps above need the debug tools.
    await fundedUser.press("Disable debug");
    await fundedUser.seesNoMore("COPY LOG");
  });

  flow(
    "the user is signed out when a developer switches to another server environment",
    async ({ fundedUser, device: { page } }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("developer panel");
      await fundedUser.press("Create env");
      await fundedUser.write("Values", '{"tovrinWalletJsonRpcTimeout":7}');
      await fundedUser.closeKeyboard();
      await fundedUser.press("CREATE");
      await page.goBack();
      await fundedUser.press("Switch env");
      // The comma isn't in the JSON typed above, so this matches the app's own listing of the new
      // environment, not the typed text.
      await fundedUser.press('"tovrinWalletJsonRpcTimeout":7,');
      await fundedUser.sees("welcome.createWalletButton");
    },
  );
});
