import { BackHandler } from "react-native";
import { SheetOrDialog } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { PromptCloseAppScreen } from "./PromptCloseAppScreen";

/** Asks for confirmation before the back button closes the app. */
export function PromptCloseAppBinding() {
  const appNavigation = useAppNavigation();
  const confirm = () => {
    // Close the prompt first. The app may stay in memory, and must not show the prompt when the user returns.
    appNavigation.back();
    BackHandler.exitApp();
  };
  return (
    <SheetOrDialog onClose={appNavigation.back}>
      <PromptCloseAppScreen onConfirm={confirm} onCancel={appNavigation.back} />
    </SheetOrDialog>
  );
}
