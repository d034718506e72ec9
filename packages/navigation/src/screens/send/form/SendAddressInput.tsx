/*
 * Binds the text field for the recipient's address to the shared withdrawal state. The state
 * supplies the text and the error, and typing and leaving the field go back to its methods. The
 * label and the scan button are handed to `Input` as components, so they are memoized to keep
 * their identity between renders. The label is an observer of its own and reads the network
 * straight from the state.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { formatCurrencyShortDescription, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentProps, useCallback } from "react";
import { Text } from "react-native";
import { FieldButton, Input, InputVariant } from "ui";
import { ArrowDownWideSvg, QrSvg } from "ui/icons";
import type { PromptOutputAddressBindingState } from "./PromptOutputAddressBindingState";

/**
 * The text and its change handler are left out, because both belong to `state`.
 */
interface Props extends Omit<ComponentProps<typeof Input>, "value" | "onChangeText"> {
  state: PromptOutputAddressBindingState;
  onNetworkPress: () => void;
  /** Whether the field has a button that opens the scanner. */
  showAction?: boolean;
  onScanPress: () => void;
}

/**
 * The field for the recipient's address. If the currency has several networks, the field's label shows the network and
 * lets the user change it.
 */
export const SendAddressInput = observer(function SendAddressInput({
  state,
  onNetworkPress,
  showAction = true,
  onScanPress,
  ...others
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // A new function on each render would be a new component type for React, which would then
  // remount the label. The callback hands over the state object without reading its fields, so the
  // label itself tracks them.
  const Label = useCallback(
    () => <LabelWithNetwork state={state} onPress={onNetworkPress} />,
    [state, onNetworkPress],
  );
  const scanLabel = strings["screenTitle.qrCode"];
  // The dependencies change with the language, the theme and `onScanPress`, so a caller that
  // creates a new `onScanPress` on each render undoes the memoization.
  const Scanner = useCallback(
    () => (
      <FieldButton testID="qr_scanner_btn" accessibilityLabel={scanLabel} onPress={onScanPress}>
        <QrSvg width={20} height={20} color={palette.info} />
      </FieldButton>
    ),
    [scanLabel, onScanPress, palette],
  );
  // The order of the props matters. Those before `others` are defaults that a caller can replace,
  // while those after it override what the caller passes, including an `onBlur`.
  return (
    <Input
      testID="wallet-input"
      accessibilityLabel={strings["sendCrypto.addressForm.placeholder"]}
      placeholder={strings["sendCrypto.addressForm.placeholder"]}
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      {...others}
      LabelComponent={Label}
      variant={state.addressToError === undefined ? InputVariant.Default : InputVariant.Error}
      value={state.addressTo}
      onChangeText={state.setAddressTo}
      onBlur={state.onBlurAddressInput}
      Slot={showAction ? Scanner : undefined}
    />
  );
});

const LabelWithNetwork = observer(function LabelWithNetwork({
  state: { networkShown, networkChangeEnabled, outputCurrency },
  onPress,
}: {
  state: PromptOutputAddressBindingState;
  onPress: () => void;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <LabelRow testID="blockchain_list" disabled={!networkChangeEnabled} hitSlop={10} onPress={onPress}>
      <LabelText>{strings["sendCrypto.addressForm.labelWithNetwork"]}</LabelText>
      {networkShown && outputCurrency && (
        <LabelText style={networkChangeEnabled && { color: palette.info }}>
          {formatCurrencyShortDescription(outputCurrency.name, outputCurrency.contract_type)}
        </LabelText>
      )}
      {networkShown && networkChangeEnabled && (
        <ArrowDownWideSvg width={14} height={14} color={palette.uiAdditional1} />
      )}
    </LabelRow>
  );
});

const LabelRow = variance(TouchableOpacity)(() => ({
  root: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 5, marginBottom: 10 },
}));

const LabelText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 17, color: palette.textPrimary },
}));
