/*
 * Renders a pressable strip with a currency code and an arrow, separated from the field by a line
 * that also signals an error.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { ArrowDownWideSvg } from "ui/icons";

interface Props {
  currencyCode: string;
  onPress: () => void;
  hasError?: boolean;
  testID?: string;
}

/** At the right end of a field for an amount: the currency, which can be changed. */
export const CurrencySelectButton = observer(function CurrencySelectButton({
  currencyCode,
  onPress,
  hasError = false,
  testID,
}: Props) {
  const { palette } = useTheme();
  // Without an error the style is `false`, which React Native skips, so the line keeps its normal
  // color.
  return (
    <Strip testID={testID} onPress={onPress} style={hasError && { borderLeftColor: palette.error }}>
      <Code>{currencyCode}</Code>
      <ArrowDownWideSvg width={12} height={12} color={palette.uiAdditional1} />
    </Strip>
  );
});

/**
 * Stretches to the height of the field, so that the left border divides it completely. Of the
 * minimum width of 90, padding, border, gap and arrow take 30 + 1 + 7 + 12, which leaves 40 for
 * the code.
 */
const Strip = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 7,
    minWidth: 90,
    paddingHorizontal: 15,
    borderLeftWidth: 1,
    borderLeftColor: palette.uiSecondary,
  },
}));

const Code = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, color: palette.textPrimary },
}));
