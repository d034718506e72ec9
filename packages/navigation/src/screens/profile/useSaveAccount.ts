import type { JsonRpcParams } from "api";
import { showError, useRoot } from "core";
import { useOneTaskAtATime } from "../../parts";

/** Saves changes of the account, and tells what was wrong. */
export function useSaveAccount(onSaved: () => void) {
  const root = useRoot();
  const [save, isSaving] = useOneTaskAtATime(async (changes: JsonRpcParams<"accounts.update">) => {
    const { accountStore } = root;
    if (!accountStore.account) {
      return;
    }
    const answer = await accountStore.update(changes);
    if (answer.success) {
      onSaved();
    } else {
      showError(root, answer.left);
    }
  });
  return { save, isSaving };
}
