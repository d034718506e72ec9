/*
 * Walks through buying coins, from the guided tour to the payment page and back, and through
 * making a pay-me link. The payment page is a page of its own: `openPage` returns it, the test
 * works on it with Playwright locators, and `newUser` goes on acting in the app. The tests inside
 * `runInEachLayout` run per layout, while the last two are declared outside it and run without a
 * `layout` of their own.
 */
import { flow, runInEachLayout } from "./harness";

const REFUSED_CARD = "4000 0000 0000 0002";

runInEachLayout(() => {
  flow("the tour guides a new user to the form for buying coins", async ({ newUser, device }) => {
    await newUser.openApp();
    await newUser.signInWithGoogle();
    await newUser.press("congratulationsScreen.start");
    await newUser.createPin("2580");
    await newUser.pressAt("buy-tutorial-step-1-target");
    await newUser.sees("tutorial.step2.title");
    // A trial click makes Playwright check that the button can be clicked, without clicking it.
    // The tour therefore stays open for the steps below.
    await device.page.getByTestId("step-2-btn-close").click({ trial: true });
    await newUser.press("Tether");
    await newUser.pressAt("buy-tutorial-step-3-target");
    await newUser.write("receiveCryptoScreen.fiat.amount", "20");
    await newUser.canPress("nextButton");
  });

  flow(
    "a new user buys Tether after the bank has rejected their first card",
    async ({ newUser, device, layout }) => {
      await newUser.returnAfter("minutes");
      await newUser.open("receive");
      await newUser.press("buyButton");
      // Switches to the other layout and back while nothing is filled in yet. In the phone run
      // this goes from phone to wide to phone, so the remaining steps meet the layout they started
      // with.
      await device.resize(layout === "phone" ? "wide" : "phone");
      await device.resize(layout);
      await newUser.press("Tether");
      // An amount of 1 has to bring up the limits error, and 20 has to clear the way in the same
      // form, without opening it anew.
      await newUser.write("receiveCryptoScreen.fiat.amount", "1");
      await newUser.press("nextButton");
      await newUser.sees("error.buyCrypto.Limits");
      await newUser.write("receiveCryptoScreen.fiat.amount", "20");
      await newUser.press("Tron (TRC-20)");
      await newUser.press("BNB Smart Chain (BEP-20)");
      await newUser.sees("BNB Smart Chain (BEP-20)", "nextButton");
      // This time the amount and the network are already chosen. The button must stay usable in
      // the other layout too, which shows that the form survives the change.
      await device.resize(layout === "phone" ? "wide" : "phone");
      await newUser.canPress("nextButton");
      await device.resize(layout);
      const provider = await newUser.openPage("nextButton");
      await provider.getByLabel("Card").fill(REFUSED_CARD);
      await provider.getByRole("button", { name: "Pay" }).click();
      await provider.getByText("The bank refuses this card.").waitFor();
      // The card field isn't filled in again, so this second attempt uses the same card. The
      // refusal has to hold for the first attempt only.
      await provider.getByRole("button", { name: "Pay" }).click();
      await provider.getByText("is in your wallet").waitFor();
      await newUser.closePage(provider);
      await newUser.sees("buyCrypto.backMessage.title");
      await newUser.press("buyCrypto.backMessage.button");
      await newUser.sees("20 USDT");
    },
  );

  flow("the user creates a pay-me link, renames it and copies it", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("receive");
    await fundedUser.press("Ethereum");
    await fundedUser.press("generatePayMeLink.screenTitle");
    await fundedUser.write("generatePayMeLink.name.placeholder", "rent2027");
    await fundedUser.press("generatePayMeLink.button");
    // Renaming goes through the same field and button as creating, so only the name differs:
    // rent2027 becomes rent2028.
    await fundedUser.press("editPayMeLink.button");
    await fundedUser.write("generatePayMeLink.name.placeholder", "rent2028");
    await fundedUser.press("generatePayMeLink.button");
    await fundedUser.press("receiveCryptoScreen.copy");
    await fundedUser.sees("copied");
  });
});

flow(
  "each purchase opens its own payment page, even if the page of the previous purchase is still open",
  async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    for (const amount of ["20", "30"]) {
      await newUser.open("receive");
      await newUser.press("buyButton");
      await newUser.press("Tether");
      await newUser.write("receiveCryptoScreen.fiat.amount", amount);
      const provider = await newUser.openPage("nextButton");
      // Matches on the amount as well as the field. In the second round a page left over from the
      // first still holds 20, so the wait for 30 would time out on it.
      await provider.locator(`[name=amount][value="${amount}"]`).waitFor();
      // Goes back without closing the payment page, unlike the test above that uses `closePage`.
      // The second round depends on the first page still being open.
      await newUser.returnToApp();
      await newUser.press("buyCrypto.backMessage.button");
    }
  },
);

flow(
  "the user can scroll an error message that doesn't fit on the screen",
  async ({ newUser, server, device: { page } }) => {
    const error = { code: 7002 };
    // Has to be set before `nextButton` is pressed, since that press leads to the error shown
    // below.
    server.control.fault({ target: "wallets.deposit.create_link", kind: "error", error });
    await newUser.returnAfter("minutes");
    await newUser.open("receive");
    await newUser.press("buyButton");
    await newUser.press("Tether");
    await newUser.write("receiveCryptoScreen.fiat.amount", "20");
    await newUser.press("nextButton");
    await newUser.sees("buyCrypto.errorDeposit.title");
    // Shrinks the window only once the error is showing, so that the form is filled in at the
    // usual height. At 380 pixels the support button has to be reached by scrolling.
    await page.setViewportSize({ width: 390, height: 380 });
    await newUser.canPress("contactSupport");
  },
);
