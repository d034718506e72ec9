/*
 * Takes one new account from sign-up to regular use in a single long flow, so each stage builds on
 * the state that the earlier ones left behind. Helpers read wallets from the sandbox, compare a
 * balance across screens, and walk through the identity check, whose steps differ by layout. The
 * sandbox's control object plays the parts outside the app, such as the reviewer and the passing
 * of time. Moving a stage changes the balances that later stages expect.
 */
import type { Wallet } from "api";
import type { Sandbox } from "sandbox";
import { expect } from "vitest";
import { flow, type Layout, type User } from "../harness";

const FRIEND = "demo";
/**
 * Three weeks in milliseconds: 21 days of 86,400,000 ms make 1,814,400,000.
 */
const WEEKS = 3 * 7 * 24 * 60 * 60_000;

/**
 * Reads the wallet from the sandbox instead of the screen, so it also works for an account that no
 * browser has open. The result is undefined if the account has no BTC wallet.
 */
function getBitcoins({ control }: Sandbox, account: string): Wallet | undefined {
  return control.wallets({ account }).find(({ currency }) => currency === "BTC");
}

/** Checks the balance in the wallet list, on the wallet's own screen, and on the screen for sending. */
async function seesEverywhere(user: User, wallet: string, balance: string): Promise<void> {
  await user.open("wallets");
  await user.sees(balance);
  await user.openWallet(wallet);
  await user.sees("currencyScreen.tab.year", balance);
  await user.press("currencyScreen.walletAction.sendDescription");
  await user.sees("sendCrypto.addressForm.labelWithNetwork", balance);
  // Go back once from the sending screen to the wallet, and once more to the wallet list.
  await user.device.page.goBack();
  await user.device.page.goBack();
}

/**
 * Submits a passport for the account "ada" and has the sandbox approve it. The requirement is set
 * before the app opens, so the app starts with it. Button IDs and the upload steps depend on the
 * layout: the phone has a separate screen for choosing files and a button to continue, while the
 * wide layout takes the file directly and then goes back.
 */
async function verifyIdentity(user: User, { control }: Sandbox, layout: Layout): Promise<void> {
  const isPhone = layout === "phone";
  control.account({ account: "ada", patch: { settings: { verification_required: true } } });
  await user.openApp();
  await user.open("profile");
  if (isPhone) {
    await user.press("profileSettingsScreen.verification.verifiedStatusRequired");
  }
  await user.pressAt("verif_name");
  await user.write("profileSettingsScreen.verificationPlaceholderFirst", "Ada");
  await user.write("profileSettingsScreen.verificationPlaceholderSecond", "Lovelace");
  await user.write("profileSettingsScreen.verification.personInfo.birthDateLabel", "19901210");
  await user.pressAt(isPhone ? "pers_info_next_btn" : "verif_next_btn_personal_info");
  await user.pressAt(isPhone ? "address_next_btn" : "verif_next_btn_address");
  await user.pressAt(isPhone ? "passport_documents_btn" : "documents_passport");
  if (isPhone) {
    await user.press("profileSettingsScreen.verification.upload.submit");
    await user.chooseFile("profileSettingsScreen.verification.choose.browse", "passport.pdf");
    await user.sees("PDF");
    await user.pressAt("next_files_btn");
  } else {
    await user.chooseFile("profileSettingsScreen.verification.upload.submit", "passport.pdf");
    await user.sees("PDF");
    await user.goBack();
  }
  await user.sees("profileSettingsScreen.verification.identityDocument.status.uploaded");
  await user.pressAt("checbox_document");
  await user.pressAt(isPhone ? "send_documents_btn" : "send_btn_documents");
  await user.sees("profileSettingsScreen.verification.identityDocument.status.waiting");
  // Approve only after the waiting status has been seen, because the approval would replace it.
  // Opening the app again then leaves the profile for the next stage.
  control.review({ account: "ada", status: "verified" });
  await user.openApp();
}

