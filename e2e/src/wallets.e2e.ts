import { flow, inEachLook } from "./harness";

inEachLook(() => {
  flow("a deposit shows as soon as it arrives", async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    await newUser.sees("0 BTC");
    newUser.receive("0.5", "BTC");
    await newUser.sees("0.5 BTC", "32000.00 USD");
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
});
