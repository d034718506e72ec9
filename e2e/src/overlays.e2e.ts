/*
 * Covers what may appear on top of the app: adverts, a network warning, a loading error and an
 * update notice. Most flows set up the sandbox before the app starts, while two push an advert
 * into the running app as a server event. createAdvert builds the test data, and
 * closeAdvertWithBackButton is shared by the flows that dismiss an advert with the back button.
 */
import type { Advert } from "api";
import type { Sandbox } from "sandbox";
import { expect } from "vitest";
import { flow, runInEachLayout, runInLayout, type User } from "./harness";

/**
 * A data URL spares the adverts a network request. The SVG must be encoded, because the "#" in its
 * colour would otherwise begin the URL's fragment.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 2"><path fill="#4285F4" d="M0 0h3v2H0z"/></svg>')}`;

/**
 * The title doubles as the ID, so adverts in one list need different titles. Fields in change are
 * spread last and replace the defaults, as options does in the first flow.
 */
function createAdvert(spot: Advert["spot"], title: string, change: Partial<Advert> = {}): Advert {
  const pictures = { m: PICTURE };
  const actions = [
    { title: "Later" },
    { title: "Look", link: "com.tovrinwallet://cryptoToReceive", icon: PICTURE },
  ];
  return {
    id: title,
    spot,
    type: "mobile",
    title,
    body: "",
    image: pictures,
    icon: pictures,
    actions,
    ...change,
  };
}

async function closeAdvertWithBackButton(user: User, server: Sandbox, spot: Advert["spot"]): Promise<void> {
  server.control.config({ adverts: [createAdvert(spot, "Friends get more")] });
  await user.returnAfter("minutes");
  // Wait until "Later" can be pressed. Until then, the sign-in may still cover the advert, and the back button wouldn't
  // close the advert.
  await user.canPress("Later");
  await user.device.page.keyboard.press("Escape");
  await user.seesNoMore("Friends get more");
}

runInEachLayout(() => {
  flow(
    "the next advert appears a few seconds after the user has closed the first one",
    async ({ fundedUser, layout, server }) => {
      const device = layout === "phone" ? "mobile" : "desktop";
      const options = { close_time: 3 };
      // "In the app" comes first in this list, yet the flow expects "Everything is new" first, so
      // the order on screen doesn't follow the order here.
      server.control.config({
        adverts: [
          createAdvert(`install_native_${device}`, "In the app", { options }),
          createAdvert(`splash_${device}`, "Everything is new"),
        ],
      });
      await fundedUser.returnAfter("minutes");
      await fundedUser.sees("Everything is new");
      await fundedUser.press("Later");
      await fundedUser.seesNoMore("Everything is new");
      await fundedUser.sees("In the app");
      // "Look" carries a link to cryptoToReceive, so the press must both close the advert and open
      // a screen that lists Ethereum.
      await fundedUser.press("Look");
      await fundedUser.seesNoMore("In the app");
      await fundedUser.sees("Ethereum");
    },
  );

  flow("the back button closes an advert", async ({ fundedUser, layout, server }) => {
    const device = layout === "phone" ? "mobile" : "desktop";
    await closeAdvertWithBackButton(fundedUser, server, `new_modal_${device}`);
  });

  flow(
    "the user can still open other screens if the wallets repeatedly fail to load",
    async ({ fundedUser, device: { page }, server }) => {
      // Three failures outlast a single retry by the user. The refresh dialog must still go away
      // and let the history open, and the wallets must load in the end.
      server.control.fault({ target: "wallets.list", kind: "error", times: 3 });
      await fundedUser.returnAfter("minutes");
      await fundedUser.press("modalRefresh.button");
      await fundedUser.seesNoMore("modalRefresh.button");
      await fundedUser.open("history");
      await page.getByTestId("history-1-item").waitFor();
      await fundedUser.open("wallets");
      await fundedUser.sees("Ethereum");
    },
  );

  flow("an advert appears as soon as the server sends it", async ({ fundedUser, server }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.sees("Bitcoin");
    // The asterisks are Markdown for bold text, so the advert should show the word "free" as
    // formatted text.
    const data = createAdvert("splash_mobile", "The card is here", { body: "It is **free**." });
    server.control.event({ account: "demo", event: { type: "push_advert", data } });
    await fundedUser.sees("The card is here", "free");
    await fundedUser.press("Later");
    await fundedUser.seesNoMore("The card is here");
  });

  flow(
    "a warning about a slow network doesn't appear again after the user has closed it",
    async ({ fundedUser, device, server }) => {
      const write = (text: string) => ({ en: text, de: text });
      const status_message = { title: write("Bitcoin is slow"), btnText: write("Understood") };
      server.control.config({ networks: [{ wallet_network: "bitcoin:main", status_message }] });
      await fundedUser.returnAfter("minutes");
      // The first round has to dismiss the warning. The second round presses nothing, so a warning
      // that came back would block the copy button and fail the flow.
      for (const isWarned of [true, false]) {
        await fundedUser.open("receive");
        await fundedUser.press("Bitcoin");
        if (isWarned) {
          await fundedUser.press("Understood");
        }
        // Make sure that the warning isn't visible, because it would cover this button.
        await fundedUser.canPress("receiveCryptoScreen.copy");
        await device.page.goBack();
      }
    },
  );

  flow("the app suggests an update only once, even after a restart", async ({ fundedUser, device }) => {
    // The stored version has to be in place before the app starts, so that the app finds it on its
    // first check.
    await device.storePreferences({ storeVersion: "9.0.0" });
    await fundedUser.returnAfter("minutes");
    await fundedUser.sees("updateAppScreen.soft.title");
    await fundedUser.press("updateAppScreen.btn");
    await fundedUser.seesNoMore("updateAppScreen.soft.title");
    await fundedUser.press("OK");
    await device.page.reload();
    // Wait for the wallets before looking for the notice. On a page that is still loading, the
    // notice would be absent anyway and the check would prove nothing.
    await fundedUser.sees("Bitcoin");
    await fundedUser.seesNoMore("updateAppScreen.soft.title");
  });
});

flow("the back button closes the advert for Telegram in the phone layout", async ({ fundedUser, server }) => {
  await closeAdvertWithBackButton(fundedUser, server, "install_telegram_mobile");
});

runInLayout("wide", () => {
  flow("the wide layout doesn't show the advert for Telegram", async ({ fundedUser, server }) => {
    const adverts = [
      createAdvert("install_telegram_mobile", "On phones"),
      createAdvert("new_modal_desktop", "Everywhere"),
    ];
    server.control.config({ adverts });
    await fundedUser.returnAfter("minutes");
    // Seeing the other advert first shows that adverts have been delivered, which gives the
    // absence of the Telegram one a meaning.
    await fundedUser.sees("Everywhere");
    await fundedUser.seesNoMore("On phones");
  });
});

flow(
  "the user can continue typing after closing an advert",
  { tags: ["browser"] },
  async ({ fundedUser, device: { page }, server }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("receive");
    await fundedUser.write("currencySelectionScreen.searchPlaceholder", "bit");
    const data = createAdvert("splash_mobile", "The card is here");
    server.control.event({ account: "demo", event: { type: "push_advert", data } });
    await fundedUser.press("Later");
    // pressSequentially would focus a field by itself, so the ":focus" condition is the real
    // check: it matches a text box only if closing the advert gave the focus back. The typed
    // "coin" then continues "bit" to "bitcoin".
    const field = page.getByRole("textbox").and(page.locator(":focus"));
    await field.pressSequentially("coin");
    expect(await field.inputValue()).toBe("bitcoin");
  },
);
