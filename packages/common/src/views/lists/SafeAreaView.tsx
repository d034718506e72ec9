import type { ComponentPropsWithRef } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { readVerticalPadding } from "../styling";

interface Props extends ComponentPropsWithRef<typeof View> {
  edges: readonly ("top" | "bottom")[];
}

/**
 * Adds what the device covers at those edges to its own padding. The library's own view has the phone do it, which
 * doesn't know where a frame around the view keeps clear already.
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
