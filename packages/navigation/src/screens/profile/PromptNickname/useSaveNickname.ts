import { useRoot } from "core";
import { useSaveAccount } from "../useSaveAccount";

/** Saves the account with its new name, and shows a message once the server has accepted it. */
export function useSaveNickname(onSaved: () => void) {
  const { flashMessage } = useRoot();
  return useSaveAccount(() => {
    flashMessage.showMessage({ title: "profileSettingsScreen.updateBtn", variant: "success" });
    onSaved();
  });
}
