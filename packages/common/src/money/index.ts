export * from "./format";
export * from "./limits";
export { configureBigNumber, type Numeric, readNumeric } from "./numeric";
export * from "./rateHistory";
export * from "./sanitizeNumberInput";
export * from "./walletsByCurrencyPopularitySorter";
