/*
 * Tests the state behind the withdrawal form, from the amount check to the created payment,
 * against the server of the test root and without rendering anything. `openForm` signs a user in
 * and opens a form, which the tests then drive through its setters as the screens do. Special
 * answers are set up on the server before the action that requests them. Requests then settle
 * through `finish` or `tick` before the state is compared with the expectation.
 */
import { CommonErrorCode, type OpaqueId } from "api";
import { toFiniteBigNumber, toISODateString, unwrap } from "common";
import { getDefaultAddressParams, SendAddressValidatorError } from "core";
import { createSeededRandom, createTestRoot } from "core/testing";
import { describe, expect, it } from "vitest";
import { PromptOutputAddressBindingState, type SendRouteParams } from "./form";
import { getRecommendedFee } from "./form/FeeQuotes";
import { SendAmountValidatorError as E, SendAmountValidator } from "./form/SendAmountValidator";
import { createWithdrawal } from "./PromptConfirmationToSendCrypto/createWithdrawal";

const FEE = "wallets.withdrawals.estimated_fee";
const VALIDATE = "wallets.addresses.validate";
const BITCOIN = "1BoatSLRHtKNngkdXEeobR76b53LETtpyT";
const ETHEREUM = "0x1111111111111111111111111111111111111111";
const BINANCE = { addressNetwork: "bsc:main", addressCurrency: "USDT" };

/**
 * Opens a form with an address that suits the currency. `params` is spread last, so a test can
 * replace this address, even with `undefined`. The returned `open` creates further forms for the
 * same user and server, which some tests need in order to change the server's answers before the
 * form asks for them.
 */
async function openForm(params: Partial<SendRouteParams> = {}, code = "BTC") {
  const app = await createTestRoot();
  const { root, server, finish } = app;
  const user = "demo2fa";
  await app.signIn(user);
  await finish(
    Promise.all([root.walletStore.refreshWallets(), root.currencyStore.refreshCryptoCurrencies()]),
  );
  // Wallets without a balance are skipped, because nothing could be sent from them.
  const getWallet = (currency: string) =>
    root.walletStore.getWallets()?.find((wallet) => wallet.currency === currency && Number(wallet.total) > 0);
  const open = (currency: string, next: Partial<SendRouteParams> = {}) => {
    const wallet = getWallet(currency);
    const state = new PromptOutputAddressBindingState(root, { walletId: wallet?.id ?? "", ...next });
    state.subscribe();
    // The refresh isn't awaited, so a test has to let it settle before it reads fees or limits.
    void state.refresh();
    return state;
  };
  const form = open(code, { addressTo: code === "BTC" ? BITCOIN : ETHEREUM, ...params });
  await app.tick(1000);
  // Does the user's last step with a two-factor code. The time comes from the clock of the test
  // root, which `tick` moves, and not from the system.
  const confirm = (withdrawId: OpaqueId) =>
    finish(
      root.tovrinWalletJsonRpcClient.call("wallets.withdrawals.confirm", {
        withdrawal_id: withdrawId,
        code_2fa: server.code({ account: user }).code,
        utc_2fa: toISODateString(root.time.now()),
      }),
    );
  // Asks the server and not the wallet store, so outdated data in the app can't hide a wrong
  // deduction.
  const getTotal = (walletId?: string) =>
    server.wallets({ account: user }).find(({ id }) => id === walletId)?.total;
  return { ...app, form, open, confirm, getTotal };
}

// The columns follow the parameters of `validate`, with the expected error at the end. The row
// with 10 and a maximum of 10 shows that the limit itself is allowed, and the last row has a
// minimum above the maximum.
it.each<
  [amount: string | undefined, min: string, max: string, hasFee: boolean, hasLimit: boolean, error?: E]
>([
  [undefined, "0", "10", false, false, E.ShouldBeMoreThanZero],
  ["0.00", "0", "10", false, false, E.ShouldBeMoreThanZero],
  ["10", "0.001", "10", true, true, undefined],
  ["10.0001", "0", "10", false, false, E.MoreThanMax],
  ["10.0001", "0", "10", false, true, E.MoreThanLimit],
  ["10.0001", "0", "10", true, false, E.MoreThanMaxWithFee],
  ["10.0001", "0", "10", true, true, E.MoreThanLimitWithFee],
  ["0.0009", "0.001", "10", false, false, E.LessThanMin],
  ["1.5", "2", "1", false, false, E.MoreThanMax],
])(
  "checks the amount %s against a minimum of %s and a maximum of %s",
  (amount, min, max, hasFee, hasLimit, error) => {
    expect(new SendAmountValidator().validate(amount, min, max, hasFee, hasLimit)).toBe(error);
  },
);

