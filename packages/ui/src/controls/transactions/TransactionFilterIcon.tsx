import { useTheme } from "common/views";
import type { TransactionFilterKind } from "core";
import { StyleSheet, View } from "react-native";
import { getImageAccessibilityProps } from "./getImageAccessibilityProps";
import { transactionIcons } from "./transactionIcons";

interface Props {
  kind: TransactionFilterKind;
  size: number;
  /** Leaves out the ring around the icon. */
  flat?: boolean;
  /** Set this if no text beside the icon names the kind of transaction. */
  accessibilityLabel?: string;
}

/** The icon for a kind of transaction in the filters of the history. */
export function TransactionFilterIcon({ kind, size, flat = false, accessibilityLabel }: Props) {
  const { palette } = useTheme();
  const icons = transactionIcons[kind];
  if (!icons) {
    return null;
  }
  const Icon = flat ? icons.flat : icons.rounded;
  return (
    <View {...getImageAccessibilityProps(accessibilityLabel)} style={{ width: size, height: size }}>
      <View
        style={[
          styles.frame,
          flat
            ? styles.flat
            : [styles.ring, { borderColor: palette.uiSecondary, backgroundColor: palette.background }],
        ]}
      >
        <Icon color={palette.foreground} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: "center", justifyContent: "center" },
  flat: { width: "100%", height: "100%" },
  ring: { borderWidth: 1, borderRadius: 50 },
});
