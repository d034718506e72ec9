import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useStepTutorial } from "./TutorialProvider";
import type { TutorialStepName } from "./TutorialState";

/**
 * Sets the current step of the tour while the calling screen is visible. The target of the step must be on that screen.
 */
export function useSetTutorialStep(name: TutorialStepName, isDue = true): void {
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