/** Follows a new user from the first sign-in until they use the wallet regularly. */
export function testNewUsersFirstMonth(): void {
  flow(
    "a new user can sign up, verify their identity, and buy, exchange and send coins",
    { tags: ["main"] },
    async ({ newUser, newUserElsewhere, server, layout }) => {
      server.control.config({ numbers: { freeWithdrawalUntilPending: 100, withdrawalUntilCompleted: 500 } });
      await newUser.openApp();
      await newUser.signUpWithApple();
      await newUser.press("congratulationsScreen.start");
      await newUser.createPin("2580");
      await newUser.pressAt("step-1-btn-close");
      await verifyIdentity(newUser, server, layout);

      await newUser.open("receive");
      await newUser.press("buyButton");
      await newUser.press("Tether");
      await newUser.write("receiveCryptoScreen.fiat.amount", "200");
      const provider = await newUser.openPage("nextButton");
      await provider.getByRole("button", { name: "Pay" }).click();
      // Wait for the provider's confirmation before closing its page, so that the purchase is
      // complete when the balance is checked.
      await provider.getByText("is in your wallet").waitFor();
      await newUser.closePage(provider);
      await newUser.press("buyCrypto.backMessage.button");
      await seesEverywhere(newUser, "Tether", "200 USDT");

      newUser.receive("0.5", "BTC");
      await seesEverywhere(newUser, "Bitcoin", "0.5 BTC");

      await newUser.open("exchange");
      await newUser.press("Bitcoin");
      await newUser.write("exchangeCrypto.from.label", "0.1");
      await newUser.goOn();
      await newUser.sees("exchangeComfirmScreen.edit");
      await newUser.goOn();
      await newUser.press("sendCrypto.success.submit");
      // 0.5 BTC received minus 0.1 BTC exchanged leaves 0.4 BTC.
      await seesEverywhere(newUser, "Bitcoin", "0.4 BTC");

      await newUser.open("security");
      await newUser.press("secureSettingsScreen.twoFactorAuth.auth");
      await newUser.press("twoFaWelcomeScreen.button");
      // The setup key has to be saved before the first one-time code, since such codes are
      // computed from it. The later stages for limits and sending ask for codes too.
      await newUser.saveSetupKey();
      await newUser.press("2FA.enableAuth.step3.button");
      await newUser.enterOneTimeCode();
      await newUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");
      await newUser.openApp();

      await newUser.open("limits");
      await newUser.press("Bitcoin");
      // The limit has to stay above the 0.05 BTC that the user sends below.
      await newUser.write("limitsSettingsScreen.inputLabel", "0.3");
      await newUser.press("limitsSettingsScreen.enableButton");
      await newUser.enterOneTimeCode();
      await newUser.sees("0.3 BTC");
      await newUser.openApp();

      const address = getBitcoins(server, FRIEND)?.addresses[0]?.address ?? "";
      await newUser.open("send");
      await newUser.press("Bitcoin");
      await newUser.write("sendCrypto.addressForm.placeholder", address);
      await newUser.write("sendCrypto.paymentForm.label", "0.05");
      await newUser.goOn();
      await newUser.acceptCommission(layout);
      await newUser.sees(address);
      await newUser.goOn();
      await newUser.enterOneTimeCode();
      await newUser.press("sendCrypto.success.submit");
      // The friend's balance is polled because the transfer may arrive after the success screen.
      // The comparison is between strings, so "0.2860" would fail.
      await expect.poll(() => getBitcoins(server, FRIEND)?.total).toBe("0.286");

      await newUser.open("history");
      await newUser.pressAt("history-1-item");
      // The phone shortens the address to its first four and last three characters, so
      // "abcdefghij" would appear as "abcd...hij".
      await newUser.sees(
        "-0.05 BTC",
        layout === "wide" ? address : `${address.slice(0, 4)}...${address.slice(-3)}`,
      );

      // A second session of the same account must show the same money: 0.4 BTC minus the 0.05 BTC
      // sent is 0.35 BTC. It accepts the PIN that was created in the first session.
      await newUserElsewhere.openApp();
      await newUserElsewhere.signInWithGoogle();
      await newUserElsewhere.enterPin("2580");
      await newUserElsewhere.sees("0.35 BTC", "200 USDT", "29000.00 USD");

      // Even with the server's clock three weeks ahead, the PIN alone must be enough, without a
      // new sign-in.
      server.control.clock({ offset_ms: WEEKS });
      await newUser.returnAfter("hours");
      await newUser.enterPin("2580");
      await newUser.sees("0.35 BTC", "200 USDT", "29000.00 USD");
    },
  );
}
