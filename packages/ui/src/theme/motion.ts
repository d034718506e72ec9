import { type CSSAnimationKeyframes, cubicBezier } from "react-native-reanimated";
import { FADE_DURATION } from "./responsive";

/** Styles of a view whose changes take the time and the curve of a plain `withTiming()`, as all do that name none. */
export const TRANSITION = {
  transitionDuration: 300,
  transitionTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
} as const;

/** Milliseconds until a loader is seen. Most answers come before anybody could wonder. */
export const LOADER_DELAY = 400;

const APPEAR: CSSAnimationKeyframes = { from: { opacity: 0 }, to: { opacity: 1 } };

/** Styles of a view that fades in when it comes. */
export const APPEARANCE = { animationName: APPEAR, animationDuration: FADE_DURATION } as const;
