/*
 * Checks the money helpers through the folder's index, mostly with tables that pair an input with
 * the exact text expected. Amounts are compared as strings, so trailing zeros, minus signs and
 * exponents count. No test here calls `configureBigNumber`, so the results rest on the settings
 * that the helpers' own number class carries. The later groups cover limits, sorting and rate
 * history with small hand-made objects that hold just what the helpers need.
 */
import { RateHistoryPeriod, type RatePoint, type Wallet } from "api";
import { describe, expect, it } from "vitest";
import {
  currencyGraphFormatter,
  formatCryptoValue,
  formatExchangeRate,
  formatFiatValue,
  getHistoryItemChange,
  getMaxAmountForExchange,
  getMaxAmountForWithdrawal,
  isEnoughMoneyForSendOrExchange,
  isMinFeeMoreThanAvailableMax,
  keepMeaningfulDigitsInFiat,
  MoneyStatic,
  maxAmountRestrictedByLimit,
  type Numeric,
  patchRateHistoryWithLatestRate,
  readPositiveDecimal,
  sanitizeNumberInput,
  walletsByCurrencyPopularitySorter,
} from ".";

/**
 * Can be detached from its object because it doesn't use `this`.
 */
const { convert } = MoneyStatic;

// The middle column is computed while the table is built, so a helper that throws stops the whole
// file instead of failing one row. Decimals of small amounts follow from the exponent after
// rounding to two digits: "0.0996" becomes 0.10 with exponent -1, which gives 2 decimals. In the
// first graph row the range is 0.0001 with exponent -4, which gives 5. A range of zero falls back
// to the rate itself.
it.each<[string, string, string]>([
  // Converted amounts
  ["a converted amount as 0 if there is no rate", convert("1", ""), "0"],
  ["a converted amount of zero without a minus sign", convert("-1", 0), "0"],
  ["a converted amount as 0 if it is absurdly large", convert("1e999999999", "1e999999999"), "0"],
  [
    "a converted amount with all its decimals",
    convert("123456789.123456789", "0.000000000000000001"),
    "0.000000000123456789123456789",
  ],
  // Crypto
  ["a crypto amount with at most 8 decimals", formatCryptoValue("0.123456789"), "0.12345678"],
  ["a crypto amount without rounding it up", formatCryptoValue("1.999", 2), "1.99"],
  ["a crypto amount without trailing zeros", formatCryptoValue("-1.50", 2), "-1.5"],
  ["a crypto amount of zero without decimals", formatCryptoValue(0, 2), "0"],
  ["a tiny negative crypto amount as 0, without a minus sign", formatCryptoValue("-0.001", 2), "0"],
  ["a huge crypto amount without an exponent", formatCryptoValue(1e21), "1000000000000000000000"],
  ["an invalid crypto amount as 0", formatCryptoValue("abc"), "0"],
  // Fiat
  ["a fiat amount rounded to 2 decimals", formatFiatValue("1.005"), "1.01"],
  ["a tiny negative fiat amount as 0.00, without a minus sign", formatFiatValue("-0.004"), "0.00"],
  ["an invalid fiat amount as 0", formatFiatValue(Number.NaN), "0"],
  ["a missing fiat amount as an empty text", keepMeaningfulDigitsInFiat(), ""],
  ["a fiat amount of zero with 2 decimals", keepMeaningfulDigitsInFiat("0"), "0.00"],
  ["a large fiat amount with 2 decimals", keepMeaningfulDigitsInFiat("1234.567"), "1234.57"],
  ["a fiat amount just below 1 with 2 decimals", keepMeaningfulDigitsInFiat("0.5"), "0.50"],
  ["a small fiat amount with 2 significant digits", keepMeaningfulDigitsInFiat("0.000123"), "0.00012"],
  ["a small negative fiat amount with 2 significant digits", keepMeaningfulDigitsInFiat("-0.0456"), "-0.046"],
  ["a small fiat amount that is rounded up to 0.10", keepMeaningfulDigitsInFiat("0.0996"), "0.10"],
  ["a tiny fiat amount with 8 decimals", keepMeaningfulDigitsInFiat("0.0000000449"), "0.00000004"],
  // Rates
  [
    "a small exchange rate with 8 significant digits",
    formatExchangeRate("0.0000123456789"),
    "0.000012345679",
  ],
  ["a large exchange rate without trailing zeros", formatExchangeRate("65000.10"), "65000.1"],
  [
    "a rate in a graph with more decimals if it hardly changes",
    currencyGraphFormatter(1.00012345, 1.0001, 1.0002),
    "1.00012",
  ],
  [
    "a rate in a graph with 2 decimals if it changes a lot",
    currencyGraphFormatter(65000.123, 60000, 70000),
    "65000.12",
  ],
  [
    "a small rate in a graph with all its digits if it never changes",
    currencyGraphFormatter(0.000012, 0.000012, 0.000012),
    "0.000012",
  ],
])("formats %s", (_what, text, expected) => {
  expect(text).toBe(expected);
});

