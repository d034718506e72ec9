import { toISODateString } from "common";
import { act } from "react";
import { expect, it } from "vitest";
import { openPhone } from "../../../testing/openPhone";

const USER = "demo2fa";

it("leads to a new price as soon as an exchange without an answer turns out not to be made", async () => {
  const { root, server, askQuote, reset, settle, tick, page, getStack } = await openPhone(USER);
  const quote = await askQuote({
    walletIdFrom: `${USER}-3`,
    currencyFrom: "ETH",
    currencyTo: "USDT",
    valueFrom: "0.5",
  });
  reset("Root", { name: "PromptOtpToExchange", params: quote });
  await settle();
  server.ignoreNext("wallets.transactions.exchange");
  const proof = { code_2fa: server.code({ account: USER }).code, utc_2fa: toISODateString(root.time.now()) };
  act(() => void root.exchangeAttempts.send(quote, proof));
  await act(() => tick(35_000));
  expect(page.textContent).toContain("It may have gone through already.");
  await act(() => tick(45_000));
  expect(getStack()).toEqual(["Root", "PromptConfirmationForExchange"]);
  expect(page.textContent).toContain("Update rate");
});
