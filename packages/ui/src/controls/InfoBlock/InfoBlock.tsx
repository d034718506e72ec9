import { type PaletteToken, useTheme } from "common/views";
import { StyleSheet, Text, View } from "react-native";
import { CheckSvg, type Icon as IconView, InfoSvg, WarningSvg } from "../../icons";

type Kind = "info" | "warning" | "success" | "danger";

const LOOKS: Record<Kind, { ground: PaletteToken; Icon: IconView; iconColor: PaletteToken }> = {
  info: { ground: "info", Icon: InfoSvg, iconColor: "whitey" },
  warning: { ground: "additionalOrange2", Icon: WarningSvg, iconColor: "attention" },
  success: { ground: "success", Icon: CheckSvg, iconColor: "whitey" },
  danger: { ground: "error", Icon: WarningSvg, iconColor: "whitey" },
};

/** A coloured notice. */
export function InfoBlock({ kind = "info", text }: { kind?: Kind; text: string }) {
  const { palette, fontByWeight } = useTheme();
  const { ground, Icon, iconColor } = LOOKS[kind];
  return (
    <View style={[styles.root, { backgroundColor: palette[ground] }]}>
      <Icon color={palette[iconColor]} style={styles.icon} />
      <Text style={[styles.text, fontByWeight("500"), { color: palette.textAdditional1 }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexDirection: "row", alignItems: "center", padding: 16, borderRadius: 10 },
  icon: { marginRight: 10 },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
});
