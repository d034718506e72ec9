/*
 * Draws a decimal field with a currency button inside it and a collapsible error below it. The
 * parent holds the amount and the error. Typing and pressing a limit in the error both go through
 * `onChangeAmount`, so the parent handles them alike.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type Ref, useCallback } from "react";
import { type TextInput, View } from "react-native";
import { CollapsableContainer, DecimalInput, ErrorMarkdown, InputVariant } from "ui";
import { CurrencySelectButton } from "../../../parts";

interface Props {
  ref?: Ref<TextInput>;
  amount?: string;
  /**
   * Gets typed text as well as the target of a pressed link in `errorText`.
   */
  onChangeAmount: (amount: string | undefined) => void;
  currency?: string;
  fractionDigits: number;
  /** A message in Markdown. Each link in it is an amount, and pressing the link enters that amount. */
  errorText?: string;
  onCurrencyPress: () => void;
}

/** The field for the amount to buy, with a button to choose another currency. */
export const BuyAmountInput = observer(function BuyAmountInput({
  ref,
  amount,
  onChangeAmount,
  currency = "",
  fractionDigits,
  errorText,
  onCurrencyPress,
}: Props) {
  const strings = useStrings();
  // `DecimalInput` takes the button as a component. Without `useCallback`, each render would make
  // a new component type, and React would mount the button afresh at each keystroke.
  const Currency = useCallback(
    () => (
      <CurrencySelectButton
        currencyCode={currency.toUpperCase()}
        onPress={onCurrencyPress}
        hasError={errorText !== undefined}
      />
    ),
    [onCurrencyPress, errorText, currency],
  );
  // The test is for `undefined`, so even an empty `errorText` counts as an error. A link with an
  // empty target is ignored, so it can't clear the amount.
  return (
    <View>
      <DecimalInput
        ref={ref}
        label={strings["receiveCryptoScreen.fiat.amount"]}
        placeholder={strings["sendCrypto.paymentForm.placeholder"]}
        value={amount}
        fractionDigits={fractionDigits}
        variant={errorText === undefined ? InputVariant.Default : InputVariant.Error}
        onChangeDecimal={onChangeAmount}
        Slot={Currency}
      />
      <CollapsableContainer expanded={errorText !== undefined} topOffset={10}>
        <ErrorMarkdown styles={ERROR_STYLES} onPress={(limit) => limit !== "" && onChangeAmount(limit)}>
          {errorText}
        </ErrorMarkdown>
      </CollapsableContainer>
    </View>
  );
});

const ERROR_STYLES = {
  paragraph: { paddingHorizontal: 0, fontSize: 12, lineHeight: 18, textAlign: "left" },
  link: { textDecorationLine: "underline" },
} as const;
