export { type AddressHistoryEntry, AddressHistoryRepositoryImpl } from "./AddressHistoryRepository";
export { shouldStoreAddressOnError, toAddressRedirectError } from "./addressRedirectErrors";
export { BaseCurrencies } from "./BaseCurrencies";
export {
  type CurrencyDescription,
  MOCK_ALL_CURRENCY,
  MOCK_BITCOIN_CURRENCY,
  MOCK_MONERO_CURRENCY,
  MOCK_USD_CURRENCY,
  toCurrencyDescriptionFromCrypto,
  toCurrencyDescriptionFromFiat,
} from "./currencyDescriptions";
export {
  findNetworkEntry,
  findWithdrawalNetwork,
  formatCurrencyShortDescription,
  getCompositeId,
  getDefaultAddressParams,
  getDefaultBuyCurrency,
  getDefaultInOutCurrency,
  isFreeWithdrawalAvailable,
  isNetworkChangePossible,
  isNetworkShown,
  type TransferDirection,
} from "./currencyNetworks";
export * from "./currencySelection";
export type { ExchangeQuote } from "./ExchangeQuote";
export { SendAddressValidator, SendAddressValidatorError } from "./SendAddressValidator";
export * from "./transactions";
export { useBalanceCryptoValue } from "./useBalanceCryptoValue";
export { WalletLimitHelper } from "./WalletLimitHelper";
export { WalletLimitStatus } from "./WalletLimitStatus";
export * from "./WalletsState";
export {
  getDefaultAddressInfo,
  getLastCreatedAddressInfo,
  isOnNetwork,
  isOwnAddress,
} from "./walletAddresses";
