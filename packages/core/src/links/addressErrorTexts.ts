import { useCallback } from "react";
import type { TextKey } from "../localization";
import { useStrings } from "../root/useRoot";
import { AddressRedirectError } from "../wallets";

/** A lost connection has no text: the prompt to load again speaks for it. */
export const ADDRESS_ERROR_TEXTS: Readonly<Partial<Record<AddressRedirectError, TextKey>>> = {
  [AddressRedirectError.NoCryptoCode]: "qrScan.validation.noCryptoCodeInQr",
  [AddressRedirectError.UnsupportedCrypto]: "qrScan.validation.unsupportedCrypto",
  [AddressRedirectError.MultipleWallets]: "qrScan.validation.multipleWallets",
  [AddressRedirectError.NoWallet]: "qrScan.validation.noWallet",
  [AddressRedirectError.EmptyAddress]: "sendCrypto.validation.addressShouldBeNonEmpty",
  [AddressRedirectError.CannotBePerformedOnUserAddress]:
    "sendCrypto.validation.sendCannotBePerformedOnUserAddress",
  [AddressRedirectError.AddressInvalid]: "sendCrypto.validation.addressInvalid",
  [AddressRedirectError.Aborted]: "sendCrypto.validation.aborted",
};

export function useGetAddressErrorText(): (error: AddressRedirectError) => string | undefined {
  const strings = useStrings();
  return useCallback(
    (error) => {
      const key = ADDRESS_ERROR_TEXTS[error];
      return key && strings[key];
    },
    [strings],
  );
}
