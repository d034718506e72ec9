/*
 * Translates the error states of a withdrawal into one message for each kind of problem and picks
 * the one to show first.
 */
import { toAddressRedirectError, useGetAddressErrorText, useStrings } from "core";
import type { PromptOutputAddressBindingState } from "./PromptOutputAddressBindingState";
import { useSendAmountErrorTexts } from "./SendAmountValidator";

/**
 * Returns the messages about errors in the withdrawal, such as an invalid address. Only use this in observer
 * components.
 */
export function useSendErrors({
  addressToError,
  amountError,
  cryptoCurrency,
  fee = "0",
  isMinFeeMoreThanAvailableMax,
  min,
  isMoreThanBalance,
  unavailableText,
}: PromptOutputAddressBindingState) {
  const strings = useStrings();
  const getAddressErrorText = useGetAddressErrorText();
  const amountTexts = useSendAmountErrorTexts(min, fee, cryptoCurrency?.code ?? "");
  const address =
    addressToError === undefined ? undefined : getAddressErrorText(toAddressRedirectError(addressToError));
  // The comparison with `undefined` is needed because one of the error codes is 0.
  const amount = amountError === undefined ? undefined : amountTexts[amountError];
  const max = isMinFeeMoreThanAvailableMax
    ? strings["sendCrypto.validation.networkFeeExceedsMax"]
    : undefined;
  const total = isMoreThanBalance ? strings["sendCrypto.validation.amountAndFeeMoreThanTotal"] : undefined;
  // `first` prefers the address, then the amount, the maximum and finally the reason why sending
  // is unavailable. `total` isn't part of this chain, so a screen that shows it has to read it
  // separately.
  return { address, amount, max, total, first: address ?? amount ?? max ?? unavailableText };
}
