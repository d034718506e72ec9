import { CommonErrorCode } from "api";
import { BUSY_ERROR, toISODateString, unwrap } from "common";
import { expect, it, vi } from "vitest";
import { type CommonNavigationState, RouteKind } from "../../navigation/routeModel";
import { createTestRoot } from "../../testing";
import type { TestKeyValueStore } from "../../testing/TestDevice";
import { PaymentProgress, type Withdrawal } from ".";

const CONFIRM = "wallets.withdrawals.confirm";
const ASK = "wallets.transactions.get";
const EXCHANGE = "wallets.transactions.exchange";
const USER = "demo2fa";
const TERMS = {
  walletId: `${USER}-3`,
  currency: "ETH",
  addressCurrency: "ETH",
  addressNetwork: "ethereum:main",
  addressTo: `0x${"1".repeat(40)}`,
  amount: "0.25",
  fee: "0.0004",
};
/** The terms of an exchange. */
const EXCHANGED = { walletIdFrom: TERMS.walletId, currencyFrom: "ETH", currencyTo: "USDT", valueFrom: "0.5" };
const SENT = "Sent successfully: 0.25 ETH → 0x11111...111111";
const NOT_SENT = "Sending error: 0.25 ETH → 0x11111...111111";
const EXCHANGE_MADE = "Exchanged successfully: 0.5 ETH → 1600 USDT";
const EXCHANGE_FAILED = "Exchange error: 0.5 ETH → 1600 USDT\nExchange rate expired";

type App = Awaited<ReturnType<typeof openApp>>;

/** `clockError` says how many milliseconds the phone's clock is ahead of the server's. */
async function openApp({ clockError = 0 } = {}) {
  let app = await createTestRoot({ clockError });
  await app.signIn(USER);
  const { finish } = app;
  const getTotal = (id: string) =>
    Number(app.server.wallets({ account: USER }).find((one) => one.id === id)?.total);
  const getProof = () => ({
    code_2fa: app.server.code({ account: USER }).code,
    utc_2fa: toISODateString(app.root.time.now() - clockError),
  });
  return {
    getApp: () => app,
    finish,
    getTotal,
    getProof,
    async create(terms = TERMS): Promise<Withdrawal> {
      const { addressTo: address, addressNetwork: network, addressCurrency: currency, amount, fee } = terms;
      const made = app.root.tovrinWalletJsonRpcClient.call("wallets.withdrawals.create", {
        wallet_id: terms.walletId,
        amount,
        address,
        network,
        currency,
        fee,
        batch: false,
      });
      return { ...terms, withdrawId: (await finish(unwrap(made))).id };
    },
    send: (withdrawal: Withdrawal) => app.root.withdrawalAttempts.send(withdrawal, getProof()),
    getNews: () => app.root.flashMessage.getMessages().map(({ title, text }) => `${title.trim()}: ${text}`),
    async restart() {
      app = await app.restart();
      await app.until(() => app.root.appStateHelper.isReadyToMakeRequests);
      await app.tick(500);
    },
    async signInAgain(user = USER) {
      await finish(app.root.authClient.signOut());
      await app.signIn(user);
      await app.tick(500);
    },
  };
}

/** Makes the device take two seconds to store each value. */
function slowDown(storage: TestKeyValueStore) {
  const set = storage.set.bind(storage);
  return vi.spyOn(storage, "set").mockImplementation(async (key, value) => {
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return set(key, value);
  });
}

it.each([
  ["a lost connection", async ({ getApp }: App) => getApp().network.cut()],
  [
    "a lost connection and a server error",
    async ({ getApp }: App) => {
      getApp().server.failNext(ASK, CommonErrorCode.InternalError);
      getApp().network.cut();
    },
  ],
  [
    "a lost connection to a server that fails to find the transaction by the id of the withdrawal",
    async ({ getApp }: App) => {
      const error = { code: CommonErrorCode.InternalError };
      getApp().server.fault({ target: ASK, kind: "error", error, times: 100 });
      getApp().network.cut();
    },
  ],
  ["a restart", ({ restart }: App) => restart()],
  ["a sign-out", ({ signInAgain }: App) => signInAgain()],
])("reports a successful payment exactly once, even after %s", async (_, lose) => {
  const app = await openApp();
  const { create, send, finish, getApp, getNews, getTotal, restart } = app;
  const before = getTotal(TERMS.walletId);
  const withdrawal = await create();
  getApp().server.hold(CONFIRM);
  void send(withdrawal);
  await getApp().tick(100);
  await lose(app);
  await getApp().tick(12_000);
  expect(getNews()).toEqual([SENT]);
  expect(before - getTotal(TERMS.walletId)).toBeCloseTo(0.2504, 8);
  await restart();
  expect(getNews()).toEqual([]);
  expect(await finish(getApp().root.withdrawalAttempts.findEarlier(TERMS))).toMatchObject({
    right: undefined,
  });
});

