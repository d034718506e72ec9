import { CommonActions, useFocusEffect } from "@react-navigation/native";
import { ROOT } from "core";
import { useCallback } from "react";
import { useStepTutorial } from "ui";
import type { PhoneScreenProps } from "../../../way";

/** Begins the tour of buying crypto anew, and makes way for the wallets, where it starts. */
export function PromptTutorialStartBinding({ navigation }: PhoneScreenProps<"PromptTutorialStart">) {
  const { restart } = useStepTutorial();
  useFocusEffect(
    useCallback(() => {
      void restart().then(() =>
        navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: ROOT }] })),
      );
    }, [restart, navigation]),
  );
  return null;
}
