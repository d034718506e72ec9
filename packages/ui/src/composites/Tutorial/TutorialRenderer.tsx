import { useRoot, useStrings } from "core";
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useIsDimensions } from "../../theme";
import { MaskedOverlay } from "./MaskedOverlay";
import { STEPS, StepCard } from "./StepCard";
import type { TutorialState } from "./TutorialState";

export const TutorialRenderer = observer(function TutorialRenderer({ state }: { state: TutorialState }) {
  useVisibility(state);
  const isWide = useIsDimensions("lg");
  const strings = useStrings();
  const layer = useRef<View>(null);
  const { shownStep: step, isModal } = state;
  if (!step) {
    return null;
  }
  // Don't cover a target that the user can press. On phones, the layer ends above the target. In the wide layout, the
  // card and the dimmed area are beside it.
  const height = step.semiTransparent && !isWide ? step.layout.y : "100%";
  return (
    <View
      ref={layer}
      style={[styles.layer, { height }]}
      pointerEvents="box-none"
      {...(isModal && {
        role: "dialog",
        "aria-modal": true,
        "aria-label": strings[STEPS[step.name].title],
        tabIndex: -1,
      })}
    >
      <MaskedOverlay step={step} layer={layer} onClose={state.close}>
        <StepCard step={step} onClose={state.close} />
      </MaskedOverlay>
    </View>
  );
});

/** Shows an unfinished tour, except while a sign-in screen covers the app. */
function useVisibility(state: TutorialState): void {
  const { appStateHelper } = useRoot();
  useEffect(
    () =>
      reaction(
        () => ({ isCovered: !appStateHelper.isReadyToShowUserInterface, step: state.currentStep }),
        ({ isCovered, step }) => {
          if (isCovered) {
            state.setIsVisible(false);
          } else if (step) {
            void state.readVisited();
          }
        },
        { fireImmediately: true },
      ),
    [state, appStateHelper],
  );
}

const styles = StyleSheet.create({
  layer: {
    position: "absolute",
    top: 0,
    left: 0,
    width: "100%",
    outlineStyle: "solid",
    outlineWidth: 0,
  },
});