it.each([
  ["a withdrawal", CONFIRM, [SENT]],
  ["an exchange", EXCHANGE, [EXCHANGE_MADE]],
  ["an exchange that hasn't been sent yet", "wallets.transactions", []],
])(
  "doesn't tell the next user of the phone about the previous user's payment: %s",
  async (_, method, news) => {
    const { create, send, finish, getApp, getNews, getProof, signInAgain } = await openApp();
    const { root, server, signIn, tick, requestQuote } = getApp();
    const withdrawal = await create();
    const quote = await finish(requestQuote(EXCHANGED));
    const release = server.hold(method);
    void (method === CONFIRM ? send(withdrawal) : root.exchangeAttempts.send(quote, getProof()));
    await tick(100);
    await signIn("demo");
    release();
    await tick(75_000);
    expect([getNews(), root.withdrawalAttempts.open, root.exchangeAttempts.open]).toEqual([
      [],
      undefined,
      undefined,
    ]);
    await signInAgain();
    expect(getNews()).toEqual(news);
  },
);

it.each([
  ["shows one message about a successful payment if the user has left its screen", true, true, [SENT]],
  ["shows no message about a failed payment if its screen has already shown the failure", false, true, []],
  [
    "shows one message about a failed payment if the payment's screen was already closed",
    false,
    false,
    [NOT_SENT],
  ],
])("%s", async (_, isMade, isScreenOpen, news) => {
  const { create, send, getApp, getNews } = await openApp();
  const { root, server, network, tick } = getApp();
  const params = await create();
  const show = (...list: CommonNavigationState) => root.navigationContainerState.setState(list);
  if (isScreenOpen) {
    show({ route: { kind: RouteKind.PROMPT_OTP_TO_SEND_CRYPTO_ROUTE, params } });
  }
  if (isMade) {
    server.hold(CONFIRM);
  } else {
    server.ignoreNext(CONFIRM);
  }
  void send(params);
  await tick(100);
  network.cut();
  await tick(2000);
  show();
  await tick(16 * 60_000);
  expect(getNews()).toEqual(news);
});

it.each([
  ["a different exchange", "0.7"],
  ["the same exchange again", "0.5"],
])("lets the user make %s after cancelling an exchange that wasn't sent yet", async (_, valueFrom) => {
  const { finish, getApp, getProof, getTotal } = await openApp();
  const { root, server, requestQuote } = getApp();
  const before = getTotal(TERMS.walletId);
  const first = await finish(requestQuote(EXCHANGED));
  const next = valueFrom === "0.5" ? first : await finish(requestQuote({ ...EXCHANGED, valueFrom }));
  const release = server.hold("wallets.transactions");
  let isStillWanted = true;
  void root.exchangeAttempts.send(first, getProof(), () => isStillWanted);
  isStillWanted = false;
  expect(root.exchangeAttempts.open).toBeUndefined();
  const sent = root.exchangeAttempts.send(next, getProof());
  expect(root.exchangeAttempts.open).toEqual(next);
  release();
  expect(await finish(sent)).toMatchObject({ success: true });
  expect(server.calls(EXCHANGE)).toHaveLength(1);
  expect(before - getTotal(TERMS.walletId)).toBeCloseTo(Number(valueFrom), 8);
});

it("makes an exchange before its quote expires, even if the server is slow to load the history", async () => {
  const { finish, getApp } = await openApp();
  const { root, server, tick, requestQuote } = getApp();
  const quote = await finish(requestQuote(EXCHANGED));
  server.hold("wallets.transactions");
  void root.exchangeAttempts.send(quote);
  await tick(5000);
  expect(root.exchangeAttempts.getProgress(quote.token)).toBe(PaymentProgress.Made);
});

