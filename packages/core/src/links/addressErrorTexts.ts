/*
 * Links each reason why a payment link can't be used to the text that explains it. Code outside
 * React, such as the QR code handler, looks up the key in the table and translates it itself,
 * while components get a ready function from the hook.
 */
import { useCallback } from "react";
import type { TextKey } from "../localization";
import { AddressRedirectError } from "../navigation/routeModel";
import { useStrings } from "../root/useRoot";

/**
 * The `Record` type makes a missing entry a compile error when a new reason is added.
 */
export const ADDRESS_ERROR_TEXTS: Readonly<Record<AddressRedirectError, TextKey>> = {
  [AddressRedirectError.NoCryptoCode]: "qrScan.validation.noCryptoCodeInQr",
  [AddressRedirectError.NetworkError]: "error.noConnection.title",
  [AddressRedirectError.UnsupportedCrypto]: "qrScan.validation.unsupportedCrypto",
  [AddressRedirectError.MultipleWallets]: "qrScan.validation.multipleWallets",
  [AddressRedirectError.NoWallet]: "qrScan.validation.noWallet",
  [AddressRedirectError.EmptyAddress]: "sendCrypto.validation.addressShouldBeNonEmpty",
  [AddressRedirectError.CannotBePerformedOnUserAddress]:
    "sendCrypto.validation.sendCannotBePerformedOnUserAddress",
  [AddressRedirectError.AddressInvalid]: "sendCrypto.validation.addressInvalid",
  [AddressRedirectError.Aborted]: "sendCrypto.validation.aborted",
};

/**
 * The returned function keeps its identity until the strings change.
 */
export function useGetAddressErrorText(): (error: AddressRedirectError) => string {
  const strings = useStrings();
  return useCallback((error) => strings[ADDRESS_ERROR_TEXTS[error]], [strings]);
}
