/*
 * Runs the app against a test server and checks what the user is told about withdrawals and
 * exchanges whose answers are lost, delayed, refused or altered. openApp signs a user in and
 * returns helpers around the running app. A test then makes the server hold, ignore or fail a
 * call, cuts the connection or restarts, lets time pass with tick, and compares the messages and
 * the wallet's total with what really happened. A fault must be set before the call it is meant
 * for, and the ticks must outlast the service's own periods, such as the 10 seconds between two
 * checks. The last test needs no app, because it only sorts error codes.
 */
import { CommonErrorCode } from "api";
import { BUSY_ERROR, error, GENERAL_JSON_RPC_ERROR, isRecord, toISODateString, unwrap } from "common";
import { expect, it, vi } from "vitest";
import { type CommonNavigationState, RouteKind } from "../../navigation/routeModel";
import { createTestRoot, MessageRewriter } from "../../testing";
import type { TestKeyValueStore } from "../../testing/TestDevice";
import { PaymentProgress, type Withdrawal } from ".";
import { readPaymentOutcome } from "./PaymentAttempt";

const CONFIRM = "wallets.withdrawals.confirm";
const HISTORY = "wallets.transactions";
const EXCHANGE = "wallets.transactions.exchange";
const USER = "demo2fa";
/**
 * A payment with these terms lowers the wallet's total by amount plus fee: 0.25 + 0.0004 = 0.2504.
 */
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
/**
 * The text contains neither the fee nor the withdrawal's id. Two withdrawals that differ only in
 * these look the same here, and PaymentAttempts compares this description to recognize a repeated
 * payment.
 */
const SENT = "Sent successfully: 0.25 ETH → 0x11111...111111";
const NOT_SENT = "Sending error: 0.25 ETH → 0x11111...111111";
const EXCHANGE_MADE = "Exchanged successfully: 0.5 ETH → 1600 USDT";
/**
 * The second line is the reason for the failure. The service itself supplies that error,
 * ExchangeTokenExpired, when the quote has run out and the history still doesn't show the
 * exchange.
 */
const EXCHANGE_FAILED = "Exchange error: 0.5 ETH → 1600 USDT\nExchange rate expired";

type App = Awaited<ReturnType<typeof openApp>>;

