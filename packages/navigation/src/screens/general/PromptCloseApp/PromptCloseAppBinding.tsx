import { BackHandler } from "react-native";
import { SheetOrDialog } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { PromptCloseAppScreen } from "./PromptCloseAppScreen";

/** Asks before the back button ends the app. */
export function PromptCloseAppBinding() {
  const way = useAppNavigation();
  const confirm = () => {
    // The app may live on in the background, and must not come back with the question.
    way.back();
    BackHandler.exitApp();
  };
  return (
    <SheetOrDialog onClose={way.back}>
      <PromptCloseAppScreen onConfirm={confirm} onCancel={way.back} />
    </SheetOrDialog>
  );
}
