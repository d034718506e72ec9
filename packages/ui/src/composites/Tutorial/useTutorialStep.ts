import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useStepTutorial } from "./TutorialProvider";
import type { TutorialStepName } from "./TutorialState";

/** Makes this the current step of the tour while the screen with its target is visible. */
export function useTutorialStep(name: TutorialStepName, isDue = true): void {
  const tutorial = useStepTutorial();
  useFocusEffect(
    useCallback(() => {
      if (isDue) {
        tutorial.setCurrentStep(name);
        return () => tutorial.leaveStep(name);
      }
    }, [tutorial, name, isDue]),
  );
}
