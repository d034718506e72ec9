import { useRoot } from "core";
import { useEffect, useMemo } from "react";
import { Gesture } from "react-native-gesture-handler";
import {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { suppressClickAfterDrag } from "../Overlay";
import type { useSheetStatus } from "./useSheetStatus";

const SLIDE = { duration: 300, reduceMotion: ReduceMotion.Never };
const GESTURE_THRESHOLD = 100;
/**
 * How far a finger has to move before it drags the panel, in points. A list inside the panel starts to scroll after 8
 * points, and must react first.
 */
const SLACK = 16;

/** Slides the panel in and out when its status changes, and lets the user drag it down. */
export function useSheetAnimation(
  { status, startClosing, finishClosing }: ReturnType<typeof useSheetStatus>,
  isDraggable: boolean,
) {
  const { height: windowHeight } = useRoot().windowDimensionsState.window;
  const backdropOpacity = useSharedValue(0);
  const offset = useSharedValue(windowHeight);
  const isOpen = useSharedValue(false);
  /** The offset of the panel when the user started to drag it. */
  const draggedFrom = useSharedValue<number | undefined>(undefined);

  useEffect(() => {
    isOpen.value = status === "open";
    if (status === "open") {
      backdropOpacity.value = withTiming(1, SLIDE);
      offset.value = withTiming(0, SLIDE);
    } else if (status === "closing") {
      draggedFrom.value = undefined;
      backdropOpacity.value = withTiming(0, SLIDE);
      offset.value = withTiming(windowHeight, SLIDE, (isFinished) => {
        if (isFinished) {
          scheduleOnRN(finishClosing);
        }
      });
    } else {
      cancelAnimation(backdropOpacity);
      cancelAnimation(offset);
    }
  }, [status, windowHeight, finishClosing, isOpen, draggedFrom, backdropOpacity, offset]);

  const drag = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isDraggable)
        .activeOffsetY(SLACK)
        .onStart(() => {
          draggedFrom.value = isOpen.value ? offset.value : undefined;
        })
        .onUpdate(({ translationY }) => {
          if (draggedFrom.value !== undefined) {
            offset.value = Math.max(0, draggedFrom.value + translationY);
          }
        })
        .onEnd(({ translationY }) => {
          suppressClickAfterDrag();
          if (draggedFrom.value === undefined) {
            return;
          }
          draggedFrom.value = undefined;
          if (translationY > GESTURE_THRESHOLD) {
            isOpen.value = false;
            scheduleOnRN(startClosing);
          } else {
            offset.value = withTiming(0, SLIDE);
          }
        }),
    [isDraggable, startClosing, draggedFrom, isOpen, offset],
  );

  const fading = useAnimatedStyle(() => ({ opacity: backdropOpacity.value }), [backdropOpacity]);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }), [offset]);
  return { drag, fading, sliding };
}
