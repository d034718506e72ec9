import { useReanimatedKeyboardAnimation } from "react-native-keyboard-controller";
import Animated, { useAnimatedStyle } from "react-native-reanimated";

/**
 * An empty space as high as the open keyboard, minus the distance `below` between it and the lower edge of the window.
 */
export function KeyboardSpace({ below }: { below: number }) {
  const { height } = useReanimatedKeyboardAnimation();
  const style = useAnimatedStyle(() => ({ height: Math.max(-height.value - below, 0) }), [height, below]);
  return <Animated.View style={style} />;
}
