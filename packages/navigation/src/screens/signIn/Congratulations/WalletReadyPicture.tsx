/*
 * Draws the logo in the middle of a fixed area and places the tick and the stars over it by
 * absolute offsets.
 */
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { CheckRoundedSVG, SmoothStarSvg } from "ui/icons";
import { TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg } from "ui/images";

/** The app's logo with a tick, surrounded by stars. */
export const WalletReadyPicture = observer(function WalletReadyPicture() {
  const { palette, select } = useTheme();
  // The theme decides which of the two logos is drawn, and both get the same size.
  const Logo = select(TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg);
  return (
    <View style={styles.picture}>
      <Logo width={110} height={104} />
      <CheckRoundedSVG color={palette.background} style={styles.tick} />
      <SmoothStarSvg width={25} height={25} color={palette.additional2} style={styles.upperLeft} />
      <SmoothStarSvg width={20} height={20} color={palette.additional1} style={styles.upperRight} />
      <SmoothStarSvg width={20} height={20} color={palette.additional1} style={styles.lowerLeft} />
      <SmoothStarSvg width={25} height={25} color={palette.additional2} style={styles.lowerRight} />
    </View>
  );
});

/**
 * The offsets depend on the sizes. The 110 by 104 logo, centred in 210 by 160, is 50 from the
 * right and 28 from the bottom, so the tick at 48 and 26 extends 2 points past its corner.
 */
const styles = StyleSheet.create({
  picture: { width: 210, height: 160, alignItems: "center", justifyContent: "center" },
  tick: { position: "absolute", right: 48, bottom: 26 },
  upperLeft: { position: "absolute", top: 8, left: 14 },
  upperRight: { position: "absolute", top: 22, right: 10 },
  lowerLeft: { position: "absolute", bottom: 18, left: 6 },
  lowerRight: { position: "absolute", right: 12, bottom: 2 },
});
