import { useReanimatedKeyboardAnimation } from "react-native-keyboard-controller";
import Animated, { useAnimatedStyle } from "react-native-reanimated";

/**
 * An empty space as tall as the open keyboard, minus `below`. `below` is the distance between this space and the lower
 * edge of the window.
 */
export function KeyboardSpacer({ below }: { below: number }) {
  const { height } = useReanimatedKeyboardAnimation();
  const style = useAnimatedStyle(() => ({ height: Math.max(-height.value - below, 0) }), [height, below]);
  return <Animated.View style={style} />;
}
