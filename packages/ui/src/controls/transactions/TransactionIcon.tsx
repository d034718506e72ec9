/*
 * Draws the flat icon for a kind of transaction and gives it the translated name of that kind for
 * screen readers. The icon and the name come from two separate tables, so a new kind needs an
 * entry in both.
 */
import { useTheme } from "common/views";
import { type TransactionFilterKind, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { getImageAccessibilityProps } from "./getImageAccessibilityProps";
import { transactionIcons } from "./transactionIcons";
import { transactionKindLabels } from "./transactionKindLabels";

interface Props {
  kind?: TransactionFilterKind;
  size?: number;
}

/** The icon for a kind of transaction in the history. A kind that this app doesn't know is shown as a dot. */
export const TransactionIcon = observer(function TransactionIcon({ kind, size }: Props) {
  const { palette } = useTheme();
  const strings = useStrings();
  // This is undefined both without a `kind` and for a kind that has no icons, and either case
  // leads to the dot.
  const Icon = kind && transactionIcons[kind]?.flat;
  // A size of 0 also falls back to 20 here, while the outer view gets `size` unchanged.
  const iconSize = size || 20;
  return (
    <View
      {...getImageAccessibilityProps(kind && strings[transactionKindLabels[kind]])}
      style={{ width: size, height: size }}
    >
      <View style={styles.frame}>
        {Icon ? (
          <Icon width={iconSize} height={iconSize} color={palette.foreground} />
        ) : (
          <View style={[styles.dot, { backgroundColor: palette.uiAdditional1 }]} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center" },
  dot: { width: 15, height: 15, borderRadius: 12 },
});
