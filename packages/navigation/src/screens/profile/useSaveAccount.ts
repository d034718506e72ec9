import type { JsonRpcParams } from "api";
import { showError, useRoot } from "core";
import { useOneTaskAtATime } from "../../parts";

/** Saves changes to the account, and shows an error if that fails. */
export function useSaveAccount(onSaved: () => void) {
  const root = useRoot();
  const [save, isSaving] = useOneTaskAtATime(async (changes: JsonRpcParams<"accounts.update">) => {
    const answer = await root.accountStore.update(changes);
    if (answer.success) {
      onSaved();
    } else {
      showError(root, answer.left);
    }
  });
  return { save, isSaving };
}
