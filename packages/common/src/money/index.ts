export {
  currencyGraphFormatter,
  formatCryptoValue,
  formatExchangeRate,
  formatFiatValue,
  keepMeaningfulDigitsInFiat,
  MoneyStatic,
} from "./format";
export {
  getMaxAmountForExchange,
  getMaxAmountForWithdrawal,
  isEnoughMoneyForSendOrExchange,
  isMinFeeMoreThanAvailableMax,
  maxAmountRestrictedByLimit,
} from "./limits";
export { configureBigNumber, type Numeric, readPositiveDecimal, toFiniteBigNumber } from "./numeric";
export { getHistoryItemChange, patchRateHistoryWithLatestRate, toLineChartDatum } from "./rateHistory";
export { sanitizeNumberInput } from "./sanitizeNumberInput";
export { walletsByCurrencyPopularitySorter } from "./walletsByCurrencyPopularitySorter";
