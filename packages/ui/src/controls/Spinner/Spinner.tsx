import { useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useContext, useRef } from "react";
import Animated, { type CSSAnimationKeyframes } from "react-native-reanimated";
import { SpinnerSvg } from "../../icons";
import { LightSpinnerSvg } from "../../images";
import { IsCoveredContext } from "../../theme";

/** The values are names of palette tokens. */
export enum SpinnerVariant {
  Primary = "primary",
  Secondary = "uiSecondary",
  Success = "success",
  Danger = "error",
  Whitey = "whitey",
}

export enum SpinnerKind {
  Default = "default",
  /** A white spinner for dark backgrounds. Ignores `variant` and `color`. */
  Light = "light",
}

interface Props {
  size?: number;
  variant?: SpinnerVariant;
  /** Takes precedence over `variant`. */
  color?: string;
  /** How long one turn takes, in milliseconds. */
  spinDuration?: number;
  kind?: SpinnerKind;
}

const TURN: CSSAnimationKeyframes = {
  from: { transform: [{ rotate: "0deg" }] },
  to: { transform: [{ rotate: "360deg" }] },
};

export const Spinner = observer(function Spinner({
  size = 90,
  variant = SpinnerVariant.Primary,
  color,
  spinDuration = 850,
  kind = SpinnerKind.Default,
}: Props) {
  const { palette } = useTheme();
  const strings = useStrings();
  const elapsed = useElapsed(spinDuration);
  const isCovered = useContext(IsCoveredContext);
  return (
    <Animated.View
      // Start a new animation when the speed changes.
      key={spinDuration}
      accessibilityRole="progressbar"
      accessibilityLabel={strings["qrCodeScreen.canAskTitle"]}
      style={{
        width: size,
        height: size,
        animationName: isCovered ? "none" : TURN,
        animationDuration: spinDuration,
        animationDelay: -elapsed,
        animationTimingFunction: "linear",
        animationIterationCount: "infinite",
      }}
    >
      {kind === SpinnerKind.Light ? (
        <LightSpinnerSvg width={size} height={size} />
      ) : (
        <SpinnerSvg width={size} height={size} color={color ?? palette[variant]} />
      )}
    </Animated.View>
  );
});

/**
 * Returns the point in the turn where the animation has to start, in milliseconds. This keeps the spinner from jumping
 * when its speed changes.
 */
function useElapsed(duration: number): number {
  const turn = useRef({ duration, startedAt: Date.now(), elapsed: 0 });
  const latest = turn.current;
  if (latest.duration !== duration) {
    const now = Date.now();
    const turned = ((latest.elapsed + now - latest.startedAt) / latest.duration) % 1;
    turn.current = { duration, startedAt: now, elapsed: turned * duration };
  }
  return turn.current.elapsed;
}
