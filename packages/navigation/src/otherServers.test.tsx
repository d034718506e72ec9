/*
 * Drives the phone layout end to end against a simulated server whose messages pass through a
 * `MessageRewriter`, to show that screens and list states cope with numbers where text is
 * expected. Each test calls `signIn`, which renders a fresh app and adds helpers to it. `open`
 * jumps straight to a screen, while `choose` presses a button and `enterCode` fills in the 2FA
 * code. All three wait for the app to settle, so the assertion that follows sees the finished
 * result. Checks read the text of the page, the server's own records, or, for long lists, the
 * state objects directly.
 */
import type { OpaqueId } from "api";
import { typeInto } from "common/testing";
import { MessageRewriter } from "core/testing";
import { describe, expect, it } from "vitest";
import { HistoryState } from "./screens/history/ListHistory/HistoryState";
import { NotificationsState } from "./screens/menu/ListNotifications/NotificationsState";
import { SessionHistoryBindingState } from "./screens/sessions/ListSessionHistory/SessionHistoryBindingState";
import { renderPhoneLayout } from "./testing/renderPhoneLayout";
import { simulateFilePicker } from "./testing/simulateFilePicker";

const USER = "demo2fa";

/**
 * The wallet id in `tether` is read once, right after sign-in, and is undefined for an account
 * without a USDT wallet. The code in `enterCode` is generated for `USER` whichever user is signed
 * in, so it suits only tests that sign in with the default account.
 */
async function signIn(user = USER) {
  const app = await renderPhoneLayout(user, new MessageRewriter());
  const { root, server, page, reset, settle, press, type } = app;
  return {
    ...app,
    tether: root.walletStore.getWalletsByCode("USDT")[0]?.id,
    async open(name: string, params?: object) {
      reset({ name, params });
      await settle();
    },
    async choose(button: string) {
      press(button);
      await settle();
    },
    async enterCode() {
      type("2fa-input", server.code({ account: USER }).code);
      await settle();
    },
    expectText: (text: string) => expect(page.textContent).toContain(text),
  };
}