it("distinguishes an amount above the balance from one above the user's withdrawal limit", async () => {
  const { form, server, finish } = await openForm({ amount: "5" });
  form.validateAmount();
  expect(form.amountError).toBe(E.MoreThanMax);
  // With 10 more in the wallet, the balance covers the 5, so only the withdrawal limit can still
  // stop the payment and the reason has to change.
  server.deposit({ wallet_id: form.wallet?.id ?? "", amount: "10" });
  await finish(form.refresh());
  form.validateAmount();
  expect(form.amountError).toBe(E.MoreThanLimit);
});

it("accepts the amount as soon as a deposit covers it", async () => {
  const { form, server, tick } = await openForm({ amount: "5" }, "ETH");
  form.validateAmount();
  expect(form.amountError).toBe(E.MoreThanMaxWithFee);
  server.deposit({ wallet_id: form.wallet?.id ?? "", amount: "10" });
  // Unlike in the test above, nobody refreshes the form or validates the amount again. The
  // subscribed state has to notice the deposit by itself.
  await tick(1000);
  expect(form.amountError).toBeUndefined();
});

it("recommends the middle fee, or the higher of two middle fees", () => {
  const fees = ["1", "2", "3", "4", "5"];
  // Each count takes that many fees from the start of the list. Four fees have 2 and 3 in the
  // middle, which gives 3, and an empty list gives undefined.
  expect([0, 1, 2, 3, 4, 5].map((count) => getRecommendedFee(fees.slice(0, count)))).toEqual([
    undefined,
    "1",
    "2",
    "2",
    "3",
    "3",
  ]);
});

it("either deducts exactly the total that the user has seen, or shows why nothing was sent", async () => {
  const { root, server, open, finish, confirm, getTotal } = await openForm();
  // The fixed seed makes a failing round repeatable. Each `next` and `pick` uses up part of the
  // sequence, so an additional call changes the choices of all later rounds.
  const { next, pick } = createSeededRandom(11);
  let sent = 0;
  for (let round = 0; round < 60; round += 1) {
    const form = open(pick(["BTC", "ETH", "USDT"]));
    // `open` doesn't return the promise of its refresh, so `finish` gets a resolved one just to
    // let the pending requests settle.
    await finish(Promise.resolve());
    const { wallet, crypto } = form;
    if (!wallet || !crypto) {
      break;
    }
    const entry = pick(crypto.options.currencies_out);
    form.setParams({ walletId: wallet.id, ...getDefaultAddressParams(entry) });
    form.setAddressTo(pick([BITCOIN, ETHEREUM, "TJRabPrwbZy45sbavfcjinPJC18kjpRTv8", "nonsense", ""]));
    const total = toFiniteBigNumber(wallet.total);
    // The factor goes up to 1.2, so some amounts exceed the balance. For example, a balance of 2
    // and a random number of 0.5 give 2 × 0.600 = 1.2. The result is cut to the decimals of the
    // currency.
    const part = total
      ?.times((next() * 1.2).toFixed(3))
      .decimalPlaces(crypto.decimals ?? 8)
      .toFixed();
    // `part` is listed twice to make ordinary amounts more frequent than the special cases, which
    // include a missing amount and one in exponent notation.
    form.setAmount(pick([part, part, form.max, form.min, "0", undefined, "1e-3"]));
    await finish(Promise.resolve());
    if (next() < 0.3) {
      form.setHasNoCommission(false);
    }
    form.setFee(pick([...(form.fees ?? []), "0"]));

    const before = getTotal(wallet.id);
    // Messages left over from earlier rounds would count as a reason in `hasReason` and hide a
    // round that fails silently.
    for (const { id } of root.flashMessage.getMessages()) {
      root.flashMessage.removeMessage(id);
    }
    const withdrawId = await finish(createWithdrawal(root, form));
    const hasReason =
      form.amountError !== undefined ||
      form.addressToError !== undefined ||
      form.isUnavailable ||
      root.flashMessage.getMessages().length > 0;
    expect(withdrawId !== undefined || hasReason, `round ${round} neither sends anything nor says why`).toBe(
      true,
    );
    if (withdrawId !== undefined) {
      // Read before the confirmation, so it's the total that the user agrees to and not one
      // calculated from the reduced balance.
      const spent = form.total;
      await unwrap(await confirm(withdrawId));
      expect(getTotal(wallet.id)).toBe(
        toFiniteBigNumber(before ?? "")
          ?.minus(spent)
          .toFixed(),
      );
      sent += 1;
    }
  }
  // Rounds that end with an error also pass the check above, and the loop can stop early. Without
  // this minimum, the test could succeed although no payment was ever compared.
  expect(sent).toBeGreaterThan(5);
  expect(server.calls("wallets.withdrawals.create").length).toBeGreaterThanOrEqual(sent);
});

