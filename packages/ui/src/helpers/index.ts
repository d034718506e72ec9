export * from "./accountState";
export * from "./filterCurrencySelectionItems";
export * from "./getStoreLink";
export * from "./screenFocus";
export * from "./useBaseErrorDescription";
export * from "./useCryptoCurrencies";
export * from "./useGlobalWebNumberInput";
export * from "./useSetTwoFaGenerateSecret";
