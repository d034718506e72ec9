import { type Either, success } from "common";
import { showError, useRoot } from "core";
import { useOneAtATime } from "../../../helpers";
import { useIsInView } from "./useIsInView";

/** Saves what a step asked for, and goes on. Data that is saved has to pass the review again: what nobody changed stays as it is. */
export function useSaveData<Value>(
  form: { readonly isChanged: boolean },
  save: (value: Value) => Promise<Either<unknown>>,
  onSaved: () => void,
): [save: (value: Value) => Promise<void>, isSaving: boolean] {
  const root = useRoot();
  const isInView = useIsInView();
  return useOneAtATime(async (value: Value) => {
    const answer = form.isChanged ? await save(value) : success();
    if (!answer.success) {
      showError(root, answer.left);
    } else if (isInView()) {
      onSaved();
    }
  });
}
