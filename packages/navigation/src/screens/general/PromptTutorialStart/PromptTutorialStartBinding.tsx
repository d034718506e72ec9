import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useStepTutorial } from "ui";
import { useAppNavigation } from "../../../appNavigation";

/** Restarts the tour about buying crypto, and opens the wallets, where it begins. */
export function PromptTutorialStartBinding() {
  const { restart } = useStepTutorial();
  const appNavigation = useAppNavigation();
  useFocusEffect(
    useCallback(() => {
      void restart().then(() => appNavigation.replace("ListWallets"));
    }, [restart, appNavigation]),
  );
  return null;
}
