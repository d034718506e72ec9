import { createStylesHook, TouchableOpacity } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { DialogLayer, swallowClick } from "../Overlay";
import { HeaderTitle } from "./HeaderTitle";

const SLIDE = { duration: 300, reduceMotion: ReduceMotion.Never };
const GESTURE_THRESHOLD = 100;

type Status = "hidden" | "open" | "closing";

export interface BottomSheetHandle {
  /** 0 opens the sheet, -1 closes it. */
  snapToIndex(index: 0 | -1): void;
  /** Takes the sheet away at once, without `onClose`. */
  close(): void;
}

interface Props {
  ref?: Ref<BottomSheetHandle>;
  /** Whether the sheet is open when it mounts: 0 for yes, -1 for no. */
  index?: 0 | -1;
  /** Without one, the sheet has a handle to draw it by. */
  title?: string;
  children?: ReactNode;
  onClose: () => void;
  /** Pixels, or a share of the parent. */
  height?: number | `${number}%`;
  hideHeader?: boolean;
  modalStyle?: StyleProp<ViewStyle>;
  disableSwipeDown?: boolean;
}

/** A panel over the lower part of its parent. */
export const BottomSheet = observer(function BottomSheet({
  ref,
  index = 0,
  title,
  children,
  onClose,
  height,
  hideHeader = false,
  modalStyle,
  disableSwipeDown = false,
}: Props) {
  const strings = useStrings();
  const styles = useSheetStyles();
  const { height: windowHeight } = useRoot().windowDimensionsState.window;

  const [status, setStatus] = useState<Status>(index === 0 ? "open" : "hidden");
  // The end of a slide comes from another thread. The sheet may have been opened again before the next redraw.
  const latestStatus = useRef(status);
  const changeStatus = useCallback((next: Status) => {
    latestStatus.current = next;
    setStatus(next);
  }, []);
  const startClosing = useCallback(() => {
    if (latestStatus.current === "open") {
      changeStatus("closing");
    }
  }, [changeStatus]);
  const latestOnClose = useRef(onClose);
  latestOnClose.current = onClose;
  const finishClosing = useCallback(() => {
    if (latestStatus.current === "closing") {
      changeStatus("hidden");
      latestOnClose.current();
    }
  }, [changeStatus]);

  useImperativeHandle(
    ref,
    () => ({
      snapToIndex: (next) => (next === 0 ? changeStatus("open") : startClosing()),
      close: () => changeStatus("hidden"),
    }),
    [changeStatus, startClosing],
  );

  const backdropOpacity = useSharedValue(0);
  const offset = useSharedValue(windowHeight);
  const isOpen = useSharedValue(false);
  /** Where the panel stood when the finger took it. */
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
        .enabled(!disableSwipeDown)
        .onStart(() => {
          draggedFrom.value = isOpen.value ? offset.value : undefined;
        })
        .onUpdate(({ translationY }) => {
          if (draggedFrom.value !== undefined) {
            offset.value = Math.max(0, draggedFrom.value + translationY);
          }
        })
        .onEnd(({ translationY }) => {
          swallowClick();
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
    [disableSwipeDown, startClosing, draggedFrom, isOpen, offset],
  );

  const fading = useAnimatedStyle(() => ({ opacity: backdropOpacity.value }), [backdropOpacity]);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }), [offset]);

  return status === "hidden" ? null : (
    <DialogLayer style={[styles.root, fading]} aria-label={title} onClose={startClosing}>
      <TouchableOpacity
        style={StyleSheet.absoluteFill}
        activeOpacity={1}
        accessibilityLabel={strings["preCloseWindow.button"]}
        onPress={startClosing}
      />
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.panel, sliding, height ? { height } : null, modalStyle]}>
          {!hideHeader && <HeaderTitle title={title} />}
          {children}
        </Animated.View>
      </GestureDetector>
    </DialogLayer>
  );
});

const useSheetStyles = createStylesHook(({ palette }) =>
  StyleSheet.create({
    root: { justifyContent: "flex-end", backgroundColor: "rgba(0,0,0,0.5)" },
    panel: {
      width: "100%",
      maxHeight: "100%",
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: palette.background,
    },
  }),
);
