import { MessageRewriter } from "core/testing";
import { expect, it } from "vitest";
import { SessionHistoryBindingState } from "./screens/sessions/ListSessionHistory/SessionHistoryBindingState";
import { renderPhoneLayout } from "./testing/renderPhoneLayout";
import { simulateFilePicker } from "./testing/simulateFilePicker";

const USER = "demo2fa";

it("signs in, pays and changes settings, even if the server uses other forms than the sandbox", async () => {
  const { root, server, page, reset, settle, finish, press, click, type } = await renderPhoneLayout(
    USER,
    new MessageRewriter(),
  );
  const open = async (name: string, params?: object) => {
    reset({ name, params });
    await settle();
  };
  const choose = async (button: string) => {
    press(button);
    await settle();
  };
  const enterCode = async () => {
    type("2fa-input", server.code({ account: USER }).code);
    await settle();
  };
  const expectText = (text: string) => expect(page.textContent).toContain(text);
  const tether = root.walletStore.getWalletsByCode("USDT")[0]?.id;

  expectText("2000 USDT1.00 USD2000.00 USD");
  server.deposit({ wallet_id: `${USER}-4`, amount: "500" });
  await settle();
  expectText("2500 USDT1.00 USD2500.00 USD");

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
  await choose("Exchange");
  await choose("Exchange");
  expectText("You've exchanged");

  await open("Root", { screen: "ListHistory" });
  await choose("Tether-103 USDT15 January, 12:00Completed");
  expectText("Network fee:3 USDT");

  await open("PromptLimitUpdate", { walletId: tether, currency: "USDT", period: "daily", limit: "0" });
  type("limit-input", "700");
  await choose("Change");
  await enterCode();
  expectText("Daily: 700 USDT");

  await open("ListActiveSessions");
  await choose("14 January 2025, 00:00Signed iniPhone 15, Ios 17.3198.51.100.20 - Lisbon");
  await choose("End");
  expectText("Others13 January 2025, 00:00");
  const history = new SessionHistoryBindingState(root);
  await finish(history.refresh());
  await finish(history.onEndReached());
  expect(history.sessionHistory).toHaveLength(70);

  await open("ListAllowedIp");
  await choose("Add");
  type("name-ip-input", "Home");
  type("ip-input", "127.0.0.1");
  await choose("Add");
  await enterCode();
  await open("ListAllowedIp");
  await click("1-ip-item");
  await choose("Delete");
  await choose("Yes");
  await enterCode();
  expectText("You have no Allowed IPs.");

  const ether = server.wallets({ account: USER }).find(({ currency }) => currency === "ETH");
  await open("GeneratePayMeLink", { address: ether?.addresses[0]?.address, currency: "ETH" });
  for (const name of ["rent", "dinner"]) {
    type("paymelink_name_input", name);
    await choose("Save Link");
    expectText(`/pay/${name}`);
    await choose("Edit");
  }

  simulateFilePicker({ uri: "file:1", name: "scan.pdf", mimeType: "application/pdf", size: 3 });
  await open("IdentityVerificationUploadDocument", { type: "passport" });
  await choose("Choose file");
  await choose("Browse files");
  await choose("Delete: 15 January 2025, 12:00");
  await choose("Delete");
  expect(page.textContent).not.toContain("Uploaded files");
});
