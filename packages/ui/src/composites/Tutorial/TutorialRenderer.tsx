import { ASK_PIN, useRoot } from "core";
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { useIsDimensions } from "../../theme";
import { MaskedOverlay } from "./MaskedOverlay";
import { StepCard } from "./StepCard";
import type { TutorialState, TutorialStep } from "./TutorialState";

/** Below the target, in the wide layout. */
const GAP = 25;

export const TutorialRenderer = observer(function TutorialRenderer({ state }: { state: TutorialState }) {
  useVisibility(state);
  const { deviceInfo, windowDimensionsState } = useRoot();
  const isWide = useIsDimensions("lg");
  const step = state.currentStep && state.steps.get(state.currentStep);
  if (!state.isVisible || !step) {
    return null;
  }
  const isTablet = deviceInfo.isTablet();
  const overlayHeight = isWide
    ? Math.max(0, windowDimensionsState.window.height - step.layout.y - step.layout.height - GAP)
    : step.layout.y;
  return (
    <View style={[styles.layer, getPlace(step, isWide, isTablet, overlayHeight)]} pointerEvents="box-none">
      <MaskedOverlay step={step} overlayHeight={overlayHeight} expanded={isTablet && isWide} />
      <StepCard step={step} onClose={state.close} />
    </View>
  );
});

function getPlace(
  { name, semiTransparent }: TutorialStep,
  isWide: boolean,
  isTablet: boolean,
  overlayHeight: number,
): ViewStyle {
  return {
    height: isTablet || name !== "buy-tutorial-step-2" ? "100%" : overlayHeight,
    ...(semiTransparent && isWide ? { bottom: 0 } : { top: 0 }),
  };
}

/** Never over a sign-in, and otherwise only until the user has seen it. */
function useVisibility(state: TutorialState): void {
  const { appStateHelper, authNavigationHelper } = useRoot();
  useEffect(
    () =>
      reaction(
        () => ({
          isCovered:
            authNavigationHelper.route?.kind === ASK_PIN || !appStateHelper.isReadyToShowUserInterface,
          step: state.currentStep,
        }),
        ({ isCovered, step }) => {
          if (isCovered) {
            state.setIsVisible(false);
          } else if (step) {
            void state.readVisited();
          }
        },
        { fireImmediately: true },
      ),
    [state, appStateHelper, authNavigationHelper],
  );
}

const styles = StyleSheet.create({ layer: { position: "absolute", left: 0, width: "100%" } });
