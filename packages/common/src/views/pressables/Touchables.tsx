/*
 * Provides variants of `Pressable` that differ only in how they react visibly to a press.
 */
import { Pressable } from "./Pressable";
import type { PressableProps } from "./PressableProps";

export function TouchableOpacity({ activeOpacity = 0.2, ...others }: PressableProps) {
  return <Pressable rippleColor="transparent" {...others} activeOpacity={activeOpacity} />;
}

export function TouchableHighlight(props: PressableProps) {
  return <Pressable underlayColor="#00000033" {...props} />;
}

export function TouchableWithoutFeedback(props: PressableProps) {
  // These props follow the spread, so callers can't override them.
  return <Pressable {...props} activeOpacity={0} pressedColor="transparent" />;
}
