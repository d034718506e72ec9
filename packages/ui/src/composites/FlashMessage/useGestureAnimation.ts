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

// Play this animation even if the user has turned off animations in the system settings. Skipping it would make the
// message invisible, because the animation ends with a fade-out.
const FADE = { duration: FADE_DURATION, reduceMotion: ReduceMotion.Never };

/** Slides a message into place, and fades it in and out. The message is gone after `timeout` milliseconds. */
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
