import { type Either, success } from "common";
import { showError, useRoot } from "core";
import { useOneAtATime } from "../../../parts";
import type { AccountVerificationBindingState } from "../verification";

export interface SavedForm<Value> {
  state: Pick<AccountVerificationBindingState, "load">;
  form: {
    readonly isChanged: boolean;
    setInitialValue(saved?: Value): void;
    getValue(): Value;
  };
  getSaved: () => Value | undefined;
  save: (value: Value) => Promise<Either<unknown>>;
  onSaved: () => void;
}

/** Saves what a step asked for, and goes on. Data that is saved has to pass the review again: what nobody changed stays as it is. */
export function useSaveData<Value>({
  state,
  form,
  getSaved,
  save,
  onSaved,
}: SavedForm<Value>): [save: () => Promise<void>, isSaving: boolean] {
  const root = useRoot();
  return useOneAtATime(async () => {
    let answer: Either<unknown> = await state.load();
    if (answer.success) {
      // A quick user leaves out what has not arrived yet, and it must not be emptied.
      form.setInitialValue(getSaved());
      answer = form.isChanged ? await save(form.getValue()) : success();
    }
    if (!answer.success) {
      showError(root, answer.left);
    } else {
      onSaved();
    }
  });
}
