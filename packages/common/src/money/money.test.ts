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

const { convert } = MoneyStatic;

it.each<[string, string, string]>([
  // Products
  ["exact product", convert("123456789.123456789", "0.000000000000000001"), "0.000000000123456789123456789"],
  ["product without a rate", convert("1", ""), "0"],
  ["product of zero without a sign", convert("-1", 0), "0"],
  ["product of malicious amounts", convert("1e999999999", "1e999999999"), "0"],
  // Crypto
  ["truncated crypto", formatCryptoValue("0.123456789"), "0.12345678"],
  ["crypto never exceeds the balance", formatCryptoValue("1.999", 2), "1.99"],
  ["crypto without trailing zeros", formatCryptoValue("-1.50", 2), "-1.5"],
  ["crypto zero", formatCryptoValue(0, 2), "0"],
  ["crypto zero without a sign", formatCryptoValue("-0.001", 2), "0"],
  ["crypto without exponent", formatCryptoValue(1e21), "1000000000000000000000"],
  ["invalid crypto", formatCryptoValue("abc"), "0"],
  // Fiat
  ["rounded fiat", formatFiatValue("1.005"), "1.01"],
  ["fiat zero without a sign", formatFiatValue("-0.004"), "0.00"],
  ["invalid fiat", formatFiatValue(Number.NaN), "0"],
  ["missing fiat", keepMeaningfulDigitsInFiat(), ""],
  ["fiat zero", keepMeaningfulDigitsInFiat("0"), "0.00"],
  ["large fiat", keepMeaningfulDigitsInFiat("1234.567"), "1234.57"],
  ["fiat below 1", keepMeaningfulDigitsInFiat("0.5"), "0.50"],
  ["small fiat", keepMeaningfulDigitsInFiat("0.000123"), "0.00012"],
  ["negative small fiat", keepMeaningfulDigitsInFiat("-0.0456"), "-0.046"],
  ["fiat that rounds up to a larger size", keepMeaningfulDigitsInFiat("0.0996"), "0.10"],
  ["tiny fiat", keepMeaningfulDigitsInFiat("0.0000000449"), "0.00000004"],
  // Rates
  ["small rate", formatExchangeRate("0.0000123456789"), "0.000012345679"],
  ["large rate", formatExchangeRate("65000.10"), "65000.1"],
  ["graph of a steady rate", currencyGraphFormatter(1.00012345, 1.0001, 1.0002), "1.00012"],
  ["graph of a volatile rate", currencyGraphFormatter(65000.123, 60000, 70000), "65000.12"],
  ["graph of a small constant rate", currencyGraphFormatter(0.000012, 0.000012, 0.000012), "0.000012"],
])("formats an amount: %s", (_what, text, expected) => {
  expect(text).toBe(expected);
});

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
])("reads %j in a link as %j", (text, number) => {
  expect(readPositiveDecimal(text)).toBe(number);
});

describe("the maximum amount", () => {
  const wallet = (total: string) => ({ total }) as Wallet;

  it.each<[total: string, limit: Numeric | undefined, fee: Numeric | undefined, Record<string, unknown>]>([
    ["2", undefined, undefined, { withdrawal: "2", exchange: "2", isFeeTooHigh: false, isLimited: false }],
    ["2", "3", "0.1", { withdrawal: "1.9", exchange: "2", isFeeTooHigh: false, isLimited: false }],
    ["2", 1, "0.1", { withdrawal: "0.9", exchange: "1", isFeeTooHigh: false, isLimited: true }],
    ["2", 0, "0.1", { withdrawal: "0", exchange: "0", isFeeTooHigh: true, isLimited: true }],
    ["0.3", "0.3", "0.3", { withdrawal: "0", exchange: "0.3", isFeeTooHigh: false, isLimited: false }],
  ])("is right for the balance %s, the limit %s and the fee %s", (total, limit, fee, expected) => {
    expect({
      withdrawal: getMaxAmountForWithdrawal(wallet(total), limit, fee),
      exchange: getMaxAmountForExchange(wallet(total), limit),
      isFeeTooHigh: isMinFeeMoreThanAvailableMax(wallet(total), limit, fee),
      isLimited: maxAmountRestrictedByLimit(wallet(total), limit),
    }).toEqual(expected);
  });

  it("allows sending and exchanging as soon as the balance is above zero", () => {
    expect(
      ["0", "0.00", "0.000000001"].map((total) => isEnoughMoneyForSendOrExchange(wallet(total))),
    ).toEqual([false, false, true]);
  });
});

it("sorts wallets by popularity, with unknown currencies last and in their original order", () => {
  const positions = { BTC: 0, ETH: 1 };
  const wallets = ["Y", "ETH", "X", "BTC"].map((currency) => ({ currency }));
  wallets.sort((a, b) => walletsByCurrencyPopularitySorter(a, b, positions));
  expect(wallets.map(({ currency }) => currency)).toEqual(["BTC", "ETH", "Y", "X"]);
});

describe("rate history", () => {
  const point = (rate: string, timestamp = ""): RatePoint => ({ rate, timestamp });

  it.each<[string[], boolean, string | undefined]>([
    [["100", "50", "110"], true, "-0.1"],
    [["100", "50", "40"], false, "0.2"],
    [["100"], true, "0"],
    [["100"], false, "0"],
    [["0", "1"], true, undefined],
    [[], false, undefined],
  ])("returns the change of %j", (rates, sinceFirst, change) => {
    expect(
      getHistoryItemChange(
        rates.map((rate) => point(rate)),
        sinceFirst,
      ),
    ).toBe(change);
  });

  it("starts at the beginning of the period and ends with the current rate", () => {
    const history = [
      point("4", "2024-03-05T12:00:00.000Z"),
      point("1", "2024-03-04T11:59:00.000Z"),
      point("3", "2024-03-05T06:00:00.000Z"),
      point("2", "2024-03-04T12:00:00.000Z"),
    ];
    const given = [...history];
    const rate = { from: "BTC", to: "EUR", rate: "5", last_updated: "2024-03-05T12:00:00.000Z" };
    const patch = (period: RateHistoryPeriod) =>
      patchRateHistoryWithLatestRate(history, rate, period).map((item) => item.rate);
    expect(patch(RateHistoryPeriod.Day)).toEqual(["2", "3", "5"]);
    expect(patch(RateHistoryPeriod.All)).toEqual(["1", "2", "3", "5"]);
    expect(history).toEqual(given);
    const undated = patchRateHistoryWithLatestRate(
      history,
      { ...rate, last_updated: "" },
      RateHistoryPeriod.All,
    );
    expect(Date.parse(undated.at(-1)?.timestamp ?? "")).not.toBeNaN();
  });
});
