import { type ReactNode, useEffect } from "react";
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";

const DISTANCE = 100;
const ENTRY = { duration: 500, reduceMotion: ReduceMotion.Never };

interface Props {
  /** In milliseconds. Use increasing delays to make several cards appear one after another. */
  delayAnimation?: number;
  children: ReactNode;
}

/** Fades its content in while sliding it into place. */
export function AnimatedCardButtonContainer({ delayAnimation = 0, children }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withDelay(delayAnimation, withTiming(1, ENTRY), ReduceMotion.Never);
  }, [delayAnimation, progress]);
  const style = useAnimatedStyle(() => {
    const distance = DISTANCE * (1 - progress.value);
    return {
      opacity: progress.value,
      transform: [{ translateX: distance }, { translateY: distance }],
    };
  }, [progress]);
  return <Animated.View style={style}>{children}</Animated.View>;
}