describe("with a server that sends numbers instead of text, the user", () => {
  it("sees their wallets, receives money and hides a wallet", async () => {
    const { root, server, page, settle, expectText } = await signIn();
    expectText("2000 USDT1.00 USD2000.00 USD");
    // The deposit of 500 goes to the USDT wallet: its balance rises from 2000 to 2500, and at a
    // rate of 1.00 USD its value follows to 2500.00 USD.
    server.deposit({ wallet_id: `${USER}-4`, amount: "500" });
    await settle();
    expectText("2500 USDT1.00 USD2500.00 USD");

    // Toncoin must be visible first, or its absence after hiding would prove nothing.
    expectText("Toncoin");
    void root.walletsState.hideWallet(root.walletStore.getWalletsByCode("TON")[0]?.id ?? "");
    await settle();
    expect(page.textContent).not.toContain("Toncoin");
  });

  it("sees the address of a new Bitcoin wallet", async () => {
    const { click, choose, expectText } = await signIn("ada");
    await click("receive_btn");
    await choose("Bitcoin0 BTC");
    expectText("To top up your wallet, copy this address");
  });

  it("creates an address and describes it", async () => {
    const { server, tether, page, open, choose, expectText } = await signIn();
    await open("PromptInputNetwork", { walletId: tether });
    await choose("Tron (TRC-20)");
    expectText("choose only the Tron network");
    typeInto(page.querySelector("input"), "Savings");
    await choose("Save");
    const wallet = server.wallets({ account: USER }).find(({ currency }) => currency === "USDT");
    // The new address is expected at the end of the wallet's list, so `at(-1)` picks it even if
    // the wallet had addresses before.
    expect(wallet?.addresses.at(-1)).toMatchObject({ network: "tron:main", description: "Savings" });
  });

  it("sends and exchanges money, and finds the payments in the history", async () => {
    const { server, tether, open, choose, enterCode, expectText } = await signIn();
    // The fee of 3 that the test sends with lies between the two configured values, 2.5 and 4.
    server.config({ fees: [{ currency: "USDT", network: "ethereum:main", fees: ["2.5", "4"] }] });
    await open("PromptConfirmationToSendCrypto", {
      walletId: tether,
      currency: "USDT",
      addressCurrency: "USDT",
      addressNetwork: "ethereum:main",
      addressTo: `0x${"1".repeat(40)}`,
      amount: "100",
      fee: "3",
    });
    await choose("Send");
    await enterCode();
    expectText("Sent successfully 100 USDT");

    await open("PromptExchangeReceipt", { walletIdFrom: tether, currencyTo: "ETH", value: "64" });
    // The same label is pressed twice with a settle in between, and success is expected only after
    // the second press.
    await choose("Exchange");
    await choose("Exchange");
    expectText("You've exchanged");

    await open("Root", { screen: "ListHistory" });
    // The history shows the amount and the fee as one sum: 100 sent plus a fee of 3 gives -103
    // USDT. Labels are the texts of a row run together without separators.
    await choose("Tether-103 USDT15 January, 12:00Completed");
    expectText("Network fee:3 USDT");
    await choose("Create statement");
    expectText("Your statement is ready");
  });

  it("changes limits, sessions and IP addresses", async () => {
    const { page, tether, open, choose, click, enterCode, type, expectText } = await signIn();
    await open("PromptLimitUpdate", { walletId: tether, currency: "USDT", period: "daily", limit: "0" });
    type("limit-input", "700");
    await choose("Change");
    await enterCode();
    expectText("Daily: 700 USDT");
    await open("ShowLimit", { walletId: tether, period: "daily" });
    // Disabling doesn't remove the limit at once: the page still reports 700 USDT, now as a
    // changed limit. That is why the next visit offers "Don't disable", which brings back the
    // plain "Daily: 700 USDT".
    await choose("Disable");
    await choose("Yes");
    await enterCode();
    expectText("Limit was changedDaily: 700 USDT");
    await open("ShowLimit", { walletId: tether, period: "daily" });
    await choose("Don't disable");
    await choose("Yes");
    await enterCode();
    expectText("TetherDaily: 700 USDT");

    await open("ListActiveSessions");
    await choose("14 January 2025, 00:00Signed iniPhone 15, Ios 17.3198.51.100.20 - Lisbon");
    await choose("End");
    // The session of 13 January now comes directly after the heading, so the ended one of 14
    // January no longer stands there.
    expectText("Others13 January 2025, 00:00");

    await open("ListAllowedIp");
    await choose("Add");
    type("name-ip-input", "Home");
    type("ip-input", "127.0.0.1");
    await choose("Add");
    await enterCode();
    await open("ListAllowedIp");
    await click("1-ip-item");
    // Looking the field up by its current value also proves that the name "Home" was saved.
    typeInto(page.querySelector("[value=Home]"), "Office");
    await choose("Save");
    await enterCode();
    expectText("Office");
    await click("1-ip-item");
    await choose("Delete");
    await choose("Yes");
    await enterCode();
    expectText("You have no Allowed IPs.");
  });

  it("changes a pay-me link and their name, and deletes a document", async () => {
    const { root, page, open, choose, click, type, expectText } = await signIn();
    const { address } = root.walletStore.getWalletsByCode("ETH")[0]?.addresses[0] ?? {};
    await open("GeneratePayMeLink", { address, currency: "ETH" });
    // The first pass creates the link. "Edit" then brings back the form, so the second pass
    // renames it from "rent" to "dinner".
    for (const name of ["rent", "dinner"]) {
      type("paymelink_name_input", name);
      await choose("Save Link");
      expectText(`/pay/${name}`);
      await choose("Edit");
    }

    // The second pass enters a name when one is already stored, so it checks that "Beth" replaces
    // "Ann".
    for (const name of ["Ann", "Beth"]) {
      await open("PromptNameAndBirthdate");
      type("verif_first_name_input", name);
      type("verif_last_name_input", "Smith");
      type("verif_birth_date_input", "2000-01-31");
      await click("pers_info_next_btn");
      await open("ListPersonalData");
      expectText(`${name} Smith`);
    }

    // The simulated picker has to be in place before "Browse files" is pressed. The later "Delete"
    // with a date picks the document, and the plain "Delete" confirms.
    simulateFilePicker({ uri: "file:1", name: "scan.pdf", mimeType: "application/pdf", size: 3 });
    await open("IdentityVerificationUploadDocument", { type: "passport" });
    await choose("Choose file");
    await choose("Browse files");
    await choose("Delete: 15 January 2025, 12:00");
    await choose("Delete");
    expect(page.textContent).not.toContain("Uploaded files");
  });

  it("sees empty lists in a new account", async () => {
    const { open, expectText } = await signIn("empty");
    expectText("Start by adding crypto");
    await open("Root", { screen: "ListHistory" });
    expectText("You didn't have any operations");
    await open("ListLimits");
    expectText("Start by depositing wallet");
  });

  it("loads long lists completely", async () => {
    const { root, finish } = await signIn();
    const sessions = new SessionHistoryBindingState(root);
    const notifications = new NotificationsState(root);
    const transactions = new HistoryState(root, {});
    // One refresh and one call of `onEndReached` must be enough to load each list to its end.
    for (const list of [sessions, notifications, transactions]) {
      await finish<unknown>(list.refresh());
      await finish<unknown>(list.onEndReached());
    }
    // Counts distinct ids, so an item that two pages both deliver can't hide a missing one: 40
    // rows with one repeated id count as 39. A list that is still undefined counts as 0.
    const count = (items?: { id: OpaqueId }[]) => new Set(items?.map(({ id }) => id)).size;
    expect(count(sessions.sessionHistory)).toBe(70);
    expect(count(notifications.getNotificationItems())).toBe(31);
    expect(count(transactions.getHistoryItems())).toBe(40);
  });
});
