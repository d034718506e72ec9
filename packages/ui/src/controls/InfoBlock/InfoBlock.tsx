/*
 * Renders a text beside an icon on a coloured background. The kind selects a row of a static
 * table, whose palette tokens are resolved against the current theme on each render.
 */
import { type PaletteToken, useTheme } from "common/views";
import { StyleSheet, Text, View } from "react-native";
import { CheckSvg, type Icon as IconView, InfoSvg, WarningSvg } from "../../icons";

type Kind = "info" | "warning" | "success" | "danger";

interface Look {
  background: PaletteToken;
  Icon: IconView;
  iconColor: PaletteToken;
  textColor: PaletteToken;
}

/**
 * Holds tokens instead of colours, so that one table serves every theme. The `Record` type demands
 * a complete look for each new kind.
 */
const LOOKS: Record<Kind, Look> = {
  info: { background: "info", Icon: InfoSvg, iconColor: "whitey", textColor: "blackout" },
  warning: {
    background: "additionalOrange2",
    Icon: WarningSvg,
    iconColor: "attention",
    textColor: "textAdditional1",
  },
  success: { background: "success", Icon: CheckSvg, iconColor: "whitey", textColor: "blackout" },
  danger: { background: "error", Icon: WarningSvg, iconColor: "whitey", textColor: "blackout" },
};

/** A coloured notice. */
export function InfoBlock({ kind = "info", text }: { kind?: Kind; text: string }) {
  const { palette, fontByWeight } = useTheme();
  const { background, Icon, iconColor, textColor } = LOOKS[kind];
  return (
    <View style={[styles.root, { backgroundColor: palette[background] }]}>
      <Icon color={palette[iconColor]} style={styles.icon} />
      <Text style={[styles.text, fontByWeight("500"), { color: palette[textColor] }]}>{text}</Text>
    </View>
  );
}

/**
 * `flex: 1` limits the text to the width that the icon leaves, so a long notice wraps instead of
 * overflowing the row.
 */
const styles = StyleSheet.create({
  root: { flexDirection: "row", alignItems: "center", padding: 16, borderRadius: 10 },
  icon: { marginRight: 10 },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
});
