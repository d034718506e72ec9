/*
 * Adds the swipe and the animation to a message. The animated style moves it to the offset that
 * follows from `messageHeights`, while `BurningMessage` inside runs the timeout. A swipe and the
 * timer both end in the same `onDismiss`.
 */
import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { Directions, Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { suppressClickAfterDrag } from "../Overlay";
import { BurningMessage } from "./BurningMessage";
import type { MessageViewProps } from "./MessageView";
import type { MessageHeight } from "./messageHeights";
import { useGestureAnimation } from "./useGestureAnimation";

interface Props extends MessageViewProps {
  messageHeights: readonly MessageHeight[];
}

/** A message that the user can dismiss by swiping up. */
export function GestureMessage({ messageHeights, ...props }: Props) {
  const { message, onDismiss } = props;
  const animation = useGestureAnimation(message.timeout, message.id, messageHeights);
  const fling = useMemo(
    () =>
      Gesture.Fling()
        .direction(Directions.UP)
        .onEnd((_event, isSuccessful) => {
          // The callback also runs for a gesture that was cancelled after it had started, which
          // must not dismiss the message.
          if (isSuccessful) {
            suppressClickAfterDrag();
            // Gesture callbacks can run on the UI thread, where a plain JavaScript function like
            // `onDismiss` can't be called directly.
            scheduleOnRN(onDismiss, message.id);
          }
        }),
    [message.id, onDismiss],
  );
  return (
    <GestureDetector gesture={fling}>
      <Animated.View style={[styles.message, animation]}>
        <BurningMessage {...props} />
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The messages all start at the top, on top of each other. The `translateY` of the animation alone
 * separates them.
 */
const styles = StyleSheet.create({
  message: { position: "absolute", top: 0, width: "100%", borderRadius: 8 },
});
