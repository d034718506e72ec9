import { showError, useRoot } from "core";
import { useRef, useState } from "react";

/** Saves a new name. Tells so once the server has it, and what was wrong otherwise. */
export function useSaveName(onSaved?: () => void) {
  const root = useRoot();
  const isBusy = useRef(false);
  const [isSaving, setSaving] = useState(false);
  const save = async (name: string) => {
    const { accountStore, flashMessage } = root;
    if (isBusy.current || !accountStore.account) {
      return;
    }
    isBusy.current = true;
    setSaving(true);
    const answer = await accountStore.update({ name });
    isBusy.current = false;
    setSaving(false);
    if (answer.success) {
      flashMessage.showMessage({ title: "profileSettingsScreen.updateBtn", variant: "success" });
      onSaved?.();
    } else {
      showError(root, answer.left);
    }
  };
  return { save, isSaving };
}
