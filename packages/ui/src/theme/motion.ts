import { cubicBezier } from "react-native-reanimated";

/** Styles of a view whose changes take the time and the curve of a plain `withTiming()`, as all do that name none. */
export const TRANSITION = {
  transitionDuration: 300,
  transitionTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
} as const;
