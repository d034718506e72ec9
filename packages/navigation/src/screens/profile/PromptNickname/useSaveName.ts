import { useRoot } from "core";
import { useSaveAccount } from "../useSaveAccount";

/** Saves the account with its new name. Tells so once the server has it. */
export function useSaveName(onSaved: () => void) {
  const { flashMessage } = useRoot();
  return useSaveAccount(() => {
    flashMessage.showMessage({ title: "profileSettingsScreen.updateBtn", variant: "success" });
    onSaved();
  });
}
