import { variance } from "common/views";
import { StyleSheet, View } from "react-native";
import { HIDDEN_OVERFLOW } from "./hiddenOverflow";

/** The delay and the duration of the animation that reveals the app, in milliseconds. */
export const LAUNCHER_ANIMATION_DELAY = 300;
export const LAUNCHER_ANIMATION_DURATION = 600;
/** The logo layer is larger than the window. At this scale, it covers the window exactly. */
export const SHRINK = 0.8;

const OVERHANG = `${((1 / SHRINK - 1) / 2) * -100}%` as const;

export const launcherStyles = StyleSheet.create({
  content: { flex: 1 },
  logo: {
    position: "absolute",
    top: OVERHANG,
    right: OVERHANG,
    bottom: OVERHANG,
    left: OVERHANG,
    alignItems: "center",
    justifyContent: "center",
  },
});

export const LauncherRoot = variance(View)(({ palette }) => ({
  root: { flex: 1, overflow: HIDDEN_OVERFLOW, backgroundColor: palette.background },
}));
