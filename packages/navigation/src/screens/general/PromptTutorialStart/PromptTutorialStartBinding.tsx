import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useStepTutorial } from "ui";
import { useAppNavigation } from "../../../appNavigation";

/** Begins the tour of buying crypto anew, and makes way for the wallets, where it starts. */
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
