/*
 * Renders the app's navigation with its overlays against a test server, and checks which overlays
 * the user sees and how they close. `openApp` prepares the server, signs in and renders. The tests
 * then press buttons, push server events or change the connection, and call `settle` before they
 * look at the result. Adverts and warnings are recognized by their texts, so these must differ
 * within a test.
 */
import type { Advert, BlockchainNetwork } from "api";
import type { Root } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { AccessibilityInfo } from "react-native";
import { expect, it, vi } from "vitest";
import { NavigationRoot } from "..";
import { renderAndSettle } from "../testing/renderAndSettle";
import { UpdateAppChecker } from "./UpdateApp";

/** Opens the app's screens and their overlays for a user who has signed in. */
async function openApp(adverts: Partial<Advert>[] = [], networks?: BlockchainNetwork[]) {
  // The server gets its adverts and networks before the user signs in and the screens are
  // rendered, so the first render can already work with them. The cast lets tests send incomplete
  // adverts.
  const app = await createTestRoot();
  app.server.config({ adverts: adverts as Advert[], networks });
  await app.signIn("empty");
  const rendered = await renderAndSettle(app, <NavigationRoot />);
  return {
    ...rendered,
    // Sends the advert as an event for the account that `openApp` has signed in. Both must use the
    // same account name.
    push: (advert: Partial<Advert>) =>
      act(() =>
        app.server.event({ account: "empty", event: { type: "push_advert", data: advert as Advert } }),
      ),
  };
}

const LINK = "https://shop.example/";
const splash = { id: "1", spot: "splash_mobile", title: "Splash", body: "", image: {}, icon: {} } as const;
/**
 * Has its own id and title, so that it counts as a second advert and can be told apart from the
 * splash on the screen.
 */
const install = { ...splash, id: "2", spot: "install_native_mobile", title: "Install" } as const;

it("shows only one advert at a time, and waits before it shows the next one", async () => {
  const { device, press, root, settle, sees } = await openApp([
    { ...install, options: { close_time: 60 } },
    { ...splash, actions: [{ title: "Look", link: LINK }], options: { close_time: 600 } },
    { ...splash, id: "3", spot: "splash_desktop", title: "Wide" },
  ]);
  expect(["Splash", "Install", "Wide"].map(sees)).toEqual([true, false, false]);
  // The second press comes before the app has settled. The link must still be opened only once.
  press("Look");
  press("Look");
  await settle();
  expect([["Splash", "Install"].map(sees), device.openedUrls]).toEqual([[false, false], [LINK]]);
  // "Wide" is ready in the state although it isn't on the screen. Without this check, the test
  // could pass merely because the advert had never arrived.
  expect(root.adVisibilityState.splashDesktop.adToDisplay?.title).toBe("Wide");
  // "Install" has to appear after this minute, even though the advert that was just closed has a
  // much longer `close_time`.
  await settle(60_000);
  expect(["Splash", "Install"].map(sees)).toEqual([false, true]);
});

it('opens the e-mail setting instead of a link when the user presses "Add e-mail" in an advert', async () => {
  const { device, press, root, settle, sees } = await openApp([
    {
      ...install,
      spot: "install_telegram_mobile",
      actions: [{ title: "Add e-mail", link: LINK, action: "link_email" }],
    },
  ]);
  const routes: unknown[] = [];
  const { ref } = root.smallNavigationContainerBinding;
  if (ref) {
    // Records the routes instead of navigating, so the test can compare the exact target.
    ref.resetRoot = (state) => void routes.push(state?.routes);
  }
  press("Add e-mail");
  await settle();
  expect(routes).toEqual([[{ name: "ShowProfile", params: { target: "email" } }]]);
  // The action has a link too, but `link_email` takes precedence: the advert closes and no link is
  // opened.
  expect([sees("Install"), device.openedUrls]).toEqual([false, []]);
});

it("closes an advert when the user presses any of the advert's buttons or signs out", async () => {
  const { device, press, push, root, settle, sees } = await openApp();
  const actions = [{ title: "Look", link: LINK }, { title: "No" }];
  // Makes the device refuse links, so the round with "Look" also covers an advert whose link can't
  // be opened. It has to close like the others.
  device.externalLocation.open = async () => ({ success: false, left: { kind: "UNKNOWN_ERROR" } });
  // "Look" has a link, "No" has none, and "Close" isn't one of the advert's actions. Every round
  // pushes the same advert again, so a closed advert must be able to come back.
  for (const button of ["Look", "No", "Close"]) {
    await push({ ...splash, title: "News", body: "For **you**", actions });
    // The body is found without its asterisks, which shows that it was rendered as Markdown.
    expect(["News", "For you"].map(sees)).toEqual([true, true]);
    press(button);
    await settle();
    expect(sees("News")).toBe(false);
  }
  await push({ ...splash, title: "News" });
  await act(() => root.authClient.signOut());
  await settle();
  expect(sees("News")).toBe(false);
});

