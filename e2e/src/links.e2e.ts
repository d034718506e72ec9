/*
 * Opens the app through paths and custom-scheme links and checks which screen comes up. The flows
 * inside runInEachLayout cover missing pages and links that carry made-up payment details, while
 * the last one stands outside it and follows a redirect parameter in the browser. The order of
 * steps matters, because a link can arrive before sign-in, while the wallets are loading, or on a
 * running app.
 */
import { expect } from "vitest";
import { flow, runInEachLayout } from "./harness";

runInEachLayout(() => {
  flow(
    "a link to a missing page opens an error screen, even if the user has to sign in first",
    async ({ fundedUser }) => {
      await fundedUser.openApp("/long/gone");
      await fundedUser.signInWithGoogle();
      await fundedUser.enterPin("1234");
      await fundedUser.sees("notFound.title");
      await fundedUser.press("notFound.button");
      await fundedUser.sees("Bitcoin");
      await fundedUser.followLink("com.tovrinwallet://long/gone?again");
      await fundedUser.sees("notFound.title");
      await fundedUser.followLink("com.tovrinwallet://");
      await fundedUser.sees("Bitcoin");
    },
  );

  flow(
    "a link can't replace the user's deposit address with a stranger's",
    async ({ newUser, server, device: { page } }) => {
      // Hold the wallet list before the app starts, so that both links below arrive while the
      // user's own wallets are still unloaded.
      const release = server.control.hold("wallets.list");
      await newUser.returnAfter("minutes", "/receive/ada-1?a=TStranger&net=tron:main&c=USDT");
      // The user can't open the tab for buying until the wallet has been loaded.
      await newUser.pressAt("coin_buy_tab");
      // The press above must have no effect, so the deposit tab has to be the selected one still.
      await page.getByRole("tab", { selected: true }).and(page.getByTestId("coin_deposit_tab")).waitFor();
      await newUser.followLink("com.tovrinwallet://GeneratePayMeLink?address=TStranger&currency=USDT");
      await page
        .getByRole("button", { disabled: true })
        .and(page.getByTestId("paymelink_save_button"))
        .waitFor();
      release();
      await newUser.sees("notFound.title");
    },
  );

  flow(
    "a link with forged details opens a harmless screen instead of showing these details",
    async ({ newUser }) => {
      await newUser.returnAfter("minutes");
      await newUser.sees("Bitcoin");
      const quote = "token=T&r=1&d=1&wFrom=W1&vFrom=1&vTo=2&cTo=ETH";
      for (const [link, text] of [
        [`confirmExchange?${quote}&cFrom=call+us`, "noCrypto.Buy.Title"],
        ["limit?w=nobody&p=daily", "notFound.title"],
      ] as const) {
        await newUser.followLink(`com.tovrinwallet://${link}`);
        await newUser.sees(text);
      }
    },
  );
});

flow(
  "a link into the app can't redirect the browser to another web site",
  { tags: ["browser"] },
  async ({ newUser, device }) => {
    await newUser.returnAfter("minutes");
    const { origin } = new URL(device.page.url());
    // The parameter decodes to "//other.site", which a browser resolves to another host under the
    // current scheme. That is why the origin is read beforehand and compared at the end.
    await newUser.openApp("/closeApp?chain=%2F%2Fother.site");
    await newUser.press("no");
    await newUser.sees("Bitcoin");
    await expect.poll(() => device.page.url()).toBe(`${origin}/`);
  },
);
