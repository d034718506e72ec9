import { toISODateString, unwrap } from "common";
import { act } from "react";
import { expect, it } from "vitest";
import { openPhone } from "../../../testing/openPhone";

const USER = "demo2fa";

it("leads to a new price as soon as an exchange without an answer turns out not to be made", async () => {
  const { root, server, reset, settle, tick, page, getStack } = await openPhone(USER);
  const sides = { walletIdFrom: `${USER}-3`, currencyFrom: "ETH", currencyTo: "USDT" };
  const [{ token, from_amount, to_amount, rate }] = await Promise.all([
    unwrap(
      root.tovrinWalletJsonRpcClient.call("wallets.transactions.exchange_token.create", {
        from_wallet_id: sides.walletIdFrom,
        from_currency: sides.currencyFrom,
        to_currency: sides.currencyTo,
        from_amount: "0.5",
      }),
    ),
    tick(100),
  ]);
  const quote = {
    ...sides,
    token,
    valueFrom: from_amount,
    valueTo: to_amount,
    exchangeRate: rate,
    date: root.time.now(),
    isTargetValueLastChanged: false,
  };
  reset("Root", { name: "PromptOtpToExchange", params: quote });
  await settle();
  server.ignoreNext("wallets.transactions.exchange");
  const proof = { code_2fa: server.code({ account: USER }).code, utc_2fa: toISODateString(root.time.now()) };
  void root.exchangeAttempts.send(quote, proof);
  await act(() => tick(35_000));
  expect(page.textContent).toContain("It may have gone through already.");
  await act(() => tick(45_000));
  expect(getStack()).toEqual(["Root", "PromptConfirmationForExchange"]);
  expect(page.textContent).toContain("Update rate");
});
