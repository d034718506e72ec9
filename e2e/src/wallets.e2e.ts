import { flow, inEachLayout } from "./harness";

inEachLayout(() => {
  flow("deposits show as they arrive, and in the total", async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    await newUser.sees("0 BTC", "0 ETH");
    newUser.receive("0.5", "BTC");
    await newUser.sees("0.5 BTC", "32000.00 USD");
    newUser.receive("1", "ETH");
    await newUser.sees("1 ETH", "3200.00 USD", "35200.00 USD");
  });

  flow("a wallet that the user hides stays away", async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    await newUser.hideWallet("Ethereum");
    await newUser.seesNoMore("Ethereum");
    await newUser.openApp();
    await newUser.sees("Bitcoin");
    await newUser.seesNoMore("Ethereum");
  });

  flow("the user may see the wallets with funds alone", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.sees("Toncoin");
    await fundedUser.press("coinFilter.All");
    await fundedUser.press("coinFilter.withFunds");
    await fundedUser.seesNoMore("Toncoin");
    await fundedUser.openApp();
    await fundedUser.sees("Tether");
    await fundedUser.seesNoMore("Toncoin");
  });

  flow("a wallet shows how its rate moved, and leads to all that can be done", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.openWallet("Ethereum");
    await fundedUser.press("currencyScreen.tab.year");
    await fundedUser.press("receiveCryptoScreen.copy");
    await fundedUser.sees("copied");
    await fundedUser.press("currencyScreen.walletAction.sendDescription");
    await fundedUser.sees("sendCrypto.addressForm.labelWithNetwork", "2.51 ETH");
  });
});