// Repeated groups of three prove that a separator marks thousands, so "1,234,567" loses its commas
// while "1,234" keeps its one. Otherwise the first separator is the decimal sign and later ones
// are dropped: "12,34.5" becomes "12,345". A leading zero rules out grouping.
it.each([
  ["12,", "12,"],
  ["1,234.56", "1234.56"],
  ["1.234.567,8", "1234567,8"],
  ["1,234,567", "1234567"],
  ["1 234 567.8", "1234567.8"],
  ["1,234", "1,234"],
  ["0,123,456", "0,123456"],
  ["1.2.3", "1.23"],
  ["1..2", "1.2"],
  ["12,34.5", "12,345"],
  [".5", "0.5"],
  [",5", "0,5"],
  [".", "."],
  [" $12.50 USD", "12.50"],
  ["1e5", ""],
  ["0x10", ""],
  ["5 10", ""],
  ["5 EUR (6 USD)", ""],
  ["", ""],
])("cleans up the typed amount %j", (typed, cleaned) => {
  expect(sanitizeNumberInput(typed)).toBe(cleaned);
});

// Plain digits and dots are returned as written, so "0.50" keeps its zero. "1e99" matches the
// pattern but is refused because it expands to 100 digits, over the maximum length of 40.
it.each([
  ["0", "0"],
  ["0.50", "0.50"],
  [".5", ".5"],
  ["+5", "5"],
  ["2.5E3", "2500"],
  ["1e-8", "0.00000001"],
  ["1e99", undefined],
  ["9".repeat(1100), undefined],
  ["Infinity", undefined],
  ["-1", undefined],
  ["0x10", undefined],
  ["", undefined],
  [null, undefined],
])("reads the amount %j in a link as %j", (text, number) => {
  expect(readPositiveDecimal(text)).toBe(number);
});

describe("sending and exchanging", () => {
  // The cast is enough because the limit helpers read only `total`.
  const wallet = (total: string) => ({ total }) as Wallet;

  // In the third row the limit of 1 is below the balance of 2, so 1 is available and the fee
  // leaves 0.9 to withdraw; the exchange ignores the fee. The last row fixes the boundaries: a fee
  // equal to the available amount isn't too high, and a limit equal to the balance doesn't
  // restrict it.
  it.each<[total: string, limit: Numeric | undefined, fee: Numeric | undefined, Record<string, unknown>]>([
    ["2", undefined, undefined, { withdrawal: "2", exchange: "2", isFeeTooHigh: false, isLimited: false }],
    ["2", "3", "0.1", { withdrawal: "1.9", exchange: "2", isFeeTooHigh: false, isLimited: false }],
    ["2", 1, "0.1", { withdrawal: "0.9", exchange: "1", isFeeTooHigh: false, isLimited: true }],
    ["2", 0, "0.1", { withdrawal: "0", exchange: "0", isFeeTooHigh: true, isLimited: true }],
    ["0.3", "0.3", "0.3", { withdrawal: "0", exchange: "0.3", isFeeTooHigh: false, isLimited: false }],
  ])("computes the maximum amount for balance %s, limit %s and fee %s", (total, limit, fee, expected) => {
    // An undefined fee selects the default of 0 in both functions that take one.
    expect({
      withdrawal: getMaxAmountForWithdrawal(wallet(total), limit, fee),
      exchange: getMaxAmountForExchange(wallet(total), limit),
      isFeeTooHigh: isMinFeeMoreThanAvailableMax(wallet(total), limit, fee),
      isLimited: maxAmountRestrictedByLimit(wallet(total), limit),
    }).toEqual(expected);
  });

  it("is possible as soon as the balance is above zero", () => {
    expect(
      ["0", "0.00", "0.000000001"].map((total) => isEnoughMoneyForSendOrExchange(wallet(total))),
    ).toEqual([false, false, true]);
  });
});

