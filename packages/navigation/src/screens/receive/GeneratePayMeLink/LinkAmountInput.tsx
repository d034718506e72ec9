/*
 * Edits the optional amount of a pay-me link. The amount itself lives in the shared state, while
 * this component only remembers whether the field was opened before anything was typed. The wide
 * layout always shows the field, disabled while the amount is off; otherwise it appears only when
 * turned on. The currency limits the decimal places, up to a common maximum.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { Text, View } from "react-native";
import { DecimalInput, useIsDimensions } from "ui";
import { MinusSVG, PlusSvg } from "ui/icons";
import { CurrencyCodeLabel } from "../../../parts";
import { MAX_FRACTION_DIGITS } from "../parseAmountInput";
import type { GeneratePayMeLinkBindingState } from "./GeneratePayMeLinkBindingState";

/** The field for the link's optional amount, with a button that turns the amount on and off. */
export const LinkAmountInput = observer(function LinkAmountInput({
  state,
}: {
  state: GeneratePayMeLinkBindingState;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  const { amount, currency } = state;
  // The state stores "0" for no amount, so the field shows its placeholder instead of a zero.
  const hasAmount = amount !== "0";
  const [isOpened, setOpened] = useState(false);
  const isOn = hasAmount || isOpened;
  const toggle = () => {
    // Closing also has to clear the amount, or `hasAmount` would keep the field on. With "5"
    // entered, a press sets `isOpened` to false and the amount to "0", which together turn it off.
    setOpened(!isOn);
    if (isOn) {
      state.setAmount(undefined);
    }
  };
  // `Slot` takes a component. A new function on each render would be a new component type to
  // React, which would remount the label.
  const Currency = useCallback(
    () => <CurrencyCodeLabel>{currency?.code}</CurrencyCodeLabel>,
    [currency?.code],
  );
  const label = strings["generatePayMeLink.amount.label"];
  return (
    <View>
      <Header>
        <Label>{label}</Label>
        <Toggle
          testID="add_amount_button"
          accessibilityLabel={label}
          accessibilityState={{ expanded: isOn }}
          onPress={toggle}
        >
          {isOn ? <MinusSVG color={palette.info} /> : <PlusSvg color={palette.info} />}
        </Toggle>
      </Header>
      {(isWide || isOn) && (
        <DecimalInput
          testID="paymelink_amount_input"
          placeholder={strings["generatePayMeLink.amount.placeholder"]}
          value={hasAmount ? amount : undefined}
          fractionDigits={Math.min(currency?.decimals ?? MAX_FRACTION_DIGITS, MAX_FRACTION_DIGITS)}
          disabled={!isOn}
          onChangeDecimal={state.setAmount}
          Slot={Currency}
        />
      )}
      <Hint>{strings["generatePayMeLink.large.subtitle"]}</Hint>
    </View>
  );
});

const Header = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginBottom: 10 },
}));

/**
 * Shrinks so that a long label wraps instead of pushing the button out of the row.
 */
const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, color: palette.textMain },
}));

const Toggle = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    width: 38,
    height: 38,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: palette.uiPrimary,
  },
}));

const Hint = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    marginTop: 10,
    fontSize: 13,
    lineHeight: 18,
    color: palette.textAdditional2,
  },
}));
