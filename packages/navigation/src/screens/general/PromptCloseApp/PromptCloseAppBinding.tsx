import { BackHandler } from "react-native";
import { SheetOrDialog } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { PromptCloseAppScreen } from "./PromptCloseAppScreen";

/** Asks for confirmation before the back button closes the app. */
export function PromptCloseAppBinding() {
  const way = useAppNavigation();
  const confirm = () => {
    // Close the prompt first. The app may stay in memory, and must not show the prompt when the user returns.
    way.back();
    BackHandler.exitApp();
  };
  return (
    <SheetOrDialog onClose={way.back}>
      <PromptCloseAppScreen onConfirm={confirm} onCancel={way.back} />
    </SheetOrDialog>
  );
}
