/*
 * Checks payments from the form to the success message, including corrections, links, scanned
 * codes and lost connections. A payment fills in the form, continues to the confirmation and
 * continues again to the step that asks for a code, so what goOn leads to depends on the current
 * screen. The failure flows interfere with the confirming call on the server and then check what
 * the user is told. The helpers for the scanner and for payment links expect that the user has
 * already returned to the app.
 */
import { expect } from "vitest";
import { drag, flow, getStableBoundingBox, runInEachLayout, type User, waitForApiCall } from "./harness";

const CONFIRM = "wallets.withdrawals.confirm";
const BITCOIN = "1BoatSLRHtKNngkdXEeobR76b53LETtpyT";
/**
 * The scanning flow expects to read this same address from the QR code, and to find it shortened
 * to 0x11111...111111 in the history. A change here has to be made in those places as well.
 */
const ETHEREUM = "0x1111111111111111111111111111111111111111";
const TRON = "TJRabPrwbZy45sbavfcjinPJC18kjpRTv8";

/**
 * The way to the scanner leads through the Bitcoin form, but that choice doesn't bind the result:
 * the scanning flow ends up in a form for Ethereum.
 */
async function openScanner(user: User): Promise<void> {
  await user.open("send");
  await user.press("Bitcoin");
  await user.press("screenTitle.qrCode");
}

/** Opens a payment link and continues to the confirmation. */
async function followPaymentLink(user: User): Promise<void> {
  // The amount in the link has to reach the confirmation unchanged, as 0.25 ETH. The flow waits
  // for 2.51 ETH before it continues, so that it doesn't leave a form that is still loading.
  await user.followLink(`ethereum:${ETHEREUM}?amount=0.25`);
  await user.sees("2.51 ETH");
  await user.goOn();
  await user.sees(ETHEREUM, "0.25 ETH");
}

flow(
  "the user can keep dragging the fee slider after the pointer has left its track",
  async ({ fundedUser, device: { page } }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("send");
    await fundedUser.press("Bitcoin");
    const slider = page.getByRole("slider").last();
    // The drag is computed from the width, so the slider must have stopped moving before it is
    // measured.
    const { width } = await getStableBoundingBox(slider);
    // Starts 11 pixels from the left edge and ends 11 pixels from the right edge: at a width of
    // 300, the pointer goes from 11 to 289. The vertical target of 48 takes it off the track on
    // the way, and the value still has to reach 2.
    await drag(slider, { fromX: 11, toX: width - 11, toY: 48 });
    await expect.poll(() => slider.getAttribute("aria-valuenow")).toBe("2");
  },
);

flow(
  "the on-screen keyboard doesn't capitalize the first letter of a memo",
  async ({ fundedUser, server, device: { page } }) => {
    await fundedUser.returnAfter("minutes");
    server.control.deposit({ wallet_id: "demo-6", amount: "1" });
    await fundedUser.open("send");
    await fundedUser.press("Toncoin");
    await fundedUser.press("BlockchainComment");
    await fundedUser.write("BlockchainComment", "k7dJ29");
    // The comparison is case-sensitive, so a capitalized K7dJ29 would fail.
    await expect.poll(() => page.getByTestId("comment-input").inputValue()).toBe("k7dJ29");
  },
);