// The first amount has no leading zero, and the second has nine decimals, one more than the eight
// that the comparison below looks at.
it.each([".02", "0.020000001"])("accepts the amount %s from a link", async (amount) => {
  const { root, form, finish, confirm, getTotal } = await openForm({ amount });
  const before = getTotal(form.wallet?.id);
  await unwrap(await confirm((await finish(createWithdrawal(root, form))) ?? ""));
  // The whole difference is the amount, because sending is free for this much. A tolerance of
  // eight digits accepts deviations below 0.000000005, which covers both the ninth decimal and the
  // inexact subtraction.
  expect(Number(before) - Number(getTotal(form.wallet?.id))).toBeCloseTo(0.02, 8);
});

it("doesn't continue if the user changes the amount while the address is being checked", async () => {
  const { form, server, finish } = await openForm({ amount: "0.02" });
  // Holding the answer keeps `submit` waiting, so the amount changes after the submission has
  // started. That submission has to end without a result, because it began with 0.02 while the
  // field now shows 0.03. Submitting again uses the new amount.
  const release = server.hold(VALIDATE);
  const check = form.submit();
  form.setAmount("0.03");
  release();
  expect(await finish(check)).toBeUndefined();
  expect(await finish(form.submit())).toMatchObject({ amount: "0.03" });
});

