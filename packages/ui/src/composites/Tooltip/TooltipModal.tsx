import { createStylesHook, useSize, useTheme } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useIsDimensions } from "../../theme";
import { DialogLayer } from "../Overlay";

/** Each value is the name of the bubble's colour in the palette. */
export const TooltipVariant = {
  Primary: "primary",
  Success: "success",
  Info: "info",
  Error: "error",
} as const;
export type TooltipVariant = (typeof TooltipVariant)[keyof typeof TooltipVariant];

/** Relative to the window. */
export interface TooltipPosition {
  x: number;
  y: number;
}

interface Props {
  visible: boolean;
  position: TooltipPosition;
  variant?: TooltipVariant;
  maxWidth?: number;
  /** Called by the back button. Pressing outside the bubble has no effect. */
  onClose: () => void;
  children: ReactNode;
}

const ICON_SIZE = 22;
const ARROW_SIZE = 20;
const ARROW_RISE = 8;
/**
 * The minimum distance between the left side of the arrow and the right edge of the bubble. Keeps the arrow away from
 * the rounded corner.
 */
const ARROW_END = 30;
/** The minimum distance between the bubble and the right or lower edge of the window. */
const WINDOW_MARGIN = 15;

/** A bubble that points at a position on the screen. Render it inside an `Overlay`. */
export const TooltipModal = observer(function TooltipModal({ visible, ...props }: Props) {
  return visible ? <Bubble {...props} /> : null;
});

const Bubble = observer(function Bubble({
  position,
  variant = TooltipVariant.Primary,
  maxWidth = 370,
  onClose,
  children,
}: Omit<Props, "visible">) {
  const { palette } = useTheme();
  const styles = useTooltipStyles();
  const isWide = useIsDimensions("lg");
  const { window } = useRoot().windowDimensionsState;
  const { bottom } = useSafeAreaInsets();
  const [{ height }, onLayout] = useSize();
  const dialog = useRef<View>(null);
  // The position of the layer, which doesn't always start in the corner of the window.
  const [origin, setOrigin] = useState<TooltipPosition>();
  const findOrigin = () =>
    dialog.current?.measure((_x, _y, _width, _height, pageX, pageY) => setOrigin({ x: pageX, y: pageY }));

  const x = position.x - (origin?.x ?? 0);
  const y = position.y - (origin?.y ?? 0);
  const width = Math.min(window.width * 0.9, maxWidth);
  const margin = window.width * 0.05;
  const farthest = window.width - width - WINDOW_MARGIN;
  // On phones, align the bubble with the left margin. Only move it further to the right if its arrow can't reach the
  // icon otherwise.
  const left = isWide
    ? Math.min(x - 20, farthest)
    : Math.max(margin, Math.min(x - width + ARROW_END, farthest));
  const topBelow = y + (isWide ? 30 : 15);
  // The bubble must never extend below the window, because the button that closes it is at its end. The only other way
  // to close it is the back button.
  const isBelow = topBelow + height + WINDOW_MARGIN <= window.height - bottom;
  const top = isBelow ? topBelow : y - (isWide ? 0 : ICON_SIZE) - 15 - height;
  const backgroundColor = palette[variant];
  return (
    <DialogLayer ref={dialog} style={styles.layer} onLayout={findOrigin} onClose={onClose}>
      <View
        style={[
          styles.bubble,
          { top, left, width, backgroundColor },
          (height === 0 || !origin) && styles.unmeasured,
        ]}
        onLayout={onLayout}
      >
        <View
          style={[
            styles.arrow,
            isBelow ? styles.arrowUp : styles.arrowDown,
            { left: Math.min(x - left, width - ARROW_END), backgroundColor },
          ]}
        />
        {children}
      </View>
    </DialogLayer>
  );
});

const useTooltipStyles = createStylesHook(() =>
  StyleSheet.create({
    layer: { backgroundColor: "rgba(0,0,0,0.5)" },
    bubble: { position: "absolute", padding: 2, borderRadius: 6 },
    unmeasured: { opacity: 0 },
    arrow: {
      position: "absolute",
      width: ARROW_SIZE,
      height: ARROW_SIZE,
      borderRadius: 4,
      transform: [{ rotate: "45deg" }],
    },
    arrowUp: { top: -ARROW_RISE },
    arrowDown: { bottom: -ARROW_RISE },
  }),
);