it.each<[string, (app: App, cancel: () => void) => unknown]>([
  ["cancels the payment", (_, cancel) => cancel()],
  ["signs out", ({ getApp }) => void getApp().root.authClient.signOut()],
])("doesn't send a payment if the user %s before the device has stored the payment", async (_, leave) => {
  const app = await openApp();
  const { create, getApp, getNews, getProof, signInAgain } = app;
  const { root, server, device, tick } = getApp();
  const withdrawal = await create();
  const storage = slowDown(device.secrets);
  let isStillWanted = true;
  void root.withdrawalAttempts.send(withdrawal, getProof(), () => isStillWanted);
  await tick(100);
  leave(app, () => {
    isStillWanted = false;
  });
  await tick(10_000);
  storage.mockRestore();
  await signInAgain();
  expect([server.calls(CONFIRM), getNews()]).toEqual([[], []]);
});

it("doesn't retry a payment if the user cancels the retry before the device has stored the payment", async () => {
  const { create, send, getApp, getNews, getProof } = await openApp();
  const { root, server, device, network, tick } = getApp();
  const withdrawal = await create();
  server.ignoreNext(CONFIRM);
  void send(withdrawal);
  await tick(100);
  network.cut();
  await tick(2000);
  expect(getNews()).toEqual([NOT_SENT]);
  slowDown(device.secrets);
  let isStillWanted = true;
  void root.withdrawalAttempts.send(withdrawal, getProof(), () => isStillWanted);
  await tick(100);
  isStillWanted = false;
  await tick(10_000);
  expect([server.calls(CONFIRM).length, root.withdrawalAttempts.open]).toEqual([1, undefined]);
});

it("corrects the message about a failed payment if the payment reaches the server later", async () => {
  const { create, send, getApp, getNews, getProof, restart } = await openApp();
  const withdrawal = await create();
  getApp().server.ignoreNext(CONFIRM);
  void send(withdrawal);
  await getApp().tick(100);
  getApp().network.cut();
  await getApp().tick(2000);
  expect(getNews()).toEqual([NOT_SENT]);
  await restart();
  expect(getNews()).toEqual([]);
  const { root, tick } = getApp();
  void root.tovrinWalletJsonRpcClient.call(CONFIRM, { withdrawal_id: withdrawal.withdrawId, ...getProof() });
  await tick(500);
  expect(getNews()).toEqual([SENT]);
});

it("reports a payment as sent if the user retries it after a delayed request has already made it", async () => {
  const { create, send, finish, getApp, getNews, getProof } = await openApp();
  const { root, server, network, tick } = getApp();
  const withdrawal = await create();
  server.ignoreNext(CONFIRM);
  void send(withdrawal);
  await tick(100);
  network.cut();
  await tick(2000);
  expect(getNews()).toEqual([NOT_SENT]);
  const release = server.hold(ASK);
  const params = { withdrawal_id: withdrawal.withdrawId, ...getProof() };
  await finish(unwrap(root.tovrinWalletJsonRpcClient.call(CONFIRM, params)));
  const retried = send(withdrawal);
  await tick(100);
  release();
  expect(await finish(retried)).toMatchObject({ success: true });
  await tick(100);
  expect(getNews()).toEqual([NOT_SENT, SENT]);
});

it("doesn't cover the app with an error while it looks for a payment that the server doesn't know", async () => {
  const { create, send, getApp, getNews } = await openApp();
  const { root, server, network, tick } = getApp();
  const error = { code: CommonErrorCode.InternalError };
  server.fault({ target: ASK, kind: "error", error, times: 100 });
  server.ignoreNext(CONFIRM);
  void send(await create());
  await tick(100);
  network.cut();
  await tick(30_000);
  expect([getNews(), root.criticalErrorState.latest]).toEqual([[NOT_SENT], undefined]);
});

