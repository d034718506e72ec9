import { showError, useRoot } from "core";
import { useOneAtATime } from "../../../helpers";

/** Saves a new name. Tells so once the server has it, and what was wrong otherwise. */
export function useSaveName(onSaved?: () => void) {
  const root = useRoot();
  const [save, isSaving] = useOneAtATime(async (name: string) => {
    const { accountStore, flashMessage } = root;
    if (!accountStore.account) {
      return;
    }
    const answer = await accountStore.update({ name });
    if (answer.success) {
      flashMessage.showMessage({ title: "profileSettingsScreen.updateBtn", variant: "success" });
      onSaved?.();
    } else {
      showError(root, answer.left);
    }
  });
  return { save, isSaving };
}