it("hides the update prompt while the user signs in, and shows it again afterwards", async () => {
  const app = await createTestRoot();
  // Has to be set before rendering, because `UpdateAppChecker` checks only once, as soon as the
  // user interface is ready.
  app.device.updates.isUpdateNeeded = async () => true;
  await app.signIn("empty");
  const { settle, sees } = await renderAndSettle(
    app,
    <>
      <NavigationRoot />
      <UpdateAppChecker />
    </>,
  );
  expect(sees("Update Available")).toBe(true);
  await act(() => app.root.authClient.signOut());
  await settle();
  expect(sees("Update Available")).toBe(false);
  // Signing in again doesn't start another check. The prompt returns because signing out only hid
  // it and the store's flag is still set.
  await act(() => app.signIn("empty"));
  await settle();
  expect(sees("Update Available")).toBe(true);
});

it("announces a lost connection to screen readers even if a dialog is open", async () => {
  const { connect, network, push, settle } = await openApp();
  const announce = vi.spyOn(AccessibilityInfo, "announceForAccessibility");
  const goOffline = async () => {
    act(() => network.disconnect());
    // Longer than the 2000 milliseconds that `OfflineNotice` waits before it appears.
    await settle(3000);
    await settle();
  };
  await goOffline();
  // Without a dialog, the notice passes no title to `useAnnounceOnMount`, so nothing may be
  // announced.
  expect(announce).not.toHaveBeenCalled();
  // The connection has to come back first. The notice only announces its title when it mounts, so
  // the second loss needs a new notice.
  await act(connect);
  await push({ ...splash, title: "News" });
  await goOffline();
  expect(announce.mock.calls).toEqual([["No Internet Connection"]]);
});

it("lets the user go back to the previous screen after an advert has opened another one", async () => {
  const { press, pressBack, push, root, settle } = await openApp();
  const { ref } = root.smallNavigationContainerBinding;
  const getStack = () => ref?.getRootState()?.routes.map(({ name }) => name);
  // Puts a screen above "Root", so the test can tell whether the advert's link adds a screen on
  // top or replaces the current one.
  act(() => ref?.navigate("PromptFeedback", { rating: 3 }));
  await push({ ...splash, actions: [{ title: "Look", link: "com.tovrinwallet://buyCrypto" }] });
  press("Look");
  await settle();
  expect(getStack()).toEqual(["Root", "PromptFeedback", "PromptBuyCrypto"]);
  pressBack();
  expect(getStack()).toEqual(["Root", "PromptFeedback"]);
});

// The rows lack a title, contain an empty action, have a title only in French, hold a number as
// the image, or name an unknown spot. The casts get these values past the type checker.
it.each<Partial<Advert>>([
  { id: "1", spot: "splash_mobile" },
  { id: "1", spot: "new_modal_mobile", actions: [{}] as Advert["actions"] },
  { id: "1", spot: "install_native_mobile", title: { fr: "Texte" }, icon: undefined },
  { id: "1", spot: "install_telegram_mobile", image: 5 as never, icon: { m: "" } },
  { id: "1", spot: "elsewhere" as never },
])("keeps working if an advert lacks most of its data: %j", async (advert) => {
  const { find, push } = await openApp([advert]);
  // The same advert arrives a second time as a pushed event, because adverts from the
  // configuration and pushed ones are shown by different components.
  await push(advert);
  // The button belongs to the screen below the overlays. If rendering had failed, it would be
  // gone.
  expect(find("list_wallets_btn")).toBeDefined();
});

/**
 * Opens the screen that shows an address by setting the navigation state directly.
 * `addressNetwork` has to equal the `wallet_network` of the tests' networks, or their warnings
 * wouldn't concern this screen.
 */
const showAddress = (root: Root) =>
  act(() =>
    root.navigationContainerState.setState([
      {
        route: {
          kind: "SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE",
          params: { walletId: "1", address: "2", addressCurrency: "BTC", addressNetwork: "bitcoin:main" },
        },
      },
    ]),
  );

it("closes the overlay on top when the user presses back, even if the one below it opened later", async () => {
  const title = { en: "Slow" };
  const { root, push, pressBack, sees, settle } = await openApp(
    [],
    [{ wallet_network: "bitcoin:main", status_message: { title } }],
  );
  showAddress(root);
  await settle();
  await push({ ...splash, title: "News" });
  // Each row says whether "News" and "Slow" are visible after one more press. The first press
  // closes the network warning and leaves the advert, although the advert was pushed last. The
  // second press closes the advert.
  for (const seen of [
    [true, false],
    [false, false],
  ]) {
    pressBack();
    await settle();
    expect(["News", "Slow"].map(sees)).toEqual(seen);
  }
});

// The texts in the last column must all appear in the dialog. An empty list means that no dialog
// may open. In the last row, the title exists only in Russian and the picture has no address, so
// nothing is left to show.
it.each([
  ["an empty message", {}, []],
  ["texts but no picture", { title: { en: "Slow" }, btnText: { en: "Fine" } }, ["Slow", "Fine"]],
  ["texts in other languages only", { title: { ru: "Медленно" }, img: {} }, []],
])(
  "shows a network warning only if it has content in the user's language: %s",
  async (_, status_message, texts) => {
    const { root, page, settle } = await openApp([], [{ wallet_network: "bitcoin:main", status_message }]);
    showAddress(root);
    await settle();
    const dialog = page.querySelector("[role=dialog]");
    // Comparing lists shows which text is missing if the test fails. For an empty list this check
    // passes in any case, so the next one has to prove that there is no dialog.
    expect(texts.map((text) => dialog?.textContent?.includes(text))).toEqual(texts.map(() => true));
    expect(dialog === null).toBe(texts.length === 0);
  },
);
