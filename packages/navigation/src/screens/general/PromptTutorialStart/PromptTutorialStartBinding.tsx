import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useStepTutorial } from "ui";
import { useAppNavigation } from "../../../appNavigation";

/** Restarts the tour about buying crypto, and opens the wallets, where it begins. */
export function PromptTutorialStartBinding() {
  const { restart } = useStepTutorial();
  const way = useAppNavigation();
  useFocusEffect(
    useCallback(() => {
      void restart().then(() => way.replace("ListWallets"));
    }, [restart, way]),
  );
  return null;
}
