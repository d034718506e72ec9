import { useCallback, useMemo, useState } from "react";
import { Gesture, PointerType } from "react-native-gesture-handler";
import {
  type SharedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

/** How far a finger has to move before it's clear whether the user is reading the graph or scrolling the page. */
const SLACK = 8;

interface GraphCursor {
  /** Between 0 and the width of the graph. */
  x: SharedValue<number>;
  /** Whether the user is reading the graph. If not, the cursor is at the right end, on the latest rate. */
  isRead: SharedValue<boolean>;
  /** The value of `x` as React state, for rendering texts. It may lag slightly behind `x`. */
  place: number;
  gesture: ReturnType<typeof Gesture.Simultaneous>;
  moveBy: (distance: number) => void;
}

/** Lets the user move a cursor along a graph. `x` follows a finger or the mouse without waiting for a re-render. */
export function useGraphCursor(width: number): GraphCursor {
  const touched = useSharedValue<number | undefined>(undefined);
  const x = useDerivedValue(() => Math.min(Math.max(touched.value ?? width, 0), width), [touched, width]);
  const isRead = useDerivedValue(() => touched.value !== undefined, [touched]);
  const [place, setPlace] = useState(width);
  useAnimatedReaction(
    () => x.value,
    (next, previous) => {
      if (next !== previous) {
        scheduleOnRN(setPlace, next);
      }
    },
    [x],
  );

  const gesture = useMemo(() => {
    const finger = Gesture.Pan()
      .activeOffsetX([-SLACK, SLACK])
      .failOffsetY([-SLACK, SLACK])
      .onStart((event) => {
        touched.value = event.x;
      })
      .onUpdate((event) => {
        touched.value = event.x;
      });
    const mouse = Gesture.Hover()
      .onUpdate((event) => {
        if (event.pointerType === PointerType.MOUSE) {
          touched.value = event.x;
        }
      })
      .onEnd((event) => {
        if (event.pointerType === PointerType.MOUSE) {
          touched.value = undefined;
        }
      });
    return Gesture.Simultaneous(mouse, finger);
  }, [touched]);
  const moveBy = useCallback(
    (distance: number) => {
      touched.value = Math.min(Math.max((touched.value ?? width) + distance, 0), width);
    },
    [touched, width],
  );
  return { x, isRead, place, gesture, moveBy };
}
