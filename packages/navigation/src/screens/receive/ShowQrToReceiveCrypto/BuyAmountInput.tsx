import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type Ref, useCallback } from "react";
import { Text, type TextInput, View } from "react-native";
import { CollapsableContainer, DecimalInput, ErrorMarkdown, InputVariant } from "ui";
import { ArrowDownWideSvg } from "ui/icons";

interface Props {
  ref?: Ref<TextInput>;
  amount?: string;
  onChangeAmount: (amount: string | undefined) => void;
  currency?: string;
  fractionDigits: number;
  /** Markdown. A link in it is an amount to take over. */
  errorText?: string;
  onCurrencyPress: () => void;
}

/** How much to buy, and of what. */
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
  const { palette } = useTheme();
  const Currency = useCallback(
    () => (
      <Chip onPress={onCurrencyPress} style={errorText !== undefined && { borderLeftColor: palette.error }}>
        <Code>{currency.toUpperCase()}</Code>
        <ArrowDownWideSvg width={12} height={12} color={palette.uiAdditional1} />
      </Chip>
    ),
    [onCurrencyPress, errorText, currency, palette],
  );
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
          {errorText ?? ""}
        </ErrorMarkdown>
      </CollapsableContainer>
    </View>
  );
});

const ERROR_STYLES = {
  paragraph: { paddingHorizontal: 0, fontSize: 12, lineHeight: 18, textAlign: "left" },
  link: { textDecorationLine: "underline" },
} as const;

const Chip = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    gap: 7,
    paddingHorizontal: 15,
    borderLeftWidth: 1,
    borderLeftColor: palette.uiSecondary,
  },
}));

const Code = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, color: palette.textPrimary },
}));