describe("the fee", () => {
  it("is the recommended one by default, but the lowest if the balance is too small, and 0 if sending is free", async () => {
    const { form } = await openForm({ amount: "0.005" });
    const [, recommended, fastest] = form.fees ?? [];
    expect([form.fee, form.hasNoCommission]).toEqual([recommended, false]);
    form.setFee(fastest ?? "");
    expect(form.fee).toBe(fastest);
    // On the test server, 0.005 has a fee and 0.02 is free, so the new amount discards the chosen
    // fee. Turning free sending off afterwards gives the recommended fee and not the earlier
    // choice.
    form.setAmount("0.02");
    expect([form.fee, form.hasNoCommission]).toEqual(["0", true]);
    form.setHasNoCommission(false);
    expect([form.fee, form.hasNoCommission]).toEqual([recommended, false]);
    form.setFee(fastest ?? "");
    // The fee was chosen by the user here, so the maximum leaves room for it, and both add up to
    // the balance.
    form.setAmount(form.max);
    expect([form.fee, form.total]).toEqual([fastest, form.wallet?.total]);

    const { open, server, finish } = await openForm();
    const fees = ["0.0001", "0.0004", "0.0009"];
    server.config({ fees: [{ currency: "ETH", network: "ethereum:main", fees }] });
    const ether = open("ETH", { addressTo: ETHEREUM, amount: "0.1" });
    await finish(Promise.resolve());
    expect(ether.fee).toBe("0.0004");
    // No fee was chosen for this form, so the maximum only leaves room for the lowest one. The
    // recommended 0.0004 would no longer fit, and the fee drops to 0.0001.
    ether.setAmount(ether.max);
    expect(toFiniteBigNumber(ether.total)?.toFixed()).toBe(ether.wallet?.total);
    expect(await finish(ether.submit())).toMatchObject({ fee: "0.0001" });
  });

  it("for sending everything determines the maximum amount, even if the fee for the typed amount is lower", async () => {
    const { open, server, finish } = await openForm();
    server.fault({ target: FEE, kind: "answer", answer: { fees: [{ fee: "0.002" }] } });
    const form = open("ETH", { amount: "0.1" });
    await finish(Promise.resolve());
    // The balance minus the maximum is the fee that the maximum reserves. It is the 0.002 from the
    // prepared answer, although the fee for the typed 0.1 is only 0.0004.
    const rest = toFiniteBigNumber(form.wallet?.total ?? "")?.minus(form.max ?? "");
    expect([form.fee, rest?.toFixed()]).toEqual(["0.0004", "0.002"]);
  });

  it.each<[user: string, limit: string | undefined]>([
    ["without a limit", undefined],
    ["with a limit", "1"],
  ])(
    "and the maximum amount add up to what the user can spend, even if each new estimate is higher (%s)",
    async (_, limit) => {
      const { open, server, finish, tick } = await openForm();
      // Prepares eight answers with rising fees, from 0.001 and 0.11 up to 0.008 and 0.18. If the
      // form combined a maximum from one estimate with a fee from a later one, the sum below would
      // be too high.
      for (let fee = 1; fee < 9; fee += 1) {
        server.fault({
          target: FEE,
          kind: "answer",
          answer: { fees: [{ fee: `0.00${fee}` }, { fee: `0.1${fee}` }] },
        });
      }
      const form = open("ETH", { addressTo: ETHEREUM, amount: "0.1" });
      if (limit !== undefined) {
        // Nothing has been accrued, so the full limit of 1 is still available.
        const own = {
          id: "1",
          wallet_id: form.wallet?.id,
          period: "daily",
          status: "active",
          limit,
          accrued: "0",
        };
        server.fault({ target: "wallets.limits", kind: "answer", answer: { limits: [own] } });
      }
      await tick(1000);
      form.setAmount(form.max);
      await tick(1000);
      expect(await finish(form.submit())).toMatchObject({ amount: form.max });
      // The limit includes the fee: with a limit of 1, the amount and the fee together are exactly
      // 1.
      expect(form.total).toBe(limit ?? form.wallet?.total);
    },
  );

  it("doesn't change the maximum amount when the user comes back to the form", async () => {
    const { form, open, finish } = await openForm({ amount: "100" }, "USDT");
    // `draft` is what a screen saves in its route, so a second form with these parameters stands
    // for the user coming back.
    const again = open("USDT", form.draft);
    await finish(Promise.resolve());
    expect([again.fee, again.max]).toEqual([form.fee, form.max]);
  });

  it("stays the same if the user returns from the confirmation to change the amount", async () => {
    const isEditable = true;
    const { form: fast } = await openForm({ amount: "0.02", fee: "0.0001", isEditable });
    const { form: small } = await openForm({ amount: "0.005", fee: "0.0005", isEditable });
    for (const form of [fast, small]) {
      // Someone who retypes the amount passes through values such as `0.0`, and these must not
      // reset the fee either.
      form.setAmount("0.0");
      form.setAmount("0.03");
    }
    expect([fast.fee, small.fee]).toEqual(["0.0001", "0.0005"]);
    fast.setHasNoCommission(true);
    fast.setAmount("0.02");
    expect(fast.fee).toBe("0");
    const { form: free } = await openForm({ amount: "0.02", fee: "0", isEditable });
    // The fee of 0 can't be kept, because 0.005 is too little for free sending, so the form takes
    // an estimated fee.
    free.setAmount("0.005");
    expect(free.fee).toBe("0.00005");
  });

  it("blocks the payment if the balance doesn't cover both the amount and the fee", async () => {
    const { form, finish } = await openForm({ amount: "0.005" });
    form.setAmount(form.max);
    // The amount was the maximum for a lower fee, and choosing a higher one afterwards doesn't
    // reduce it. The total therefore exceeds the balance until free sending removes the fee.
    form.setFee(form.fees?.at(-1) ?? "");
    expect([form.isMoreThanBalance, await finish(form.submit())]).toEqual([true, undefined]);
    form.setHasNoCommission(true);
    expect([form.isMoreThanBalance, await finish(form.submit())]).toEqual([false, form.params]);
  });

  it("stays as chosen until the user changes the amount, even if the estimates change", async () => {
    const { open, server, finish } = await openForm();
    const fees = ["0.0003", "0.0006", "0.0011"];
    server.config({ fees: [{ currency: "ETH", network: "ethereum:main", fees }] });
    // The fee of 0.001 isn't one of the estimates, but it's kept because it lies between the
    // lowest and the highest. The new amount then replaces it with the middle estimate of 0.0006,
    // whereas a form with `isEditable` would keep it.
    const form = open("ETH", { addressTo: ETHEREUM, amount: "0.1", fee: "0.001" });
    expect(await finish(form.submit())).toMatchObject({ fee: "0.001" });
    form.setAmount("0.2");
    expect(await finish(form.submit())).toMatchObject({ fee: "0.0006" });
  });

  it("is never higher than the highest estimate, even if a link suggests more", async () => {
    const { open, finish } = await openForm();
    const form = open("ETH", { addressTo: ETHEREUM, amount: "0.1", fee: "0.05" });
    expect(await finish(form.submit())).toMatchObject({ fee: form.fees?.at(-1) });
  });

  it("can be chosen from the lowest to the highest, even if the estimates are unsorted or equal", async () => {
    const { open, server, finish } = await openForm();
    const fees = ["0.0009", "0.0002", "0.0002", "0.0001"];
    server.config({ fees: [{ currency: "ETH", network: "ethereum:main", fees }] });
    const form = open("ETH", { amount: "0.1" });
    await finish(Promise.resolve());
    // Four estimates become three choices, because the repeated 0.0002 is dropped.
    expect([form.fees, form.fee, form.minFee]).toEqual([["0.0001", "0.0002", "0.0009"], "0.0002", "0.0001"]);
  });

  it("is chosen again when the user changes the network", async () => {
    const { form, finish } = await openForm({ ...BINANCE, amount: "100", fee: "0.3" }, "USDT");
    expect(form.fee).toBe("0.3");
    // The old fee has to be cleared explicitly, since the spread parameters would otherwise carry
    // the 0.3 over to the new network. Of the two estimates there, the higher one is recommended.
    form.setParams({ ...form.params, addressNetwork: "ethereum:main", fee: undefined });
    await finish(form.refresh());
    expect([form.fees, form.fee]).toEqual([["2", "3"], "3"]);
  });

  it("stays the same in the confirmation unless the server demands another one", async () => {
    const { form, root, server, finish } = await openForm({ amount: "0.1" }, "ETH");
    const estimate = (...fees: string[]) =>
      server.config({ fees: [{ currency: "ETH", network: "ethereum:main", fees }] });
    const confirmation = new PromptOutputAddressBindingState(root, { ...form.params, fee: "0.0004" });
    const create = async () => {
      await finish(confirmation.refreshConfirmation());
      const withdrawId = await finish(createWithdrawal(root, confirmation));
      return [withdrawId !== undefined, server.calls("wallets.withdrawals.create").at(-1)?.params];
    };
    // The fee of 0.0004 is no longer among the estimates, but the server still accepts it, so the
    // confirmation keeps what the user has seen.
    estimate("0.0003", "0.0005");
    expect(await create()).toMatchObject([true, { fee: "0.0004" }]);
    // Now the fee is below the only estimate and the server refuses the payment. The confirmation
    // takes over 0.05 and tells the user, but doesn't send anything yet.
    estimate("0.05");
    expect(await create()).toMatchObject([false, { fee: "0.0004" }]);
    expect([confirmation.fee, root.flashMessage.getMessages()[0]?.title]).toEqual([
      "0.05",
      expect.stringContaining("0.05"),
    ]);
    // The estimate falls again, but the next attempt still sends the 0.05 that was shown last.
    estimate("0.04");
    expect(await create()).toMatchObject([true, { fee: "0.05" }]);
  });

  it("doesn't stop the user from continuing if it can't be estimated again", async () => {
    const { form, server, finish, device, tick } = await openForm({ amount: "0.005" });
    form.setAmount("0.004");
    server.ignoreNext(FEE);
    // Long enough for the unanswered request to time out. The timeout is reported, but the earlier
    // estimate stays in use.
    await tick(31_000);
    expect(device.reports).toEqual([
      `JSONRPC method[[${FEE}]]: {"currency":"BTC","network":"bitcoin:main"} timeout error`,
    ]);
    server.failNext(FEE);
    expect(await finish(form.submit())).toMatchObject({ fee: "0.00005", amount: "0.004" });
    // An empty list is an answer and not a failure like the two before, so it replaces the earlier
    // estimate and the fee becomes 0.
    server.fault({ target: FEE, kind: "answer", answer: { fees: [] } });
    form.setAmount("0.003");
    expect(await finish(form.submit())).toMatchObject({ fee: "0" });
  });

  it("comes from the server's answer to the payment if it couldn't be estimated before", async () => {
    const { open, root, server, finish, tick } = await openForm();
    // The estimates stay silent for the confirmation too, so the fee that it shows later can only
    // come from the answer to the payment.
    for (const target of [FEE, VALIDATE]) {
      server.fault({ target, kind: "silence", times: 100 });
    }
    const form = open("ETH", { addressTo: ETHEREUM, amount: "0.1" });
    const submission = form.submit();
    await tick(35_000);
    const params = (await finish(submission)) ?? form.params;
    const confirmation = new PromptOutputAddressBindingState(root, params);
    // The first attempt has no fee and creates nothing, but it brings back the fee that the second
    // attempt then uses.
    expect([params.fee, await finish(createWithdrawal(root, confirmation))]).toEqual([undefined, undefined]);
    expect(confirmation.fee).toBe("0.0004");
    expect(await finish(createWithdrawal(root, confirmation))).toBeDefined();
  });

  it("is requested once for each new address", async () => {
    const { form, server, finish } = await openForm({ addressTo: undefined, amount: "0.005" });
    const earlierCalls = server.calls(FEE).length;
    form.setAddressTo(BITCOIN);
    await finish(form.onBlurAddressInput());
    await finish(form.onBlurAddressInput());
    // `toMatchObject` also compares the length of an array, so a second request for the same
    // address would fail here. Requests from opening the form are cut off by `slice`.
    expect(server.calls(FEE).slice(earlierCalls)).toMatchObject([
      { params: { options: { address_to: BITCOIN } } },
    ]);
  });

  it("is requested for the whole balance if the user types a higher amount", async () => {
    const { form, server, finish } = await openForm({}, "ETH");
    form.setAmount("1000");
    await finish(form.submit());
    expect(server.calls(FEE).at(-1)?.params).toMatchObject({ options: { amount: form.wallet?.total } });
  });

  // The new fee can arrive as a string or as a number, and the form has to hold the same string in
  // both cases.
  it.each(["0.00002", 0.00002])(
    "is shown again before the payment if the server has changed it to %j",
    async (new_fee) => {
      const { form, server, root, finish } = await openForm({ amount: "0.005" });
      server.failNext("wallets.withdrawals.create", CommonErrorCode.EstimatedFeeChanged, {
        new_fee,
        old_fee: "0.00005",
      });
      expect(await finish(createWithdrawal(root, form))).toBeUndefined();
      expect([form.fee, root.flashMessage.getMessages()[0]?.title]).toEqual([
        "0.00002",
        expect.stringContaining("0.00002"),
      ]);
      // Only one request was set to fail, so the repeated attempt succeeds after the user has seen
      // the new fee.
      expect(await finish(createWithdrawal(root, form))).toBeDefined();
    },
  );
});

