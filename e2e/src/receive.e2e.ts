/*
 * Follows users who look up or create a deposit address, for Bitcoin and for Tether on a chosen
 * network. QR codes are decoded from the page, so the flows check what a scanner would read and
 * not just the text beside it.
 */
import { expect } from "vitest";
import { flow, readQrCode, runInEachLayout } from "./harness";

runInEachLayout(() => {
  flow(
    "a new user gets a Bitcoin address with a QR code, and adds a comment to the address",
    async ({ newUser, device }) => {
      await newUser.returnAfter("minutes");
      await newUser.open("receive");
      await newUser.press("Bitcoin");
      await newUser.sees("receiveCryptoScreen.warning.bitcoin.text");
      await newUser.write("receiveCryptoScreen.commentFormLabel", "from Bob");
      await newUser.press("profileSettingsScreen.saveButton");
      await newUser.sees("receiveCryptoScreen.successAddComment");
      // Save a second, longer comment to prove that an existing one can be changed. The address
      // list at the end must show this longer text.
      await newUser.write("receiveCryptoScreen.commentFormLabel", "from Bob, for lunch");
      await newUser.press("profileSettingsScreen.saveButton");
      await newUser.press("receiveCryptoScreen.copy");
      await newUser.press("receiveCryptoScreen.showQr");
      // The code must hold "bitcoin:" and then an address that starts with 1, 3 or bc1, followed
      // by at least 25 word characters up to the end. A suffix such as "?amount=1" would not
      // match.
      await expect.poll(() => readQrCode(device.page)).toMatch(/^bitcoin:(?=(1|3|bc1)\w{25,}$)/);
      await device.page.goBack();
      await newUser.press("receiveCryptoScreen.walletAddressLabel");
      await newUser.sees("from Bob, for lunch");
    },
  );

  flow(
    "the deposit address for Tether is on the network that the user has chosen",
    async ({ fundedUser, device, server }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.openWallet("Tether");
      await fundedUser.sees("Ethereum (ERC-20)");
      await fundedUser.press("receiveCryptoScreen.copy");
      await fundedUser.press("currencyScreen.walletAction.receiveDescription");
      await fundedUser.press("Ethereum (ERC-20)");
      await fundedUser.press("BNB Smart Chain (BEP-20)");
      await fundedUser.press("receiveCryptoScreen.showQr");
      await fundedUser.sees("BNB Smart Chain (BEP-20)");
      // Take the expected address from the sandbox. Tether has an address for each of several
      // networks, so the one whose network name starts with "bsc" is selected.
      const tether = server.control
        .wallets({ account: "demo" })
        .find(({ currency }) => currency === "USDT")
        ?.addresses.find(({ network }) => network.startsWith("bsc"));
      await expect.poll(() => readQrCode(device.page)).toBe(tether?.address);
      await fundedUser.press("receiveCryptoScreen.copy");
      await fundedUser.sees("qrCodeHistory.onCopyMessage");
    },
  );

  flow(
    "the back button doesn't return to the choice of address types once the address has been created",
    async ({ fundedUser, device, server }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("receive");
      await fundedUser.press("Bitcoin");
      await fundedUser.press("receiveCryptoScreen.walletAddressLabel");
      await fundedUser.press("receiveCryptoScreen.newButton");
      // Hold the creation of the address, so that the button stays disabled long enough to be
      // observed.
      const release = server.control.hold("wallets.addresses.create");
      await fundedUser.press("Legacy");
      await device.page.getByRole("button", { name: "Legacy", disabled: true }).waitFor();
      release();
      await fundedUser.canPress("(Legacy)");
      // One step back must lead to the list of currencies, where Polygon is offered, and skip the
      // choice of address types.
      await device.page.goBack();
      await fundedUser.canPress("Polygon");
    },
  );
});
