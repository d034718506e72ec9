import { BackHandler } from "react-native";
import { SheetOrDialog } from "ui";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { PromptCloseAppScreen } from "./PromptCloseAppScreen";

/** Asks before the back button ends the app. */
export function PromptCloseAppBinding(screen: PhoneScreenProps<"PromptCloseApp">) {
  const cancel = () => closeScreen(screen);
  const confirm = () => {
    // The app may live on in the background, and must not come back with the question.
    cancel();
    BackHandler.exitApp();
  };
  return (
    <SheetOrDialog onClose={cancel}>
      <PromptCloseAppScreen onConfirm={confirm} onCancel={cancel} />
    </SheetOrDialog>
  );
}
