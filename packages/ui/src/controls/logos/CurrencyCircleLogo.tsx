/*
 * Draws a round logo for a currency code, with an optional lock badge on its edge. The code is
 * looked up in `currencyIcons`, and if there is no drawing, the code itself becomes the text, in a
 * size that `getCodeSize` derives from the circle.
 */
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { LockSvg } from "../../icons";
import { currencyIcons } from "./currencyIcons";

interface Props {
  code: string;
  size: number;
  isLocked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The logo of a coin or the sign of a currency. Currencies without a drawing show their code. */
export const CurrencyCircleLogo = observer(function CurrencyCircleLogo({
  code,
  size,
  isLocked = false,
  style,
}: Props) {
  const { palette, fontByWeight } = useTheme();
  const Icon = currencyIcons.get(code);
  // "UNKNOWN" gets the background even if it has a drawing. Other drawings go without it.
  const hasBackground = Icon === undefined || code === "UNKNOWN";
  // The size comes after `style`, so callers can't change the width or height through `style`.
  return (
    <View
      style={[
        styles.circle,
        hasBackground && { backgroundColor: palette.uiMain },
        style,
        { width: size, height: size },
      ]}
    >
      {Icon ? (
        <Icon />
      ) : (
        <Text
          allowFontScaling={false}
          numberOfLines={1}
          style={[fontByWeight("500"), { fontSize: getCodeSize(code, size), color: palette.whitey }]}
        >
          {code}
        </Text>
      )}
      {isLocked && (
        <View style={[styles.badge, { borderColor: palette.background, backgroundColor: palette.success }]}>
          <LockSvg color="white" />
        </View>
      )}
    </View>
  );
});

/** Returns a font size that is small enough for a long code to fit into the circle. */
function getCodeSize(code: string, circleSize: number): number {
  // In a circle of 40, four letters get 1.3 * 40 / 4 = 13, which is also the upper limit, and five
  // get 10.4. An empty code divides by zero, and the limit turns the infinite result into 13.
  return Math.min(13, (1.3 * circleSize) / code.length);
}

const styles = StyleSheet.create({
  circle: { alignItems: "center", justifyContent: "center", borderRadius: 9999 },
  badge: {
    position: "absolute",
    right: -2,
    bottom: -2,
    width: 18,
    height: 18,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: 50,
  },
});