runInEachLayout(() => {
  flow(
    "the user sends the whole balance of a wallet after correcting the address and the amount",
    async ({ twoFaUser, server }) => {
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.open("send");
      await twoFaUser.press("Ethereum");
      // Both fields start out wrong, but the errors are handled one after the other. The address
      // error appears first, and the one for the amount is dealt with after the address has been
      // corrected and the user has tried to continue.
      await twoFaUser.write("sendCrypto.addressForm.placeholder", "nonsense");
      await twoFaUser.write("sendCrypto.paymentForm.label", "0.0000001");
      await twoFaUser.sees("sendCrypto.validation.addressInvalid");
      await twoFaUser.write("sendCrypto.addressForm.placeholder", ETHEREUM);
      await twoFaUser.goOn();
      await twoFaUser.press("sendCrypto.validation.amountShouldBeMoreThanMin");
      // Replaces the amount that was too small with the full balance, so nothing has to be deleted
      // by hand.
      await twoFaUser.press("sendCrypto.paymentForm.enterAllAmout");
      await twoFaUser.goOn();
      await twoFaUser.sees(ETHEREUM);
      await twoFaUser.goOn();
      await twoFaUser.enterOneTimeCode("000000");
      await twoFaUser.sees("errors.twoFAIncorrect");
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.sees("sendCrypto.success.sendToAddressText");
      const wallets = server.control.wallets({ account: "demo2fa" });
      // The total is compared as text with exactly "0", so a small remainder left by the fee or by
      // rounding fails. A missing wallet gives undefined and fails, too.
      expect(wallets.find(({ currency }) => currency === "ETH")?.total).toBe("0");
    },
  );

  flow(
    "a user who changes the network of a payment has to change the address, too",
    async ({ twoFaUser, layout }) => {
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.open("send");
      await twoFaUser.press("Tether");
      await twoFaUser.write("sendCrypto.addressForm.placeholder", ETHEREUM);
      await twoFaUser.write("sendCrypto.paymentForm.label", "100");
      await twoFaUser.goOn();
      await twoFaUser.acceptCommission(layout);
      // Only the network changes at first, which leaves an address that doesn't belong to Tron.
      // The app has to point out the mismatch. After the address has been replaced, the 100 USDT
      // entered at the start must still be there.
      await twoFaUser.edit("sendCrypto.confirm.network");
      await twoFaUser.press("Tron (TRC-20)");
      await twoFaUser.sees("sendCrypto.validation.Networkandaddressmismatch");
      await twoFaUser.edit("sendCrypto.confirm.to");
      await twoFaUser.write("sendCrypto.addressForm.placeholder", TRON);
      await twoFaUser.goOn();
      await twoFaUser.sees(TRON, "Tron", "100 USDT");
      await twoFaUser.goOn();
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.sees("sendCrypto.success.sendToAddressText", "Tron (TRC-20)");
    },
  );

  flow(
    "the user finds a payment in the history if the server's answer gets lost",
    async ({ twoFaUser, server, layout }) => {
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.open("send");
      await twoFaUser.press("Bitcoin");
      await twoFaUser.write("sendCrypto.addressForm.placeholder", BITCOIN);
      await twoFaUser.write("sendCrypto.paymentForm.label", "0.02");
      await twoFaUser.goOn();
      await twoFaUser.acceptCommission(layout);
      await twoFaUser.sees(BITCOIN);
      await twoFaUser.goOn();
      // Holds the answer, not the request, so the server can carry out the payment while the app
      // learns nothing about it. The app has to say that the outcome is unknown, and the history
      // then shows -0.02 BTC.
      const release = server.control.hold(CONFIRM);
      await twoFaUser.enterOneTimeCode();
      await waitForApiCall(server, CONFIRM);
      server.control.disconnect();
      release();
      await twoFaUser.sees("errors.unansweredPayment");
      await twoFaUser.followLink("com.tovrinwallet://ListHistory");
      await twoFaUser.sees("-0.02 BTC");
    },
  );

  flow(
    "the user can confirm a payment again if the first confirmation didn't reach the server",
    async ({ twoFaUser, server }) => {
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.sees("Bitcoin");
      await followPaymentLink(twoFaUser);
      await twoFaUser.goOn();
      // Here the first confirmation has no effect, in contrast to the held answer in the flow
      // above. It has to be set before the code is entered, because entering it makes the call.
      server.control.fault({ target: CONFIRM, kind: "silence" });
      await twoFaUser.enterOneTimeCode();
      await waitForApiCall(server, CONFIRM);
      server.control.disconnect();
      await twoFaUser.sees("errors.unansweredPayment");
      // Entered without continuing again from the confirmation, so the prompt has to remain open
      // after the error.
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.sees("sendCrypto.success.sendToAddressText");
    },
  );

  flow("a user without two-factor authentication can't send money", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("send");
    await fundedUser.press("ZRQ");
    await fundedUser.write("sendCrypto.addressForm.placeholder", ETHEREUM);
    await fundedUser.write("sendCrypto.paymentForm.label", "50");
    // The user gets as far as the confirmation without a warning. The refusal comes only when they
    // continue from there.
    await fundedUser.goOn();
    await fundedUser.sees(ETHEREUM);
    await fundedUser.goOn();
    await fundedUser.sees("send.enableTwoFABeforeSend");
  });

  flow(
    "a scanned QR code fills in the payment form, and appears in the list of scanned codes",
    async ({ twoFaUser }) => {
      await twoFaUser.returnAfter("minutes");
      await openScanner(twoFaUser);
      // Nothing has been typed or pressed since the scanner opened. Reading the code has to be
      // enough to leave the scanner and fill in the form.
      await twoFaUser.sees("screenTitle.sendCrypto", "2.51 ETH");
      await twoFaUser.goOn();
      await twoFaUser.sees(ETHEREUM, "0.5 ETH");
      // Cover the camera. Otherwise, the scanner would read the code again before the user can open the history.
      await twoFaUser.device.coverCamera();
      await twoFaUser.openApp();
      await openScanner(twoFaUser);
      await twoFaUser.press("qrCodeScreen.showHistory");
      await twoFaUser.sees("Ethereum / ETH", "0x11111...111111");
    },
  );

  flow(
    "a payment link fills in the payment form, or reports that the user has no wallet for the coin",
    async ({ twoFaUser }) => {
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.sees("Bitcoin");
      await followPaymentLink(twoFaUser);
      // Arrives while the confirmation for the first link is still open, so the app has to handle
      // a new link in the middle of another payment. This one has no amount, and the missing
      // wallet is reported instead of a form.
      await twoFaUser.followLink(`matic:${ETHEREUM}`);
      await twoFaUser.sees("qrScan.validation.noWallet");
      await twoFaUser.press("screenTitle.sendCrypto");
    },
  );
});
