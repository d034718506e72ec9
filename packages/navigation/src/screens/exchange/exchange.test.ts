/*
 * Tests the exchange form's state against a test server, without rendering any screens. Most tests
 * go through `openForm`, which signs in, loads wallets and currencies and returns a form together
 * with helpers to open more forms, wait and submit. The server's rates, delays and failures are
 * then changed while the form is open, and the form's public fields are compared with what the
 * user should see. The last test needs no server: it checks the function that applies a picked
 * currency to the form's parameters.
 */
import { toFiniteBigNumber, unwrap } from "common";
import type { ExchangeQuote } from "core";
import { createSeededRandom, createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { applyPickedCurrency } from "./PromptCryptoToExchange/applyPickedCurrency";
import {
  ExchangeFormBindingState,
  type ExchangeParams,
} from "./PromptExchangeReceipt/ExchangeFormBindingState";

const QUOTE = "wallets.transactions.exchange_token.create";
const EXCHANGE = "wallets.transactions.exchange";

/**
 * Signs in and waits for wallets and currencies before opening the form, because `getWallet` reads
 * the wallet store. The returned form has had 2000 ms to settle, whereas forms made later with
 * `open` have not, so tests can also check their initial state.
 */
async function openForm(params: Partial<ExchangeParams> = {}) {
  const app = await createTestRoot();
  const { root, tick, finish } = app;
  await app.signIn("demo");
  await finish(
    Promise.all([root.walletStore.refreshWallets(), root.currencyStore.refreshCryptoCurrencies()]),
  );
  // Takes the first wallet of this currency that holds money, or an empty string if there is none.
  const getWallet = (code: string) =>
    root.walletStore.getWallets()?.find(({ currency, total }) => currency === code && Number(total) > 0)
      ?.id ?? "";
  const open = (next: Partial<ExchangeParams>) => {
    // The source is a BTC wallet unless `next` names another one.
    const form = new ExchangeFormBindingState(root, { walletIdFrom: getWallet("BTC"), ...next });
    const close = form.subscribe();
    // Not awaited, so the caller gets the form while its first requests are still running.
    void form.refresh();
    return { form, close };
  };
  const { form } = open(params);
  await tick(2000);
  // Throws if the form yields no quote, with the form's error in the message. Tests that expect a
  // refusal call `form.submit()` directly.
  const submit = async (): Promise<ExchangeQuote> => {
    const quote = await finish(form.submit(), 3000);
    if (!quote) {
      throw new Error(`There is no quote to confirm: ${form.error}`);
    }
    return quote;
  };
  return { ...app, form, open, getWallet, submit };
}

it("exchanges exactly the amounts that the user has confirmed, even if quotes arrive out of order", async () => {
  const { root, server, form, tick, finish, getWallet, submit } = await openForm();
  // The fixed seed repeats the same sequence of steps, amounts and delays on each run, so a
  // failure can be reproduced.
  const { next, pick } = createSeededRandom(7);
  const steps = [
    () => form.changeValueFrom((next() / 1000).toFixed(6)),
    () => form.changeValueTo((next() / 100).toFixed(6)),
    () => form.swapCurrencies(),
    () =>
      form.setParams({
        ...form.params,
        walletIdTo: getWallet(next() < 0.5 ? "ETH" : "USDT"),
        currencyTo: undefined,
      }),
    () => server.config({ rates: { BTC: 60_000 + next() * 600, ETH: 3000 + next() * 30 } }),
    () => void form.refreshExchangeRate(),
  ];
  // Checks that the two amounts and the rate on display belong to the same quote. It passes
  // without a check while an amount is empty or zero, an error is shown or no rate is known, since
  // there is nothing to confirm then.
  const expectOneExchange = () => {
    const { valueFrom, valueTo, exchangeRate, error } = form;
    if (!Number(valueFrom) || !Number(valueTo) || error !== undefined || !exchangeRate) {
      return;
    }
    const difference = toFiniteBigNumber(valueFrom ?? "")
      ?.times(exchangeRate)
      .minus(valueTo ?? "")
      .abs();
    // Allows one unit in the target's last decimal place, plus an error of 10^-8 in the source
    // amount multiplied by the rate. With 8 target decimals and a rate of 20, that is 0.00000001 +
    // 0.0000002 = 0.00000021. An amount left over from a different quote would normally be much
    // further off.
    const rounding = 10 ** -(form.cryptoTo?.decimals ?? 8) + Number(exchangeRate) * 10 ** -8;
    expect(difference?.toNumber(), `${valueFrom} at ${exchangeRate} is ${valueTo}`).toBeLessThanOrEqual(
      rounding,
    );
  };
  for (let round = 0; round < 150; round += 1) {
    // Quotes are delayed by up to 3000 ms, but a round waits less than 2000 ms, so an answer can
    // arrive after later steps have already changed the form.
    server.fault({ target: QUOTE, kind: "delay", ms: Math.round(next() * 3000) });
    pick(steps)();
    // Checked before waiting as well, because the amounts must not contradict each other while a
    // new quote is still on its way.
    expectOneExchange();
    await tick(next() * 2000);
    expectOneExchange();
    // Rounds 29, 59, 89, 119 and 149 also make a real exchange. The newest transaction on the
    // server must then have exactly the amounts and currencies of the quote that `submit`
    // returned.
    if (round % 30 === 29) {
      form.changeValueFrom("0.001");
      const quote = await submit();
      const { token } = quote;
      await unwrap(finish(root.tovrinWalletJsonRpcClient.call(EXCHANGE, { token })));
      const { items } = await unwrap(
        finish(root.tovrinWalletJsonRpcClient.call("wallets.transactions", { limit: 1 })),
      );
      expect(items[0]).toMatchObject({
        from_amount: quote.valueFrom,
        from_currency: quote.currencyFrom,
        to_amount: quote.valueTo,
        to_currency: quote.currencyTo,
      });
    }
  }
});

it("shows why an amount is invalid, and offers to enter the minimum or the maximum instead", async () => {
  const { root, form, tick, submit, finish } = await openForm();
  const { strings } = root.translation;
  expect([form.currencyTo, form.error]).toEqual(["ETH", undefined]);
  // The `submit` helper would throw here, because an empty form gives no quote.
  await finish(form.submit(), 100);
  expect(form.error).toBe(strings["exchangeCrypto.validation.valueShouldBeMoreThanZero"]);
  form.changeValueFrom("0.00");
  expect([form.error, form.valueTo]).toEqual([undefined, "0.00"]);
  form.changeValueFrom("1000");
  expect([form.error, form.valueTo]).toEqual([
    strings["exchangeCrypto.validation.valueFromMoreThanMax"],
    "0",
  ]);
  // This amount is typed on the ETH side, and the minimum is offered in ETH as well. Applying it
  // must clear both the error and the offer.
  form.changeValueTo("0.0000001");
  await tick(2000);
  expect(form.minimum?.currency?.code).toBe("ETH");
  form.minimum?.apply();
  await tick(2000);
  expect([form.error, form.minimum]).toEqual([undefined, undefined]);
  form.enterMax();
  expect((await submit()).valueFrom).toBe(form.maxValueFrom);
});

it("keeps an amount that has become too large, so that the user doesn't exchange the rest of their money by mistake", async () => {
  const { root, form, finish, submit } = await openForm({ value: "0.2" });
  // The exchange is made, but the form doesn't know this, as after a lost answer.
  const { token } = await submit();
  await unwrap(root.tovrinWalletJsonRpcClient.call(EXCHANGE, { token }));
  await finish(form.refresh(), 2000);
  // The balance covered 0.2 once but doesn't cover it again. The form must keep the typed amount
  // and show the error, not lower the amount to what is left.
  expect([form.valueFrom, form.error]).toEqual([
    "0.2",
    root.translation.strings["exchangeCrypto.validation.valueFromMoreThanMax"],
  ]);
});

it("exchanges to a currency that the user has no wallet for", async () => {
  const { open, tick, getWallet } = await openForm();
  const { form: next, close } = open({ currencyTo: "LTC", value: "0.001" });
  expect(next.valueTo).toBeUndefined();
  await tick(2000);
  expect([next.currencyTo, next.walletTo, next.isNotFound]).toEqual(["LTC", undefined, false]);
  // The subscription ends right after this change, and the form must still have a target amount
  // afterwards.
  next.changeValueFrom("0.002");
  close();
  await tick(2000);
  expect(Number(next.valueTo)).toBeGreaterThan(0);
  const { form: missing } = open({ walletIdTo: "gone" });
  expect([missing.isNotFound, getWallet("BTC")]).not.toContain(false);
});

it("keeps the form open and shows an error if the user selects a currency without a price", async () => {
  const { root, server, form, open, getWallet, tick } = await openForm({ value: "0.01" });
  server.config({ rates: { BTC: null } });
  form.setParams({ ...form.params, walletIdTo: undefined, currencyTo: "LTC" });
  await tick(2000);
  expect([form.error, form.isNotFound, form.valueFrom]).toEqual([
    root.translation.strings["errors.exchangeTemporarilyUnavailable"],
    false,
    "0.01",
  ]);
  // The missing price affects a form opened now differently: it reports that it is not found,
  // whereas the form that was already open stays and shows an error.
  const { form: fresh } = open({ walletIdFrom: getWallet("USDT") });
  await tick(2000);
  expect(fresh.isNotFound).toBe(true);
});

it("shows the current prices even if the server rejects the request for the price history", async () => {
  const { server, form, tick } = await openForm();
  server.failNext("currencies.rates.history");
  form.prices.activateRateHistoryLoad();
  await tick(2000);
  // Both currencies keep a price entry, and only the history is empty.
  expect([form.prices.get("BTC"), form.prices.get(form.currencyTo)]).toMatchObject([
    { fiat: "USD", history: [] },
    { fiat: "USD", history: [] },
  ]);
});

it("requests a new quote if the user has already submitted the last one, or if it is too old", async () => {
  const { server, form, submit, tick, device } = await openForm({ value: "0.01" });
  const quote = await submit();
  // Submitting again without any change must not return the same token, because the first one may
  // already have been used.
  expect((await submit()).token).not.toBe(quote.token);
  form.changeValueFrom("0.005");
  // Waits as long as a quote is valid, so the next submission can't reuse the quote for the old
  // rate.
  await tick(60_000);
  server.config({ rates: { BTC: 40_000 } });
  // 0.005 BTC at 40,000 is worth 200, and 200 / 0.0625 gives 3200 per ETH. A quote from before the
  // rate change would have a different amount.
  expect((await submit()).valueTo).toBe("0.0625");
  server.ignoreNext(QUOTE);
  form.changeValueFrom("0.02");
  await tick(60_000);
  // `requestQuote` passes the method name already in brackets, hence the double pair here. The
  // match also relies on `from_wallet_id` being the first of its parameters.
  expect(device.reports.join()).toContain(`JSONRPC method[[${QUOTE}]]: {"from_wallet_id":`);
});

it("doesn't choose the other currency until the user's wallets and all currencies are known", async () => {
  const { root, open, getWallet, tick } = await openForm();
  // Both ids are read before the loop, since `getWallet` depends on the wallet store that the loop
  // resets.
  const walletIdFrom = getWallet("BTC");
  const walletIdTo = getWallet("USDT");
  // Each store is reset in turn, so the form is tested with either half of its data missing. A
  // target that was given explicitly must survive the wait, and ETH may only be chosen as the
  // default afterwards.
  for (const store of [root.walletStore, root.currencyStore]) {
    store.reset();
    const { form } = open({ walletIdFrom });
    const { form: restored } = open({ walletIdFrom, walletIdTo });
    expect([form.currencyTo, form.params.currencyTo, restored.params.walletIdTo]).toEqual([
      undefined,
      undefined,
      walletIdTo,
    ]);
    await tick(2000);
    expect([form.currencyTo, restored.currencyTo]).toEqual(["ETH", "USDT"]);
  }
});

it("only accepts a currency from a link if the server knows that currency", async () => {
  const { root, server, tick, finish, open } = await openForm();
  root.currencyStore.reset();
  server.failNext("currencies.crypto.list");
  const { form } = open({ currencyTo: "LTC" });
  await tick(2000);
  // The first request for the list was made to fail, so the form is refreshed before the check.
  await finish(form.refresh());
  expect([form.currencyTo, form.isNotFound]).toEqual(["LTC", false]);
  // A link can carry any text as its currency. Text that is no known code must not end up in
  // `currencyTo`.
  const { form: invented } = open({ currencyTo: "Call 555-0100" });
  await tick(2000);
  expect([invented.currencyTo, invented.isNotFound]).toEqual([undefined, true]);
});

/**
 * The expected source wallet, target wallet and target currency, in that order, after wallets A
 * and T have changed places.
 */
const SWAPPED = ["T", "A", undefined];

it.each([
  ["another source", { isSourceRequested: true }, "LTC", "B", ["B", undefined, "DOGE"]],
  ["the source as the target", { isSourceRequested: false, walletIdTo: "T" }, "BTC", "A", SWAPPED],
  ["the target as the source", { isSourceRequested: true, walletIdTo: "T" }, "ETH", "T", SWAPPED],
  [
    "a target without a wallet",
    { isSourceRequested: false, walletIdTo: "T" },
    "XRP",
    undefined,
    ["A", undefined, "XRP"],
  ],
])("changes or swaps the currencies when the user selects %s", (_, request, code, walletId, expected) => {
  // A target is given either as a wallet or as a currency, so DOGE is only used in rows without a
  // target wallet.
  const currencyTo = "walletIdTo" in request ? undefined : "DOGE";
  const picked = applyPickedCurrency(
    { walletIdFrom: "A", currencyTo, value: "1", ...request },
    code,
    walletId,
  );
  expect([picked.walletIdFrom, picked.walletIdTo, picked.currencyTo]).toEqual(expected);
  // The amount was typed for wallet A. Only a swap makes A the target, and the amount must then
  // count as the target's.
  expect(Boolean(picked.isTargetValue)).toBe(expected[1] === "A");
});
