/*
 * Centres a currency's sign on a disc whose colour depends on `active`. Codes missing from
 * `fiatIcons` get the drawing for an unknown currency.
 */
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { UnknownCircleSvg } from "../../images";
import { useIsDimensions } from "../../theme";
import { fiatIcons } from "./currencyIcons";

interface Props {
  code: string;
  size: number;
  active: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The sign of a fiat currency on a disc, which is coloured if the currency is selected. */
export const FiatCircleLogo = observer(function FiatCircleLogo({ code, size, active, style }: Props) {
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  const Icon = fiatIcons.get(code) ?? UnknownCircleSvg;
  // At size 46, the sign is 20 wide and 23 high, or about 31 high in the wide layout. `size` comes
  // after `style` and overrides its dimensions.
  return (
    <View
      style={[
        styles.disc,
        { backgroundColor: active ? palette.primary : palette.uiMain },
        style,
        { width: size, height: size },
      ]}
    >
      <Icon style={{ width: size / 2.3, height: size / (isWide ? 1.5 : 2) }} />
    </View>
  );
});

/**
 * A radius of 50 gives a full circle only up to a size of 100.
 */
const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center", borderRadius: 50 },
});
