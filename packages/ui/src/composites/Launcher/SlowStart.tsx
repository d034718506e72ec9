import { darkPalette, lightPalette } from "common/views";
import { ActivityIndicator, StyleSheet, useColorScheme, View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { PRODUCT_LOGO_SHAPE } from "../../images/productLogoShape";
import { LOGO_SIZE } from "./AnimatedLogoMask";

/**
 * The splash screen with a progress indicator. Shown during a slow start, when neither the theme nor the texts are
 * available yet.
 */
export function SlowStart() {
  const { background, primary } = useColorScheme() === "dark" ? darkPalette : lightPalette;
  return (
    <View style={[styles.screen, { backgroundColor: primary }]}>
      <Svg
        width={LOGO_SIZE}
        height={LOGO_SIZE}
        viewBox={`0 0 ${PRODUCT_LOGO_SHAPE.size} ${PRODUCT_LOGO_SHAPE.size}`}
      >
        <Path d={PRODUCT_LOGO_SHAPE.leftBand} fill={background} />
        <Path d={PRODUCT_LOGO_SHAPE.rightBand} fill={background} />
      </Svg>
      <ActivityIndicator size="large" color={background} style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center" },
  // Takes up no space, so that the logo doesn't move from the middle.
  spinner: { position: "absolute", top: "50%", marginTop: LOGO_SIZE },
});
