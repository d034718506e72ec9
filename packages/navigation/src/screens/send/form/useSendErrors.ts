import { SendAddressValidatorError, type TextKey, useStrings } from "core";
import type { PromptOutputAddressBindingState } from "./PromptOutputAddressBindingState";
import { useSendAmountErrorTexts } from "./SendAmountValidator";

const ADDRESS_TEXTS: Readonly<Record<SendAddressValidatorError, TextKey>> = {
  [SendAddressValidatorError.EmptyAddress]: "sendCrypto.validation.addressShouldBeNonEmpty",
  [SendAddressValidatorError.CannotBePerformedOnUserAddress]:
    "sendCrypto.validation.sendCannotBePerformedOnUserAddress",
  [SendAddressValidatorError.AddressInvalid]: "sendCrypto.validation.addressInvalid",
  [SendAddressValidatorError.Aborted]: "sendCrypto.validation.aborted",
};

/** What stands in the way of sending, in words. For observing views. */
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
  const amountTexts = useSendAmountErrorTexts(min, fee, cryptoCurrency?.code ?? "");
  const address = addressToError === undefined ? undefined : strings[ADDRESS_TEXTS[addressToError]];
  const amount = amountError === undefined ? undefined : amountTexts[amountError];
  const max = isMinFeeMoreThanAvailableMax
    ? strings["sendCrypto.validation.networkFeeExceedsMax"]
    : undefined;
  const total = isMoreThanBalance ? strings["sendCrypto.validation.amountAndFeeMoreThanTotal"] : undefined;
  return { address, amount, max, total, first: address ?? amount ?? max ?? unavailableText };
}
