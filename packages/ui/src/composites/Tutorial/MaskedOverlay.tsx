import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode, RefObject } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { Path, Svg } from "react-native-svg";
import { useHasTakenLong } from "../../helpers";
import { FADE_IN, useIsDimensions } from "../../theme";
import { useModalBehavior } from "../Overlay";
import { STEPS } from "./StepCard";
import type { TutorialStep } from "./TutorialState";

const SHADE = "rgba(0, 0, 0, 0.7)";
const RADIUS = 10;
/** How long to wait until the target has reached its final position, in milliseconds. */
const SETTLING_TIME = 200;
/** In the wide layout, the distance between the edge of a page and the target on it. */
const PAGE_PADDING = 30;

interface Props {
  step: TutorialStep;
  /** The view that contains everything that a step renders. */
  layer: RefObject<View | null>;
  onClose: () => void;
  /** Rendered on top of the dimmed app. Appears together with the dimming. */
  children: ReactNode;
}

/**
 * Dims the app around the target of a tour step. If the user can press the target itself, only one side of it is
 * dimmed: the area above it on phones, and the area to its left in the wide layout.
 */
export const MaskedOverlay = observer(function MaskedOverlay({ step, children, ...others }: Props) {
  const isWide = useIsDimensions("lg");
  if (!step.semiTransparent) {
    return (
      <CutOut key={String(isWide)} step={step} {...others}>
        {children}
      </CutOut>
    );
  }
  const width = isWide ? step.layout.x - PAGE_PADDING : "100%";
  return (
    <>
      <View style={[styles.block, { top: 0, width, height: "100%" }]} />
      {children}
    </>
  );
});

const CutOut = observer(function CutOut({
  step: { name, layout, onPress },
  layer,
  onClose,
  children,
}: Props) {
  const strings = useStrings();
  const { width, height } = useRoot().windowDimensionsState.window;
  const isSettled = useHasTakenLong(SETTLING_TIME);
  // Wait before taking the focus, because the screen under the tour takes the focus when it appears.
  useModalBehavior(layer, isSettled, onClose);
  if (!isSettled) {
    return null;
  }
  const { x, y, width: w, height: h } = layout;
  const [innerWidth, innerHeight] = [w - 2 * RADIUS, h - 2 * RADIUS];
  const corner = `a${RADIUS} ${RADIUS} 0 0 1`;
  return (
    <Animated.View style={styles.cover}>
      <Svg width={width} height={height} aria-hidden>
        <Path
          fill={SHADE}
          fillRule="evenodd"
          d={[
            `M0 0H${width}V${height}H0Z`,
            `M${x + RADIUS} ${y}h${innerWidth}${corner} ${RADIUS} ${RADIUS}`,
            `v${innerHeight}${corner} ${-RADIUS} ${RADIUS}`,
            `h${-innerWidth}${corner} ${-RADIUS} ${-RADIUS}`,
            `v${-innerHeight}${corner} ${RADIUS} ${-RADIUS}Z`,
          ].join("")}
        />
      </Svg>
      {onPress && (
        <Pressable
          testID={`${name}-target`}
          accessibilityRole="button"
          accessibilityLabel={strings[STEPS[name].title]}
          style={[styles.block, styles.target, { left: x, top: y, width: w, height: h }]}
          onPress={onPress}
        />
      )}
      {children}
    </Animated.View>
  );
});

const styles = css.create({
  cover: { ...StyleSheet.absoluteFill, ...FADE_IN },
  block: { position: "absolute", left: 0, backgroundColor: SHADE },
  target: { backgroundColor: "transparent" },
});
