/** Why a scanned code or a payment link did not lead to the send form. */
export enum AddressRedirectError {
  NoCryptoCode,
  NetworkError,
  UnsupportedCrypto,
  MultipleWallets,
  NoWallet,
  EmptyAddress,
  CannotBePerformedOnUserAddress,
  AddressInvalid,
  Aborted,
}
