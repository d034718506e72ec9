import { createNullableContext, useForcedContext } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { TutorialRenderer } from "./TutorialRenderer";
import { TutorialState } from "./TutorialState";

const StepTutorialContext = createNullableContext<TutorialState>();
StepTutorialContext.displayName = "The step tutorial";

/** Draws the tour over the app. */
export function TutorialProvider({ children }: { children: ReactNode }) {
  const root = useRoot();
  const [state] = useState(() => new TutorialState(root));
  return (
    <StepTutorialContext value={state}>
      <Ground state={state}>{children}</Ground>
      <TutorialRenderer state={state} />
    </StepTutorialContext>
  );
}

/** The phone's screen reader must not go on under a card that covers the app. Browsers know it as a dialog. */
const Ground = observer(function Ground({ state, children }: { state: TutorialState; children: ReactNode }) {
  return (
    <View style={styles.ground} importantForAccessibility={state.isModal ? "no-hide-descendants" : "auto"}>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({ ground: { flex: 1 } });

export function useStepTutorial(): TutorialState {
  return useForcedContext(StepTutorialContext);
}
