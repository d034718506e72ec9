import { useEffect } from "react";
import {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { FADE_DURATION } from "../../theme";
import { getMessageOffset, type MessageHeight } from "./messageHeights";

const START = -50;

// Play this animation even if the user has turned off animations in the system settings. Otherwise, the sequence would
// jump to its end, and the message would never be visible.
const FADE = { duration: FADE_DURATION, reduceMotion: ReduceMotion.Never };

/** Slides a message into place, shows it for `timeout` milliseconds and fades it out. */
export function useGestureAnimation(timeout: number, id: number, messageHeights: readonly MessageHeight[]) {
  const opacity = useSharedValue(0);
  const top = useSharedValue(START);
  const offset = getMessageOffset(id, messageHeights);

  useEffect(() => {
    opacity.value = withSequence(
      ReduceMotion.Never,
      withTiming(1, FADE),
      withDelay(timeout - 2 * FADE_DURATION, withTiming(0, FADE), ReduceMotion.Never),
    );
  }, [timeout, opacity]);

  useEffect(() => {
    top.value = withTiming(offset, { duration: FADE_DURATION });
  }, [offset, top]);

  return useAnimatedStyle(
    () => ({ opacity: opacity.value, transform: [{ translateY: top.value }] }),
    [opacity, top],
  );
}
