import { ROOT } from "core";
import { BackHandler } from "react-native";
import { BottomSheet } from "ui";
import type { PhoneScreenProps } from "../../helpers";
import { PromptCloseAppScreen } from "./PromptCloseAppScreen";

/** Asks before the back button ends the app. */
export function PromptCloseAppBinding({ navigation }: PhoneScreenProps<"PromptCloseApp">) {
  const cancel = () => {
    if (navigation.canGoBack()) {
      navigation.goBack();
    } else {
      navigation.reset({ index: 0, routes: [{ name: ROOT }] });
    }
  };
  const confirm = () => {
    // The app may live on in the background, and must not come back with the question.
    cancel();
    BackHandler.exitApp();
  };
  return (
    <BottomSheet onClose={cancel}>
      <PromptCloseAppScreen onConfirm={confirm} onCancel={cancel} />
    </BottomSheet>
  );
}
