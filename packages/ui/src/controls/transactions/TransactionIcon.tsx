import { useTheme } from "common/views";
import type { TransactionFilterKind } from "core";
import { StyleSheet, View } from "react-native";
import { transactionIcons } from "./transactionIcons";

/** What kind of transaction a row of the history is: a dot for one that this app doesn't know. */
export function TransactionIcon({ kind, size }: { kind?: TransactionFilterKind; size?: number }) {
  const { palette } = useTheme();
  const Icon = kind && transactionIcons[kind]?.flat;
  const iconSize = size || 20;
  return (
    <View style={{ width: size, height: size }}>
      <View style={styles.frame}>
        {Icon ? (
          <Icon width={iconSize} height={iconSize} color={palette.foreground} />
        ) : (
          <View style={[styles.dot, { backgroundColor: palette.uiAdditional1 }]} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center" },
  dot: { width: 15, height: 15, borderRadius: 12 },
});
