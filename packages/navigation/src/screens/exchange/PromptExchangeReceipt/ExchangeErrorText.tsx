import { formatCryptoValue } from "common";
import { TouchableOpacity, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { FormError, MoneyText } from "ui";
import type { ExchangeFormBindingState } from "./ExchangeFormBindingState";

/**
 * The error message of the exchange form. If the amount is too small, the minimum appears next to the message. Pressing
 * the minimum enters it as the amount. The line keeps its height even if there is no message.
 */
export const ExchangeErrorText = observer(function ExchangeErrorText({
  state,
}: {
  state: ExchangeFormBindingState;
}) {
  const { error, minimum } = state;
  return (
    <Line testID="exchange_error_text" accessibilityLiveRegion="polite">
      <FormError>{error}</FormError>
      {minimum && (
        <TouchableOpacity testID="exchange-mim-amount-btn" hitSlop={10} onPress={minimum.apply}>
          <Minimum>
            {`${formatCryptoValue(minimum.amount, minimum.currency?.decimals)} ${minimum.currency?.code ?? ""}`}
          </Minimum>
        </TouchableOpacity>
      )}
    </Line>
  );
});

const Line = variance(View)(() => ({
  root: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    columnGap: 6,
    minHeight: 20,
  },
}));

const Minimum = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 14,
    lineHeight: 20,
    textDecorationLine: "underline",
    color: palette.error,
  },
}));
