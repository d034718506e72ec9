/*
 * Plays through a lost answer in the rendered phone layout: the connection drops while an exchange
 * is pending, the user goes back to edit, and tries again once online. The second attempt must use
 * a new quote.
 */
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../testing/renderPhoneLayout";

const QUOTE = "wallets.transactions.exchange_token.create";
const TWO_FA_SETTINGS = "accounts.totp.settings.get";
const EXCHANGE = "wallets.transactions.exchange";

it("requests a new quote if the user tries again after the answer to an exchange was lost", async () => {
  const app = await renderPhoneLayout("demo");
  const { server, network, connect, show, click, press, sees, settle, getStack } = app;
  // Calls made before the form opens are left out of the final comparison.
  const earlierCalls = server.calls().length;
  await show("PromptExchangeReceipt", { walletIdFrom: "demo-1", value: "0.01" });
  await click("exchange-submit-btn");
  const release = server.hold(EXCHANGE);
  press("Exchange");
  await settle();
  act(() => network.disconnect());
  await settle();
  expect(sees("No answer from the server. The transaction may have gone through")).toBe(true);

  press("Edit");
  await settle();
  await click("exchange-submit-btn");
  // Still offline, so no new quote can arrive and the form must stay open.
  expect(getStack()).toEqual(["Root", "PromptExchangeReceipt"]);

  release();
  await act(connect);
  await settle();
  await click("exchange-submit-btn");
  press("Exchange");
  await settle();
  expect(getStack()).toEqual(["Root", "NotifyAboutSuccessfulExchange"]);

  // The whole sequence appears twice, which shows that the second exchange didn't skip the quote
  // request.
  const calls = server.calls().slice(earlierCalls);
  expect(calls.map(({ name }) => name).filter((name) => /transaction|totp/.test(name))).toEqual([
    QUOTE,
    TWO_FA_SETTINGS,
    EXCHANGE,
    QUOTE,
    TWO_FA_SETTINGS,
    EXCHANGE,
  ]);
});
