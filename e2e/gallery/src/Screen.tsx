/*
 * Draws a bordered box with a fixed height, 600 by default, and clips what doesn't fit, so that
 * the view inside can't cover the samples around it.
 */
import { useTheme } from "common/views";
import type { ReactNode } from "react";
import { View } from "react-native";

/** A frame for views that normally fill a screen. */
export function Screen({ height = 600, children }: { height?: number; children: ReactNode }) {
  const { palette } = useTheme();
  return (
    <View
      style={{
        height,
        overflow: "hidden",
        borderWidth: 1,
        borderColor: palette.uiSecondary,
        backgroundColor: palette.background,
      }}
    >
      {children}
    </View>
  );
}
