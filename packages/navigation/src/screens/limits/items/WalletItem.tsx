/*
 * Draws a pressable row with the currency's logo, its name and a plus icon. The caller supplies
 * the press handler and says whether the row is first or last in its group, which decides the
 * rounded corners.
 */
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { type StyleProp, Text, type ViewStyle } from "react-native";
import { CurrencyCircleLogo, TouchableListItem } from "ui";
import { PlusSvg } from "ui/icons";
import type { WalletItemData } from "../limitItems";
import { getRowCornerStyle, type RowPlace } from "./getRowCornerStyle";

interface Props extends RowPlace {
  data: WalletItemData;
  onPress: () => void;
  testID?: string;
  /**
   * Applied last, so it can override the row's own spacing, background and corners.
   */
  style?: StyleProp<ViewStyle>;
}

/** A wallet without limits, to which the user can add one. */
export const WalletItem = observer(function WalletItem({
  data: { currency },
  onPress,
  testID,
  style,
  ...place
}: Props) {
  const { palette } = useTheme();
  return (
    <TouchableListItem
      onPress={onPress}
      testID={testID}
      accessibilityRole="button"
      style={[
        { gap: 12, padding: 15, backgroundColor: palette.uiAdditional2 },
        getRowCornerStyle(place),
        style,
      ]}
    >
      <CurrencyCircleLogo code={currency.code} size={40} />
      <Name numberOfLines={1}>{currency.name}</Name>
      <PlusSvg width={12} color={palette.uiMain} />
    </TouchableListItem>
  );
});

/**
 * `flex: 1` takes the space between logo and icon. This pushes the plus to the far edge and makes
 * a long name end in an ellipsis instead of moving the icon.
 */
const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flex: 1, fontSize: 16, lineHeight: 22, color: palette.textPrimary },
}));
