/*
 * Stacks a title above the given controls with a small gap, and colors the title from the current
 * theme, so that it's readable in both.
 */
import { useTheme } from "common/views";
import type { ReactNode } from "react";
import { Text, View } from "react-native";

/** Shows one or more controls below a title. */
export function Sample({ title, children }: { title: string; children: ReactNode }) {
  const { palette } = useTheme();
  return (
    <View style={{ gap: 8 }}>
      <Text style={{ fontSize: 12, color: palette.textAdditional2 }}>{title}</Text>
      {children}
    </View>
  );
}
