import { type CSSAnimationKeyframes, cubicBezier } from "react-native-reanimated";
import { FADE_DURATION } from "./responsive";

/**
 * Styles for a view that changes with the default duration and easing of `withTiming()`, as most animations of the app
 * do.
 */
export const TRANSITION = {
  transitionDuration: 300,
  transitionTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
} as const;

/**
 * How many milliseconds a task may take before a loader appears. Most answers arrive earlier, before the user starts to
 * wonder.
 */
export const LOADER_DELAY = 400;

const APPEAR: CSSAnimationKeyframes = { from: { opacity: 0 }, to: { opacity: 1 } };

/** Styles for a view that fades in when it appears. */
export const APPEARANCE = { animationName: APPEAR, animationDuration: FADE_DURATION } as const;
