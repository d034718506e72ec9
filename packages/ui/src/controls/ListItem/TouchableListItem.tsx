/*
 * Recognizes taps on a row and shows feedback without waiting for the JavaScript thread. The
 * gesture callbacks run on the UI thread and drive one shared value, from which two animated
 * styles derive the tint and the dimming. A completed tap is handed to the JavaScript thread,
 * where a double-press check comes before the newest handler. Activation by a screen reader or
 * keyboard calls that handler without the check.
 */
import { isAccidentalDoublePress, useTheme } from "common/views";
import { useCallback, useMemo, useRef } from "react";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { PRESSED_OPACITY, RowContent, rowStyles, TINT_OPACITY } from "./rowParts";
import { type TouchableListItemProps, TouchableListItemVariant } from "./TouchableListItemProps";

const FADE = { duration: 120 };
/** Allow long taps, because some users press slowly. A finger that moves further than `distance` isn't tapping. */
const TAP = { duration: 10_000, distance: 10 };

/** A pressable row. A tap highlights it even while the app is busy, but scrolling the list doesn't. */
export function TouchableListItem({
  children,
  variant = TouchableListItemVariant.Primary,
  onPress,
  disabled = false,
  disabledStyle,
  style,
  bodyStyle,
  Icon,
  iconColor,
  accessibilityRole = onPress && "button",
  accessibilityState,
  accessibilityActions = [],
  onAccessibilityAction,
  ...others
}: TouchableListItemProps) {
  const { palette, chroma } = useTheme();
  const tint = chroma(palette[variant]);
  const tinted = tint.alpha(TINT_OPACITY).hex();
  const clear = tint.alpha(0).hex();
  const isPressable = onPress !== undefined && !disabled;

  // Keeping the newest handler in a ref gives `press` and `tapAt` a stable identity, so an inline
  // `onPress` doesn't rebuild the gesture on each render.
  const latestOnPress = useRef(onPress);
  latestOnPress.current = onPress;
  const press = useCallback(() => latestOnPress.current?.(), []);
  const tapAt = useCallback(
    (place: { x: number; y: number }) => {
      if (!isAccidentalDoublePress(latestOnPress, place)) {
        press();
      }
    },
    [press],
  );

  const highlight = useSharedValue(0);
  const tap = useMemo(
    () =>
      Gesture.Tap()
        .enabled(isPressable)
        .maxDuration(TAP.duration)
        .maxDistance(TAP.distance)
        .onStart(() => {
          // Runs once the tap is recognized, not at first touch, so a touch that turns into
          // scrolling leaves the row unlit.
          highlight.value = 1;
        })
        .onEnd(({ absoluteX: x, absoluteY: y }, isTap) => {
          // `tapAt` is an ordinary JavaScript function, which the UI thread can't call directly.
          if (isTap) {
            scheduleOnRN(tapAt, { x, y });
          }
        })
        .onFinalize(() => {
          // Runs after failed and cancelled gestures too, so the highlight can't get stuck.
          highlight.value = withTiming(0, FADE);
        }),
    [isPressable, highlight, tapAt],
  );
  // The tint keeps its full strength during the fade and disappears when the value reaches 0.
  const tinting = useAnimatedStyle(
    () => ({ backgroundColor: highlight.value > 0 ? tinted : clear }),
    [highlight, tinted, clear],
  );
  // Halfway through the fade, the opacity is 1 - 0.5 × 0.4 = 0.8.
  const dimming = useAnimatedStyle(
    () => ({ opacity: 1 - highlight.value * (1 - PRESSED_OPACITY) }),
    [highlight],
  );

  return (
    <GestureDetector gesture={tap}>
      <Animated.View
        {...others}
        accessible={onPress !== undefined || accessibilityActions.length > 0}
        accessibilityRole={accessibilityRole}
        accessibilityState={{ ...accessibilityState, disabled }}
        // Screen readers and keyboards don't trigger the tap gesture, so handle their presses separately.
        accessibilityActions={
          isPressable ? [{ name: "activate" }, ...accessibilityActions] : accessibilityActions
        }
        onAccessibilityAction={(event) =>
          event.nativeEvent.actionName === "activate" ? press() : onAccessibilityAction?.(event)
        }
        {...(isPressable && { focusable: true, onClick: press })}
        style={[disabled && rowStyles.disabled, disabled && disabledStyle, tinting]}
      >
        <Animated.View style={[rowStyles.body, style, bodyStyle, dimming]}>
          <RowContent Icon={Icon} iconColor={iconColor}>
            {children}
          </RowContent>
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}
