import { flow, inEachLayout } from "./harness";

inEachLayout(() => {
  flow("a newcomer receives Bitcoin, and notes what for", async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    await newUser.open("receive");
    await newUser.press("Bitcoin");
    await newUser.sees("receiveCryptoScreen.warning.bitcoin.text");
    await newUser.write("receiveCryptoScreen.commentFormLabel", "from Bob");
    await newUser.press("profileSettingsScreen.saveButton");
    await newUser.sees("receiveCryptoScreen.successAddComment");
    await newUser.press("receiveCryptoScreen.walletAddressLabel");
    await newUser.sees("from Bob");
  });

  flow("Tether comes by the network that the user chooses", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("receive");
    await fundedUser.press("Tether");
    await fundedUser.press("Ethereum (ERC-20)");
    await fundedUser.press("BNB Smart Chain (BEP-20)");
    await fundedUser.press("receiveCryptoScreen.showQr");
    await fundedUser.sees("BNB Smart Chain (BEP-20)");
    await fundedUser.press("receiveCryptoScreen.copy");
    await fundedUser.sees("qrCodeHistory.onCopyMessage");
  });
});
