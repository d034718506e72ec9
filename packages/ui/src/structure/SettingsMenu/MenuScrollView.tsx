import { ScrollView } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** A scroll view that is never taller than the part of the window above the system's navigation buttons. */
export const MenuScrollView = observer(function MenuScrollView({
  style,
  ...others
}: ComponentProps<typeof ScrollView>) {
  const { height } = useRoot().windowDimensionsState.window;
  const { bottom } = useSafeAreaInsets();
  return <ScrollView style={[{ maxHeight: height - bottom }, style]} {...others} />;
});