it.each([
  ["another network", { addressNetwork: "bsc:main" }],
  ["another memo", { comment: "4711" }],
  ["another wallet", { walletId: `${USER}-4` }],
  ["another fee", { fee: "0.0005" }],
  ["another amount", { amount: "0.26" }],
])("blocks a payment with %s while the outcome of an earlier payment is unknown", async (_, change) => {
  const { create, send, finish, getApp, getNews } = await openApp();
  const { root, server } = getApp();
  const { withdrawalAttempts } = root;
  const find = (terms: typeof TERMS) => finish(withdrawalAttempts.findEarlier(terms));
  const withdrawal = await create();
  const other = await create({ ...TERMS, amount: "0.26" });
  for (const target of [ASK, "wallets.transactions"]) {
    server.fault({ target, kind: "error", error: { code: CommonErrorCode.InternalError }, times: 3 });
  }
  server.failNext(CONFIRM, CommonErrorCode.InternalError);
  await finish(send(withdrawal));
  expect(withdrawalAttempts.getProgress(withdrawal.withdrawId)).toBe(PaymentProgress.Unanswered);

  expect(await find({ ...TERMS, ...change })).toMatchObject({ left: { kind: BUSY_ERROR } });
  expect(await finish(send(other))).toMatchObject({ left: { kind: BUSY_ERROR } });
  expect(await find({ ...TERMS, amount: "0.250" })).toMatchObject({ right: withdrawal.withdrawId });

  // Now the server answers that it doesn't know the payment.
  expect(await find({ ...TERMS, ...change })).toEqual({ success: true, right: undefined });
  expect(getNews()).toEqual([NOT_SENT]);
  expect(await find(TERMS)).toMatchObject({ right: withdrawal.withdrawId });
  await unwrap(finish(send(withdrawal)));
  expect(await find(TERMS)).toEqual({ success: true, right: undefined });
});

it.each([
  ["a wrong one-time code", CommonErrorCode.TwoFaIncorrect, PaymentProgress.Refused, "Invalid 2FA code"],
  [
    "insufficient funds",
    CommonErrorCode.WalletInsufficientFunds,
    PaymentProgress.Refused,
    "Wallet insufficient funds",
  ],
  ["a server error", CommonErrorCode.InternalError, PaymentProgress.Missing, ""],
  ["a maintenance error", CommonErrorCode.Maintenance, PaymentProgress.Missing, ""],
  ["an unknown error code", 4711, PaymentProgress.Refused, "Something went wrong"],
])("finds out that a payment has failed because of %s", async (_, code, progress, reason) => {
  const { create, send, finish, getApp, getNews } = await openApp();
  const { root, server } = getApp();
  const withdrawal = await create();
  server.failNext(CONFIRM, code);
  await finish(send(withdrawal));
  expect(root.withdrawalAttempts.getProgress(withdrawal.withdrawId)).toBe(progress);
  expect(getNews().join()).toContain(reason);
  // The maintenance error covers the app with an error screen. After any other error, the user can still see the
  // outcome.
  expect(root.appStateHelper.isReadyToShowUserInterface).toBe(code !== CommonErrorCode.Maintenance);
});

it.each([
  ["a successful exchange", true, false],
  ["a failed exchange", false, false],
  ["a successful exchange with a one-time code", true, true],
  ["a failed exchange with a one-time code", false, true],
])(
  "reports %s, even if the connection was lost and the phone's clock is ahead",
  async (_, isMade, needsCode) => {
    const news = isMade ? EXCHANGE_MADE : EXCHANGE_FAILED;
    const { finish, getApp, getNews, getProof, getTotal } = await openApp({ clockError: 180_000 });
    const { root, server, network, tick, requestQuote } = getApp();
    if (needsCode) {
      const settings = { included: ["exchange" as const], excluded: [], ...getProof() };
      await finish(unwrap(root.tovrinWalletJsonRpcClient.call("accounts.totp.settings.set", settings)));
    }
    // Another device has made an identical exchange shortly before.
    const { token } = await requestQuote(EXCHANGED);
    await finish(unwrap(root.tovrinWalletJsonRpcClient.call(EXCHANGE, { token, ...getProof() })));
    const quote = await requestQuote(EXCHANGED);
    const before = getTotal(TERMS.walletId);
    const release = isMade ? server.hold(EXCHANGE) : server.ignoreNext(EXCHANGE);
    void root.exchangeAttempts.send(quote, getProof());
    await tick(100);
    network.cut();
    release?.();
    await tick(12_000);
    expect([getNews(), root.exchangeAttempts.open]).toMatchObject(isMade ? [[news], undefined] : [[], quote]);
    await tick(63_000);
    expect(getNews()).toEqual([news]);
    expect(root.exchangeAttempts.open).toBeUndefined();
    expect(before - getTotal(TERMS.walletId)).toBeCloseTo(isMade ? 0.5 : 0, 8);
    // The quote was only sent once, in addition to the one of the other device.
    expect(server.calls(EXCHANGE)).toHaveLength(2);
  },
);
