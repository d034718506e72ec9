import { observer } from "mobx-react-lite";
import type { ComponentPropsWithRef } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useBreakpoint } from "./responsive";

export const XL_CONTAINER_WIDTH = 1210;
export const CONTAINER_XL_HORIZONTAL_OFFSET = 15;

/**
 * Returns the width of the content in the widest windows, or `undefined` in all others, where the content fills its
 * parent.
 */
export function useResponsiveContainerWidth(): number | undefined {
  return useBreakpoint() === "xl" ? XL_CONTAINER_WIDTH : undefined;
}

/** The column in the middle of a wide window. It stays clear of bars and cut-outs at the sides of the device. */
export const Container = observer(function Container({
  style,
  ...others
}: ComponentPropsWithRef<typeof View>) {
  const width = useResponsiveContainerWidth();
  const { left, right } = useSafeAreaInsets();
  const padding = {
    paddingLeft: Math.max(left, CONTAINER_XL_HORIZONTAL_OFFSET),
    paddingRight: Math.max(right, CONTAINER_XL_HORIZONTAL_OFFSET),
  };
  return <View {...others} style={[styles.root, padding, width !== undefined && { width }, style]} />;
});

const styles = StyleSheet.create({
  root: {
    alignSelf: "center",
    width: "100%",
    maxWidth: "100%",
  },
});
