import { type CSSAnimationKeyframes, cubicBezier } from "react-native-reanimated";
import { FADE_DURATION } from "./responsive";

/**
 * The duration and easing of style transitions. They are the defaults of `withTiming()`, so that transitions match the
 * animations that use it.
 */
export const TRANSITION = {
  transitionDuration: 300,
  transitionTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
} as const;

/**
 * How long a task may take before a loader appears, in milliseconds. Most answers arrive before the user notices a
 * delay.
 */
export const LOADER_DELAY = 400;

const APPEAR: CSSAnimationKeyframes = { from: { opacity: 0 }, to: { opacity: 1 } };

/** Styles for a view that fades in when it appears. */
export const FADE_IN = { animationName: APPEAR, animationDuration: FADE_DURATION } as const;
