/*
 * Draws a pressable row in the style of a text field, with the chosen country or, if there is
 * none, the field's name as a placeholder. It holds no value: a press just calls onPress, and the
 * new country arrives through value.
 */
import { TouchableWithoutFeedback, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { scaleHeightWithFont } from "ui";
import { ArrowDownWideSvg } from "ui/icons";

interface Props {
  /**
   * An empty string means that no country is chosen.
   */
  value: string;
  onPress: () => void;
  testID: string;
}

/** Looks like a field, but opens the list of countries. */
export const SelectCountry = observer(function SelectCountry({ value, onPress, testID }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // Serves as placeholder and as spoken name. With Denmark chosen, a screen reader gets the label,
  // a colon and "Denmark".
  const label = strings["profileSettingsScreen.verification.address.country"];
  return (
    <Frame
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={value ? `${label}: ${value}` : label}
      onPress={onPress}
    >
      <Value isEmpty={!value} numberOfLines={1}>
        {value || label}
      </Value>
      <ArrowDownWideSvg color={palette.uiMain} />
    </Frame>
  );
});

/**
 * The height follows the font scale, so enlarged text still fits.
 */
const Frame = variance(TouchableWithoutFeedback)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    height: scaleHeightWithFont(50),
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 6,
    backgroundColor: palette.background,
  },
}));

/**
 * Takes the remaining width, which keeps the arrow at the right edge.
 */
const Value = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), flex: 1, fontSize: 15, color: palette.textMain },
  isEmpty: { color: palette.textAdditional3 },
}));
