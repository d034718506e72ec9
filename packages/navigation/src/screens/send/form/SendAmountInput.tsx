/*
 * Renders the amount field, the error line below it and the control that enters the maximum, all
 * bound to the withdrawal state. Typing, pressing the minimum and pressing the maximum all go
 * through the same `setAmount`, and the result comes back as `amountError` and as the texts of
 * `useSendErrors`.
 */
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentProps, useCallback } from "react";
import { Text, View } from "react-native";
import { DecimalInput, InputVariant } from "ui";
import { CurrencyCodeLabel, MaximumAmount } from "../../../parts";
import type { PromptOutputAddressBindingState } from "./PromptOutputAddressBindingState";
import { SendAmountValidatorError } from "./SendAmountValidator";
import { useSendErrors } from "./useSendErrors";

interface Props
  extends Omit<ComponentProps<typeof DecimalInput>, "value" | "onChangeDecimal" | "label" | "placeholder"> {
  state: PromptOutputAddressBindingState;
  /** Whether the screen shows the error message in another place. */
  isErrorElsewhere?: boolean;
}

/** The field for the amount. The error message below it can also be about other fields. */
export const SendAmountInput = observer(function SendAmountInput({
  state,
  isErrorElsewhere = false,
  ...others
}: Props) {
  const strings = useStrings();
  const errors = useSendErrors(state);
  // `setAmount` is taken off the state and handed over as a plain function, so it has to work
  // without being called on its object.
  const { amount, amountError, cryptoCurrency, fee, max, min, setAmount } = state;
  const code = cryptoCurrency?.code;
  // Depends on the currency code alone, so the slot keeps its component type while the user types.
  const Code = useCallback(() => code && <CurrencyCodeLabel>{code.toUpperCase()}</CurrencyCodeLabel>, [code]);
  // An amount of exactly `"0"` is passed as undefined, so it counts as an empty field, while
  // `"0.0"` is passed on unchanged. The minimum can only be pressed if the address has no error,
  // because otherwise `errors.first` is the message about the address, and a press on it would
  // enter an unrelated amount.
  return (
    <View>
      <DecimalInput
        testID="amount-input"
        {...others}
        label={strings["sendCrypto.paymentForm.label"]}
        placeholder={strings["sendCrypto.paymentForm.placeholder"]}
        variant={errors.amount === undefined ? InputVariant.Default : InputVariant.Error}
        fractionDigits={cryptoCurrency?.fractionDigits}
        value={amount === "0" ? undefined : amount}
        onChangeDecimal={setAmount}
        Slot={Code as ComponentProps<typeof DecimalInput>["Slot"]}
      />
      {!isErrorElsewhere && (
        <ErrorLine testID="amount-error" accessibilityLiveRegion="polite">
          {amountError === SendAmountValidatorError.LessThanMin && errors.address === undefined ? (
            <TouchableOpacity onPress={() => setAmount(min)}>
              <ErrorText>
                <MinimumError text={errors.amount ?? ""} />
              </ErrorText>
            </TouchableOpacity>
          ) : (
            <ErrorText>{errors.first}</ErrorText>
          )}
        </ErrorLine>
      )}
      {errors.max === undefined && (
        <MaximumAmount
          label={
            strings[
              state.maxRestrictedByWalletLimit
                ? "sendCrypto.paymentForm.enterMaxWithLimitRestriction"
                : "sendCrypto.paymentForm.enterAllAmout"
            ]
          }
          // The maximum depends on the fee.
          amount={fee === undefined ? undefined : max}
          decimals={cryptoCurrency?.fractionDigits}
          onPress={() => setAmount(max)}
        />
      )}
    </View>
  );
});

/** Underlines the minimum amount at the end of the message, because pressing the message enters this amount. */
function MinimumError({ text }: { text: string }) {
  // The lazy match ends at the first long dash or colon, which stays in the head. For example,
  // `"Minimum: 0.001 BTC"` is split into `"Minimum:"` and the underlined `"0.001 BTC"`. Without a
  // match, the whole text becomes the head and the underlined part is empty.
  const [head = text] = text.match(/^.*?[—:]/) ?? [];
  return (
    <>
      {head.trim()} <Underlined>{text.slice(head.length).trim()}</Underlined>
    </>
  );
}

const ErrorLine = variance(View)(() => ({ root: { marginTop: 8 } }));

const ErrorText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, lineHeight: 18, color: palette.error },
}));

/**
 * Sets neither size nor colour, because a nested `Text` inherits them from the `ErrorText` around
 * it.
 */
const Underlined = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("700"), textDecorationLine: "underline" },
}));
