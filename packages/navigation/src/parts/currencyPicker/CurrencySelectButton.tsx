/*
 * Draws a field button with a currency code and a down arrow. It holds no state: the caller
 * supplies the code, reacts to the press and decides whether there is an error, which only
 * recolours the left border.
 */
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text } from "react-native";
import { FieldButton } from "ui";
import { ArrowDownWideSvg } from "ui/icons";

interface Props {
  currencyCode: string;
  onPress: () => void;
  hasError?: boolean;
  testID?: string;
}

/** The currency at the right end of an amount field. Users press it to change the currency. */
export const CurrencySelectButton = observer(function CurrencySelectButton({
  currencyCode,
  onPress,
  hasError = false,
  testID,
}: Props) {
  const { palette } = useTheme();
  return (
    <FieldButton
      testID={testID}
      onPress={onPress}
      style={[styles.button, hasError && { borderLeftColor: palette.error }]}
    >
      <Code>{currencyCode}</Code>
      <ArrowDownWideSvg width={12} height={12} color={palette.uiMain} />
    </FieldButton>
  );
});

const Code = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, color: palette.textPrimary },
}));

/**
 * A minimum rather than a fixed width: short codes don't make the button narrower than this, and
 * longer ones can still widen it.
 */
const styles = StyleSheet.create({ button: { minWidth: 90 } });
