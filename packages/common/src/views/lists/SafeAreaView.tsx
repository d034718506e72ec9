import type { ComponentPropsWithRef } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { readVerticalPadding } from "../styling";

interface Props extends ComponentPropsWithRef<typeof View> {
  edges: readonly ("top" | "bottom")[];
}

/**
 * Adds the safe area at the given edges to the view's own padding. Use this instead of the library's `SafeAreaView`,
 * which ignores `SafeAreaInsetsContext` on phones. Inside a view that has already added the safe area, the library's
 * view would add it again.
 */
export function SafeAreaView({ edges, style, ...others }: Props) {
  const insets = useSafeAreaInsets();
  const { paddingTop, paddingBottom } = readVerticalPadding(style);
  const clear = {
    paddingTop: Number(paddingTop) + (edges.includes("top") ? insets.top : 0),
    paddingBottom: Number(paddingBottom) + (edges.includes("bottom") ? insets.bottom : 0),
  };
  return <View {...others} style={[style, clear]} />;
}
