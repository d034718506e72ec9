/*
 * Shows the logo for the current theme with either an error label or a maintenance cone on it.
 * Both exported components only choose the badge, and `MarkedLogo` does the drawing.
 */
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ErrorLabelSvg, type Icon as IconView, MaintenanceCone } from "../../icons";
import { TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg } from "../../images";

/** The product's logo with a badge. The badge is at the lower right corner of the parent view. */
const MarkedLogo = observer(function MarkedLogo({ Badge }: { Badge: IconView }) {
  const { isDark, palette } = useTheme();
  // The logo with "Dark" in its name is for the light theme.
  const Logo = isDark ? TovrinWalletLogoSvg : TovrinWalletLogoDarkSvg;
  return (
    <>
      <Logo width={86} height={86} />
      <Badge width={38} height={38} color={palette.background} style={styles.badge} />
    </>
  );
});

export function ErrorWalletLogo() {
  return <MarkedLogo Badge={ErrorLabelSvg} />;
}

export function MaintenanceWalletLogo() {
  return <MarkedLogo Badge={MaintenanceCone} />;
}

/**
 * The negative offset lets the badge hang 10 below the parent's edge.
 */
const styles = StyleSheet.create({ badge: { position: "absolute", right: 0, bottom: -10 } });
