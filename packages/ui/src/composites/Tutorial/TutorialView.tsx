/*
 * Measures the target of a tour step and registers its padded rectangle in the shared
 * `TutorialState`, from which the renderer takes the step to show. This happens only while the
 * tour is visible and the step is current. Layout events and a timer both call `measure`, which
 * ignores an unchanged result.
 */
import { compareStructural } from "mobx";
import { observer } from "mobx-react-lite";
import { type ComponentPropsWithoutRef, useCallback, useEffect, useRef } from "react";
import { View } from "react-native";
import { useIsDimensions } from "../../theme";
import { useStepTutorial } from "./TutorialProvider";
import type { TutorialStep, TutorialStepName } from "./TutorialState";

/** In milliseconds. */
const MEASURING_INTERVAL = 200;

interface Props extends ComponentPropsWithoutRef<typeof View> {
  name: TutorialStepName;
  paddingHorizontal?: number;
  paddingVertical?: number;
  /** Handles presses on the target while the tour covers it. */
  onPress?: () => void;
  semiTransparent?: boolean;
  /** Whether the view fills the remaining space. */
  grow?: boolean;
}

/** Contains the view that a step of the tour points at. */
export const TutorialView = observer(function TutorialView({
  name,
  paddingHorizontal = 10,
  paddingVertical = 10,
  onPress,
  semiTransparent = false,
  grow = false,
  style,
  ...others
}: Props) {
  const tutorial = useStepTutorial();
  const isWide = useIsDimensions("lg");
  const view = useRef<View>(null);
  // The rectangle registered last, or `undefined` if the next measurement must be registered in
  // any case.
  const registered = useRef<TutorialStep["layout"]>(undefined);
  const press = useRef(onPress);
  // The registered step reads the handler from this ref when it is pressed. A new inline function
  // from the parent therefore neither recreates `measure` nor restarts the timer.
  press.current = onPress;
  const isCurrent = tutorial.isVisible && tutorial.currentStep === name;

  const measure = useCallback(() => {
    if (!isCurrent) {
      return;
    }
    view.current?.measure((_x, _y, width, height, pageX, pageY) => {
      if ([width, height, pageX, pageY].every(Number.isFinite)) {
        // The padding counts on both sides. With the default of 10, a target of 80 by 40 at
        // (100.5, 200) becomes 100 by 60 at (90, 190).
        const layout = {
          x: Math.floor(pageX - paddingHorizontal),
          y: Math.floor(pageY - paddingVertical),
          width: Math.floor(width + 2 * paddingHorizontal),
          height: Math.floor(height + 2 * paddingVertical),
        };
        // Each measurement creates a new object, so compare the values. Otherwise every tick would
        // replace the map entry and render the overlay again.
        if (!compareStructural(layout, registered.current)) {
          registered.current = layout;
          tutorial.registerStep({
            name,
            semiTransparent,
            onPress: press.current && (() => press.current?.()),
            layout,
          });
        }
      }
    });
  }, [tutorial, name, isCurrent, semiTransparent, paddingHorizontal, paddingVertical]);
  useEffect(() => {
    if (isCurrent) {
      // A change of `semiTransparent` also recreates `measure` and runs this effect again. Forget
      // the old rectangle, or the new setting wouldn't be registered while the target stays in
      // place.
      registered.current = undefined;
      measure();
      // Content that loads above the target moves it without any event, so keep measuring.
      const timer = setInterval(measure, MEASURING_INTERVAL);
      return () => clearInterval(timer);
    }
  }, [isCurrent, measure]);

  return (
    <View
      ref={view}
      collapsable={false}
      {...others}
      style={[grow && (isWide ? WIDE_GROWTH : GROWTH), style]}
      onLayout={measure}
    />
  );
});

const GROWTH = { flex: 1 };
const WIDE_GROWTH = { flexGrow: 1, flexBasis: 0, flexShrink: 1 };
