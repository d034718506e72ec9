/*
 * Drives exchanges from the form through the confirmation to the result, and covers an expired
 * quote, a download in progress and a connection lost after confirming. `returnAfter` stores the
 * tokens and opens the app, so the calls that protect the account or set up the fingerprint come
 * before it. The flows steer the server through `server.control`. `goOn` presses whichever step
 * button it finds, so the `sees` calls in between make sure that the expected step has been
 * reached.
 */
import { flow, runInEachLayout, type User, waitForApiCall } from "./harness";

/**
 * The last flow delays this API method and then waits for a call to it, so both must use the same
 * name.
 */
const EXCHANGE = "wallets.transactions.exchange";

/** Fills in the exchange form and opens the confirmation. */
async function prepareExchange(user: User, bitcoins: string): Promise<void> {
  await user.returnAfter("minutes");
  await user.open("exchange");
  await user.press("Bitcoin");
  await user.write("exchangeCrypto.from.label", bitcoins);
  await user.goOn();
  // `goOn` finds its button by a pattern that fits several steps. Without this wait, the caller's
  // next `goOn` could press the form's button again.
  await user.sees("exchangeComfirmScreen.edit");
}

runInEachLayout(() => {
  flow(
    "the user can enter either the amount to exchange or the amount to receive",
    async ({ fundedUser }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("exchange");
      await fundedUser.press("Bitcoin");
      await fundedUser.write("exchangeCrypto.to.label", "0.0001");
      // `press` waits for a control with this text, so this step also checks the amount.
      await fundedUser.press("0.0003125 ETH");
      await fundedUser.press("exchangeCrypto.swap");
      await fundedUser.press("exchangeCrypto.enterMax");
      await fundedUser.goOn();
      await fundedUser.press("exchangeComfirmScreen.edit");
      await fundedUser.write("exchangeCrypto.to.label", "0.01");
      await fundedUser.goOn();
      await fundedUser.sees("exchangeComfirmScreen.edit");
      await fundedUser.goOn();
      await fundedUser.sees("exchangeCrypto.exchangeResult");
      await fundedUser.press("sendCrypto.success.submit");
      await fundedUser.sees("2.31 ETH");
    },
  );

  flow(
    "the user renews an expired quote, and then confirms the exchange with a one-time code",
    async ({ twoFaUser, server }) => {
      await twoFaUser.protect("exchange");
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.open("exchange");
      await twoFaUser.press("Bitcoin");
      await twoFaUser.press("ETH");
      await twoFaUser.press("Litecoin");
      await twoFaUser.write("exchangeCrypto.from.label", "0.001");
      await twoFaUser.goOn();
      await twoFaUser.sees("exchangeComfirmScreen.edit");
      // With a life of 0, the server refuses the quote on confirmation, so the error appears
      // without a long wait. The confirmation is already open, so filling in the form isn't
      // affected.
      server.control.config({ numbers: { quoteLife: 0 } });
      await twoFaUser.goOn();
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.sees("errors.exchangeTokenExpired");
      // Restore a life above 0 before the update. Otherwise, the renewed quote would be refused as
      // well.
      server.control.config({ numbers: { quoteLife: 60_000 } });
      await twoFaUser.press("exchangeCrypto.update");
      await twoFaUser.goOn();
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.sees("exchangeCrypto.exchangeResult");
    },
  );

  flow("the user can exchange coins while a statement is downloading", async ({ fundedUser, server }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("history");
    await fundedUser.pressAt("filter_trans_btn");
    await fundedUser.press("createStatement.button");
    // Hold the request before the button is pressed, so that the download can't finish early. It
    // stays pending until `release` is called, after the exchange has shown its result.
    const release = server.control.hold("api/v1/reports");
    await fundedUser.press("walletStatement.downloadButton");
    await fundedUser.followLink("com.tovrinwallet://sourceCryptoToExchange");
    await fundedUser.press("Bitcoin");
    await fundedUser.write("exchangeCrypto.from.label", "0.01");
    await fundedUser.goOn();
    await fundedUser.sees("exchangeComfirmScreen.edit");
    await fundedUser.goOn();
    await fundedUser.sees("exchangeCrypto.exchangeResult");
    release();
  });

  flow(
    "the user is told that an exchange may have been made if they lose the connection after confirming it by fingerprint",
    async ({ twoFaUser, server }) => {
      // The device keeps what it has stored, so these keys are still there after `returnAfter`,
      // called in `prepareExchange`, adds the tokens.
      await twoFaUser.setUpFingerprint("2fa");
      await twoFaUser.protect("exchange");
      await prepareExchange(twoFaUser, "0.001");
      // The delay of 60 seconds is longer than the 40 seconds that `sees` waits, so the answer
      // can't come before the error is expected.
      server.control.fault({ target: EXCHANGE, kind: "delay", ms: 60_000 });
      await twoFaUser.goOn();
      // Disconnect only once the call has been made. Before that, the exchange couldn't have
      // happened, and its outcome wouldn't be in doubt.
      await waitForApiCall(server, EXCHANGE);
      server.control.disconnect();
      await twoFaUser.sees("errors.unansweredPayment");
      await twoFaUser.press("exchangeComfirmScreen.edit");
    },
  );
});