/** `clockError` says how many milliseconds the phone's clock is ahead of the server's. */
async function openApp({ clockError = 0 } = {}) {
  // A restart replaces this variable, and the helpers below read it on each call. A test that
  // keeps a root from before a restart would still be talking to the old app, so it has to call
  // getApp again.
  let app = await createTestRoot({ clockError });
  await app.signIn(USER);
  const { finish } = app;
  // Reads the total from the server, not from the app, so that a test can tell whether money has
  // moved regardless of what the app believes.
  const getTotal = (id: string) =>
    Number(app.server.wallets({ account: USER }).find((one) => one.id === id)?.total);
  // Subtracts the clock error, so that the proof carries the server's time even if the phone's
  // clock is ahead. Call this for each request, because both the code and the time depend on the
  // current moment.
  const getProof = () => ({
    code_2fa: app.server.code({ account: USER }).code,
    utc_2fa: toISODateString(app.root.time.now() - clockError),
  });
  return {
    getApp: () => app,
    finish,
    getTotal,
    getProof,
    // Creates the withdrawal on the server without confirming it. No money moves until send
    // confirms it by its withdrawId. Calling this twice with the same terms gives two separate
    // payments that look alike to the user.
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
    /** Changes the server's answers before the app receives them. `change` is used like the reviver of `JSON.parse`. */
    async rewriteAnswers(change: (name: string, value: unknown) => unknown) {
      // JSON.parse calls the reviver for the innermost values first, and for the whole message
      // last, with an empty name. The app's own requests pass through unchanged.
      app.network.rewriter = Object.assign(new MessageRewriter(), {
        toApp: (text: string) => JSON.stringify(JSON.parse(text, change)),
        toSandbox: (text: string) => text,
      });
      app.network.cut();
      await app.tick(2000);
    },
    async restart() {
      app = await app.restart();
      // The service asks about unsettled payments as soon as requests are possible. The extra half
      // second gives it time to load the stored payments and to process the answers.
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
  // Keeps the original method before the spy replaces it. Otherwise, the delayed version would
  // call itself and store nothing.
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
      // By now, send has already loaded the history once, so this error hits the check after the
      // reconnection. The payment is then found by the next regular check, 10 seconds later.
      getApp().server.failNext(HISTORY, CommonErrorCode.InternalError);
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
  // The test doesn't release the held call, so the app can only learn about the payment from the
  // history.
  getApp().server.hold(CONFIRM);
  void send(withdrawal);
  await getApp().tick(100);
  await lose(app);
  // Longer than the 10 seconds between two checks, so at least one regular check takes place even
  // if the first one has failed.
  await getApp().tick(12_000);
  expect(getNews()).toEqual([SENT]);
  expect(before - getTotal(TERMS.walletId)).toBeCloseTo(0.2504, 8);
  // Showing the message acknowledges the payment, which also removes it from the device. If it
  // were still stored, the restart would report it a second time.
  await restart();
  expect(getNews()).toEqual([]);
  expect(await finish(getApp().root.withdrawalAttempts.findEarlier(TERMS))).toMatchObject({
    right: undefined,
  });
});

it.each([
  ["a withdrawal", CONFIRM, [SENT]],
  ["an exchange", EXCHANGE, [EXCHANGE_MADE]],
  ["an exchange that hasn't been sent yet", HISTORY, []],
])(
  "doesn't tell the next user of the phone about the previous user's payment: %s",
  async (_, method, news) => {
    const { create, send, finish, getApp, getNews, getProof, signInAgain } = await openApp();
    const { root, server, signIn, tick, requestQuote } = getApp();
    const withdrawal = await create();
    const quote = await finish(requestQuote(EXCHANGED));
    // Holding the history stops an exchange before it is stored or sent, because send first notes
    // which similar transactions exist. Signing in as someone else then cancels it, which is why
    // the third case expects no news at all.
    const release = server.hold(method);
    void (method === CONFIRM ? send(withdrawal) : root.exchangeAttempts.send(quote, getProof()));
    await tick(100);
    await signIn("demo");
    release();
    // Outlasts the 65 seconds after which a missing exchange counts as refused. The first user
    // must still hear of a success afterwards, because a check searches the history before it
    // considers the quote's age.
    await tick(75_000);
    expect([getNews(), root.withdrawalAttempts.open, root.exchangeAttempts.open]).toEqual([
      [],
      undefined,
      undefined,
    ]);
    // The payment stayed on the device under the first user's account, so signing in again loads
    // it, finds it in the history and reports it.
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
  // A held withdrawal is made although its answer is lost, while an ignored one isn't made at all.
  // The app sees the same thing in both cases: no answer.
  if (isMade) {
    server.hold(CONFIRM);
  } else {
    server.ignoreNext(CONFIRM);
  }
  void send(params);
  await tick(100);
  network.cut();
  await tick(2000);
  // Leaves the payment's screen. News about a success was held back while that screen was on top
  // and is shown now. A failure that appeared on the screen was never marked as news, so nothing
  // follows.
  show();
  // Goes beyond the 15 minutes for which an unanswered payment can block others, with a check
  // every 10 seconds. None of these checks may repeat a message.
  await tick(16 * 60_000);
  expect(getNews()).toEqual(news);
});

it("makes an exchange before its quote expires, even if the server is slow to load the history", async () => {
  const { finish, getApp } = await openApp();
  const { root, server, tick, requestQuote } = getApp();
  const quote = await finish(requestQuote(EXCHANGED));
  server.hold(HISTORY);
  void root.exchangeAttempts.send(quote);
  // The service waits at most 3 seconds for the history and then sends the exchange without a list
  // of earlier transactions. That leaves about 2 seconds for the answer, far less than the life of
  // the quote.
  await tick(5000);
  expect(root.exchangeAttempts.getProgress(quote.token)).toBe(PaymentProgress.Made);
});

it("doesn't send a payment if the user signs out before the device has stored the payment", async () => {
  const { create, send, getApp, getNews, signInAgain } = await openApp();
  const { root, server, device, tick } = getApp();
  const withdrawal = await create();
  const storage = slowDown(device.secrets);
  void send(withdrawal);
  await tick(100);
  void root.authClient.signOut();
  // Storing takes 2 seconds, and only then does send notice the sign-out and remove the payment
  // again. The wait must cover both steps, or the payment could come back at the next sign-in.
  await tick(10_000);
  storage.mockRestore();
  await signInAgain();
  expect([server.calls(CONFIRM), getNews()]).toEqual([[], []]);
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
  // The message has been acknowledged, so it isn't repeated. The payment itself stays stored,
  // because Missing isn't final, and that is what makes the later correction possible.
  await restart();
  expect(getNews()).toEqual([]);
  const { root, tick } = getApp();
  // Confirms the withdrawal directly, bypassing the service, as a delayed request would. The
  // service can only notice this at its next check.
  void root.tovrinWalletJsonRpcClient.call(CONFIRM, { withdrawal_id: withdrawal.withdrawId, ...getProof() });
  await tick(12_000);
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
  // Keeps a regular check from discovering the payment before the user retries it. The retry
  // doesn't need the history before sending, because it reuses the list of the earlier attempt.
  // The history is released within the 3 seconds that send would wait for it if the server refused
  // the retry.
  const release = server.hold(HISTORY);
  const params = { withdrawal_id: withdrawal.withdrawId, ...getProof() };
  await finish(unwrap(root.tovrinWalletJsonRpcClient.call(CONFIRM, params)));
  const retried = send(withdrawal);
  await tick(100);
  release();
  expect(await finish(retried)).toMatchObject({ success: true });
  await tick(100);
  expect(getNews()).toEqual([NOT_SENT, SENT]);
});

it("doesn't mistake an earlier payment for an identical one that never reached the server", async () => {
  const { create, send, finish, getApp, getNews, rewriteAnswers } = await openApp();
  const { server, network, tick } = getApp();
  // Changes the ids of objects that have front_info. The first payment must then be ruled out
  // because its changed id was in the history before the second payment was sent.
  await rewriteAnswers((_, value) =>
    isRecord(value) && "front_info" in value ? { ...value, id: `transaction-${value.id}` } : value,
  );
  await unwrap(finish(send(await create())));
  server.ignoreNext(CONFIRM);
  void send(await create());
  await tick(100);
  network.cut();
  await tick(2000);
  expect(getNews()).toEqual([SENT, NOT_SENT]);
});

it("doesn't mistake a repeated payment for the lost one, even if the fee has changed since", async () => {
  const { create, send, finish, getApp, getNews, getTotal, restart } = await openApp();
  const { server, network, tick } = getApp();
  const before = getTotal(TERMS.walletId);
  server.ignoreNext(CONFIRM);
  void send(await create());
  await tick(100);
  network.cut();
  await tick(2000);
  // Sending this payment forgets the lost one, because both have the same description despite the
  // different fee. Otherwise, the next check would take the new transaction for the lost payment
  // and report a second success.
  await unwrap(finish(send(await create({ ...TERMS, fee: "0.0005" }))));
  await tick(12_000);
  // Only the second payment was made: 0.25 + 0.0005 = 0.2505.
  expect(before - getTotal(TERMS.walletId)).toBeCloseTo(0.2505, 8);
  expect(getNews()).toEqual([NOT_SENT, SENT]);
  await restart();
  await getApp().tick(12_000);
  expect(getNews()).toEqual([]);
});

it.each([
  ["", 0],
  [", and only shows it in the history later", 2],
])(
  "reports a payment as sent if the server has made it, but answers with an unknown error%s",
  async (_, times) => {
    const { create, send, finish, getApp, getNews, rewriteAnswers } = await openApp();
    const withdrawal = await create();
    // Replaces an empty result, which is how the server confirms success, with an error code that
    // CommonErrorCode doesn't contain. The service can't trust such a refusal and searches the
    // history.
    await rewriteAnswers((name, value) =>
      name === "" && isRecord(value) && JSON.stringify(value.result) === "{}"
        ? { ...value, result: undefined, error: { code: 4711, message: "" } }
        : value,
    );
    const { root, server } = getApp();
    // With two empty answers, the history shows nothing before the payment is sent and nothing
    // right after the error. Only the third search, in checkOutcomes below, finds the transaction.
    server.fault({ target: HISTORY, kind: "answer", answer: { items: [], total: 0 }, times });
    await finish(send(withdrawal));
    await finish(root.withdrawalAttempts.checkOutcomes());
    expect(root.withdrawalAttempts.getProgress(withdrawal.withdrawId)).toBe(PaymentProgress.Made);
    // Compares only the last message, because a message about a failure may come first while the
    // history is still empty.
    expect(getNews().at(-1)).toBe(SENT);
  },
);

it("lets the user create a new payment if the server refuses a lost one, whatever the reason", async () => {
  const { create, send, finish, getApp } = await openApp();
  const { root, server, network, tick } = getApp();
  const withdrawal = await create();
  server.ignoreNext(CONFIRM);
  void send(withdrawal);
  await tick(100);
  network.cut();
  await tick(2000);
  const find = () => finish(root.withdrawalAttempts.findEarlier(TERMS));
  expect(await find()).toMatchObject({ right: withdrawal.withdrawId });
  // On a first attempt, this unknown code would leave the outcome open. Here, an earlier attempt
  // is already unsettled and the history doesn't show the payment, so the refusal is final and the
  // payment no longer counts as an earlier one.
  server.failNext(CONFIRM, 4711);
  await finish(send(withdrawal));
  expect(await find()).toEqual({ success: true, right: undefined });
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
  // Send uses up two of the four errors: one when it loads the history beforehand, and one when it
  // checks the outcome after the failed call. The other two are left for the two searches that
  // expect the outcome to be still unknown.
  server.fault({ target: HISTORY, kind: "error", error: { code: CommonErrorCode.InternalError }, times: 4 });
  server.failNext(CONFIRM, CommonErrorCode.InternalError);
  await finish(send(withdrawal));
  expect(withdrawalAttempts.getProgress(withdrawal.withdrawId)).toBe(PaymentProgress.Unanswered);

  expect(await find({ ...TERMS, ...change })).toMatchObject({ left: { kind: BUSY_ERROR } });
  expect(await finish(send(other))).toMatchObject({ left: { kind: BUSY_ERROR } });
  // Amounts are compared as numbers, so 0.250 matches 0.25. The same payment isn't blocked but
  // found again, and can be confirmed once more.
  expect(await find({ ...TERMS, amount: "0.250" })).toMatchObject({ right: withdrawal.withdrawId });

  // Now the server answers that it doesn't know the payment.
  expect(await find({ ...TERMS, ...change })).toEqual({ success: true, right: undefined });
  expect(getNews()).toEqual([NOT_SENT]);
  // A missing payment no longer blocks others, but it is still offered for the same terms, so that
  // the user resends it instead of creating a second one.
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
  ["an unknown error code", 4711, PaymentProgress.Missing, "Something went wrong"],
])("finds out that a payment has failed because of %s", async (_, code, progress, reason) => {
  const { create, send, finish, getApp, getNews } = await openApp();
  const { root, server } = getApp();
  const withdrawal = await create();
  server.failNext(CONFIRM, code);
  await finish(send(withdrawal));
  // A wrong code counts as Refused here only because the payment's screen isn't open. If it were,
  // send would forget the payment, and there would be no progress to read.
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
    // This exchange is in the history before the app sends its own, so its id is on the list of
    // earlier transactions. Without that list, the failed cases would be reported as successful.
    await finish(unwrap(root.tovrinWalletJsonRpcClient.call(EXCHANGE, { token, ...getProof() })));
    const quote = await requestQuote(EXCHANGED);
    // Read after the other device's exchange, so that the difference below only covers the app's
    // own: 0.5 if it was made, 0 if not.
    const before = getTotal(TERMS.walletId);
    const release = isMade ? server.hold(EXCHANGE) : server.ignoreNext(EXCHANGE);
    void root.exchangeAttempts.send(quote, getProof());
    await tick(100);
    network.cut();
    release?.();
    await tick(12_000);
    // After 12 seconds, a success is already known. A missing exchange is still open and without
    // news, because a delayed request could still use the quote.
    expect([getNews(), root.exchangeAttempts.open]).toMatchObject(isMade ? [[news], undefined] : [[], quote]);
    // About 75 seconds have now passed since sending, which is more than the quote's 65 seconds
    // plus the 10 seconds until the next check. The missing exchange therefore counts as refused.
    await tick(63_000);
    expect(getNews()).toEqual([news]);
    expect(root.exchangeAttempts.open).toBeUndefined();
    expect(before - getTotal(TERMS.walletId)).toBeCloseTo(isMade ? 0.5 : 0, 8);
    // The quote was only sent once, in addition to the one of the other device.
    expect(server.calls(EXCHANGE)).toHaveLength(2);
  },
);

it.each<[string, PaymentProgress | undefined, CommonErrorCode[]]>([
  [
    "may have been made",
    PaymentProgress.Unanswered,
    [CommonErrorCode.InternalError, CommonErrorCode.UnknownServerError, CommonErrorCode.Maintenance],
  ],
  [
    "was refused for good",
    PaymentProgress.Refused,
    [
      CommonErrorCode.ParseError,
      CommonErrorCode.InvalidRequest,
      CommonErrorCode.MethodNotFound,
      CommonErrorCode.InvalidParams,
      CommonErrorCode.WalletInsufficientFunds,
      CommonErrorCode.AmountTooSmall,
      CommonErrorCode.EstimatedFeeChanged,
      CommonErrorCode.InvalidAddress,
      CommonErrorCode.CurrencyActionUnavailable,
      CommonErrorCode.LimitExceeded,
      CommonErrorCode.WalletTransactionBlocked,
      CommonErrorCode.ExchangeNotAllowed,
      CommonErrorCode.ExchangeTemporarilyUnavailable,
      CommonErrorCode.ExchangeTokenExpired,
      CommonErrorCode.ExchangeTokenInvalid,
      CommonErrorCode.ExchangeRateChanged,
      CommonErrorCode.ExchangeRateNotFound,
    ],
  ],
  [
    "can be sent again",
    undefined,
    [
      CommonErrorCode.Unauthorized,
      CommonErrorCode.InvalidToken,
      CommonErrorCode.TokenExpired,
      CommonErrorCode.UserNotFound,
      CommonErrorCode.UserBanned,
      CommonErrorCode.IpInBlockedList,
      CommonErrorCode.IpNotInAllowedList,
      CommonErrorCode.TwoFaRequired,
      CommonErrorCode.TwoFaIncorrect,
      CommonErrorCode.IncorrectSystemTime,
      CommonErrorCode.PinNotSet,
      CommonErrorCode.PinInvalid,
    ],
  ],
])("reads from the server's error that a payment %s", (_, progress, codes) => {
  const read = (code: number) =>
    readPaymentOutcome(error({ kind: GENERAL_JSON_RPC_ERROR, body: { code } }))?.progress;
  // Lists the names of the codes that were read differently than expected, so that a failing test
  // shows which ones are wrong.
  expect(codes.filter((code) => read(code) !== progress).map((code) => CommonErrorCode[code])).toEqual([]);
});
