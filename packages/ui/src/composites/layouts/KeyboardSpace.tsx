import { useReanimatedKeyboardAnimation } from "react-native-keyboard-controller";
import Animated, { useAnimatedStyle } from "react-native-reanimated";

/** Stands at the lower edge of the window, as high as the keyboard over it. So much of that as is free below it is left out. */
export function KeyboardSpace({ below }: { below: number }) {
  const { height } = useReanimatedKeyboardAnimation();
  const style = useAnimatedStyle(() => ({ height: Math.max(-height.value - below, 0) }), [height, below]);
  return <Animated.View style={style} />;
}