it("keeps what the user has typed until the parameters of the route change", async () => {
  const { form, server, finish } = await openForm({ amount: "0.005", comment: "rent" });
  form.setAmount("0.006");
  // A new object with the same contents, such as a render can produce, doesn't count as a change
  // and must not reset the typed amount.
  form.setParams({ ...form.params });
  expect([form.amount, form.comment]).toEqual(["0.006", "rent"]);
  // The check of the first address is still waiting when a valid one replaces it. Its late result
  // must not mark the new address as invalid.
  const release = server.hold(VALIDATE);
  form.setAddressTo("nonsense");
  const check = form.validateAddressTo();
  form.setAddressTo(BITCOIN);
  release();
  await finish(check);
  expect(form.addressToError).toBeUndefined();
  // A changed parameter replaces what was typed, even if its new value is undefined, as with the
  // amount.
  form.setParams({ ...form.params, addressTo: "another", amount: undefined });
  expect([form.addressTo, form.amount, form.comment]).toEqual(["another", undefined, "rent"]);
});

it("checks the address again after the user has changed the network", async () => {
  const { form, finish } = await openForm({ amount: "100" }, "USDT");
  expect(await finish(form.submit())).toMatchObject({ addressNetwork: "ethereum:main" });
  // The address itself stays the same, but an Ethereum address isn't valid on Tron. The refresh
  // has to report this although nobody has touched the field.
  form.setParams({ ...form.params, addressNetwork: "tron:main" });
  await finish(form.refresh());
  expect([form.outputCurrency?.network, form.addressToError]).toEqual([
    "tron:main",
    SendAddressValidatorError.AddressInvalid,
  ]);
  expect(await finish(form.submit())).toBeUndefined();
});
