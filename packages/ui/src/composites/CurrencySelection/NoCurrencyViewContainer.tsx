/*
 * Puts its children in a scroll view that keeps the safe area at the bottom free and, in narrow
 * windows, the height of the tab bar as well.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useTabBarLayout } from "../../structure/TabBar";
import { useIsDimensions } from "../../theme";
import { SafeAreaInset, SafeAreaScrollView } from "../layouts";

/** Centres the message that a currency picker shows when there is nothing to choose from. */
export const NoCurrencyViewContainer = observer(function NoCurrencyViewContainer({
  children,
}: {
  children: ReactNode;
}) {
  // Hooks must run on each render, so the height is read even in wide windows, where it isn't
  // used.
  const { height } = useTabBarLayout();
  const isWide = useIsDimensions("lg");
  return (
    <SafeAreaScrollView
      insets={SafeAreaInset.BOTTOM}
      extra={isWide ? undefined : { bottom: height }}
      contentContainerStyle={styles.content}
    >
      {children}
    </SafeAreaScrollView>
  );
});

const styles = StyleSheet.create({ content: { alignItems: "center", justifyContent: "center" } });
