import { ASK_PIN, useRoot } from "core";
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useIsDimensions } from "../../theme";
import { MaskedOverlay } from "./MaskedOverlay";
import { StepCard } from "./StepCard";
import type { TutorialState } from "./TutorialState";

export const TutorialRenderer = observer(function TutorialRenderer({ state }: { state: TutorialState }) {
  useVisibility(state);
  const isWide = useIsDimensions("lg");
  const step = state.currentStep && state.steps.get(state.currentStep);
  if (!state.isVisible || !step) {
    return null;
  }
  // Above a target that can be used is room for the card on the phone, and beside it in the wide layout.
  const height = step.semiTransparent && !isWide ? step.layout.y : "100%";
  return (
    <View style={[styles.layer, { height }]} pointerEvents="box-none">
      <MaskedOverlay step={step} />
      <StepCard step={step} onClose={state.close} />
    </View>
  );
});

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

const styles = StyleSheet.create({ layer: { position: "absolute", top: 0, left: 0, width: "100%" } });
