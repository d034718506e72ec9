import { ScrollView } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** A scroll view that is at most as tall as the window, minus the system's navigation bar. */
export const MenuScrollView = observer(function MenuScrollView({
  style,
  ...others
}: ComponentProps<typeof ScrollView>) {
  const { height } = useRoot().windowDimensionsState.window;
  const { bottom } = useSafeAreaInsets();
  return <ScrollView style={[{ maxHeight: height - bottom }, style]} {...others} />;
});
