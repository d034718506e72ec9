import { useRoot } from "core";
import { autorun } from "mobx";
import { observer } from "mobx-react-lite";
import { type ReactNode, useDeferredValue, useEffect } from "react";
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Loader } from "../Loader";
import { AnimatedLogoMask } from "./AnimatedLogoMask";
import {
  LAUNCHER_ANIMATION_DELAY,
  LAUNCHER_ANIMATION_DURATION,
  LauncherRoot,
  launcherStyles,
  SHRINK,
} from "./launcherStyles";

/** Covers the app until it is ready, and then reveals it through a hole in the shape of the logo. */
export const Launcher = observer(function Launcher({ children }: { children: ReactNode }) {
  const root = useRoot();
  const { animationFinished } = root.splashScreenState;
  const { screen } = root.windowDimensionsState;
  // If a view crashes after the opening animation, the launcher is mounted again, and has to show the app immediately.
  const progress = useSharedValue(animationFinished ? 100 : 0);
  // Render the logo first, and the app behind it afterwards.
  const content = useDeferredValue(children, null);

  useEffect(() => {
    const finish = () => root.splashScreenBinding.onAnimationFinished();
    return autorun(() => {
      const isReady = root.appStateHelper.isReadyToHideSplashScreen && root.bootSplash.completed;
      if (isReady && !root.splashScreenState.animationFinished) {
        progress.value = withDelay(
          LAUNCHER_ANIMATION_DELAY,
          withTiming(100, { duration: LAUNCHER_ANIMATION_DURATION }, () => {
            scheduleOnRN(finish);
          }),
        );
      }
    });
  }, [root, progress]);

  // Skip the animation if the app is in the background or has lost the focus. The user might not see it then, and the
  // device might not run it.
  useEffect(
    () =>
      autorun(() => {
        if (!root.appWindowState.isActive || !root.appWindowState.isFocused) {
          progress.value = 100;
          root.splashScreenBinding.onAnimationFinished();
        }
      }),
    [root, progress],
  );

  const contentStyle = useAnimatedStyle(
    () => ({
      opacity: interpolate(progress.value, [0, 15, 30, 100], [0, 0, 1, 1]),
      transform: [{ scale: interpolate(progress.value, [0, 100], [1.1, 1]) }],
    }),
    [progress],
  );
  const logoStyle = useAnimatedStyle(
    () => ({ transform: [{ scale: interpolate(progress.value, [0, 10, 100], [1, SHRINK, 70]) }] }),
    [progress],
  );

  return (
    <LauncherRoot>
      {/* Always keep the animated style, because phones don't reset its values when it is removed. */}
      <Animated.View style={[launcherStyles.content, contentStyle]}>
        {content}
        {animationFinished && <Loader loadingStatus={root.loadingIndicator.loadingStatus} />}
      </Animated.View>
      {!animationFinished && (
        <Animated.View
          style={[launcherStyles.logo, logoStyle]}
          renderToHardwareTextureAndroid
          needsOffscreenAlphaCompositing
          shouldRasterizeIOS
        >
          <AnimatedLogoMask width={screen.width / SHRINK} height={screen.height / SHRINK} />
        </Animated.View>
      )}
    </LauncherRoot>
  );
});
