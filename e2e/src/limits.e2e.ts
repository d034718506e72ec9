/*
 * Tests how limits for a coin are set, changed and removed, in the different layouts. A change
 * that has been made appears as a notice, and pressing it leads to the new value and to the button
 * that withdraws the change. The user with two-factor authentication also enters a code after
 * setting, changing and withdrawing.
 */
import { flow, runInEachLayout } from "./harness";

runInEachLayout(() => {
  flow("the user can't set a daily limit that is higher than the monthly one", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("limits");
    await fundedUser.press("Bitcoin");
    await fundedUser.press("currencyLimitScreen.changeButton");
    // The error for 10.5 and its absence for 10 mean that the monthly limit is at least 10 but
    // below 10.5.
    await fundedUser.write("limitsSettingsScreen.inputLabel", "10.5");
    await fundedUser.press("currencyLimitScreen.changeButton");
    await fundedUser.sees("limitsSettingsScreen.dailyError");
    await fundedUser.write("limitsSettingsScreen.inputLabel", "10");
    // The error goes away as soon as the value is corrected, before the button is pressed again.
    await fundedUser.seesNoMore("limitsSettingsScreen.dailyError");
    await fundedUser.press("currencyLimitScreen.changeButton");
    await fundedUser.press("limitsSettingsScreen.limitChanged");
    await fundedUser.sees("limitsSettingsScreen.limitDailyInfoNew", "10");
    await fundedUser.press("currencyLimitScreen.cancleChanges");
    await fundedUser.press("currencyLimitScreen.yesButton");
    await fundedUser.seesNoMore("limitsSettingsScreen.limitChanged");
    // Withdrawing the change leads back to the list of coins, so choose the coin again.
    await fundedUser.press("Bitcoin");
    await fundedUser.press("currencyLimitScreen.changeButton");
    await fundedUser.write("limitsSettingsScreen.inputLabel", "0.5");
    await fundedUser.press("currencyLimitScreen.changeButton");
    await fundedUser.press("limitsSettingsScreen.limitChanged");
    await fundedUser.sees("0.5");
  });

  flow("the user can set and remove a limit", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("limits");
    await fundedUser.press("Ethereum");
    // Switch the tab before writing, so that the amount counts for the month.
    await fundedUser.press("limitsSettingsScreen.tabLimitMonth");
    await fundedUser.write("limitsSettingsScreen.inputLabel", "2");
    await fundedUser.press("limitsSettingsScreen.enableButton");
    await fundedUser.press("2 ETH");
    await fundedUser.press("currencyLimitScreen.limitInfo.cancel");
    // The limit is removed only after this confirmation.
    await fundedUser.press("currencyLimitScreen.yesButton");
    await fundedUser.press("limitsSettingsScreen.limitChanged");
    await fundedUser.sees("limitsSettingsScreen.disableLimitLabel");
  });

  flow(
    "a user with two-factor authentication needs a code for each change of a limit",
    async ({ twoFaUser }) => {
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.open("limits");
      await twoFaUser.press("Ethereum");
      await twoFaUser.write("limitsSettingsScreen.inputLabel", "2");
      await twoFaUser.press("limitsSettingsScreen.enableButton");
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.press("2 ETH");
      await twoFaUser.press("currencyLimitScreen.changeButton");
      await twoFaUser.write("limitsSettingsScreen.inputLabel", "3");
      await twoFaUser.press("currencyLimitScreen.changeButton");
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.press("limitsSettingsScreen.limitChanged");
      await twoFaUser.press("currencyLimitScreen.cancleChanges");
      await twoFaUser.press("currencyLimitScreen.yesButton");
      // Withdrawing a change needs a code too, the third in this flow after setting and raising
      // the limit.
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.seesNoMore("limitsSettingsScreen.limitChanged");
    },
  );
});