it("sorts wallets by the popularity of their currencies, with unknown currencies last", () => {
  const positions = { BTC: 0, ETH: 1 };
  const wallets = ["Y", "ETH", "X", "BTC"].map((currency) => ({ currency }));
  // The sort is stable, so Y stays ahead of X as long as the sorter treats two unknown currencies
  // as equal.
  wallets.sort((a, b) => walletsByCurrencyPopularitySorter(a, b, positions));
  expect(wallets.map(({ currency }) => currency)).toEqual(["BTC", "ETH", "Y", "X"]);
});

describe("rate history", () => {
  // The relative change depends on the order of the points and not on their timestamps, so those
  // can be left out.
  const point = (rate: string, timestamp = ""): RatePoint => ({ rate, timestamp });

  // A fall is positive: from 50 to 40 is 10 / 50 = 0.2, while from 100 to 110 is -0.1. A single
  // point is compared with itself, and an earlier rate of zero gives no result because it can't be
  // divided by.
  it.each<[string[], boolean, string | undefined]>([
    [["100", "50", "110"], true, "-0.1"],
    [["100", "50", "40"], false, "0.2"],
    [["100"], true, "0"],
    [["100"], false, "0"],
    [["0", "1"], true, undefined],
    [[], false, undefined],
  ])("returns the relative change of the rates %j", (rates, sinceFirst, change) => {
    expect(
      getHistoryItemChange(
        rates.map((rate) => point(rate)),
        sinceFirst,
      ),
    ).toBe(change);
  });

  it("starts at the beginning of the period and ends with the current rate", () => {
    // The points are out of order on purpose, since the function has to sort them by time.
    const history = [
      point("4", "2024-03-05T12:00:00.000Z"),
      point("1", "2024-03-04T11:59:00.000Z"),
      point("3", "2024-03-05T06:00:00.000Z"),
      point("2", "2024-03-04T12:00:00.000Z"),
    ];
    // A copy of the order, to show below that the caller's array isn't sorted in place.
    const given = [...history];
    const rate = { from: "BTC", to: "EUR", rate: "5", last_updated: "2024-03-05T12:00:00.000Z" };
    // Reads `rate` anew on each call, so changing its date further down affects the later calls.
    const patch = (period: RateHistoryPeriod) =>
      patchRateHistoryWithLatestRate(history, rate, period).map((item) => item.rate);
    // The day begins at 12:00 on March 4, exactly at point "2", so "1" from a minute earlier is
    // left out. Point "4" has the same time as the current rate and gives way to "5".
    expect(patch(RateHistoryPeriod.Day)).toEqual(["2", "3", "5"]);
    expect(patch(RateHistoryPeriod.All)).toEqual(["1", "2", "3", "5"]);
    expect(history).toEqual(given);
    // A newer rate follows the last point instead of replacing it.
    rate.last_updated = "2024-03-05T12:01:00.000Z";
    // The day now begins at 12:01, after point "2", which stays as the last rate known at that
    // moment.
    expect(patch(RateHistoryPeriod.Day)).toEqual(["2", "3", "4", "5"]);
    const undated = patchRateHistoryWithLatestRate(
      history,
      { ...rate, last_updated: "" },
      RateHistoryPeriod.All,
    );
    // The time comes from the clock here, so the test can only check that it is a valid date.
    expect(Date.parse(undated.at(-1)?.timestamp ?? "")).not.toBeNaN();
  });
});
