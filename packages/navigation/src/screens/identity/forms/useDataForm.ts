import { type Either, success } from "common";
import { showError, useRoot } from "core";
import { useLayoutEffect, useState } from "react";
import { useAppNavigation, useSaveDraft } from "../../../appNavigation";
import { useOneTaskAtATime } from "../../../parts";
import { type AccountVerificationBindingState, useAccountVerificationBindingState } from "../verification";
import type { DataFormState } from "./DataFormState";

/** What a form needs of the screen or card that shows it. */
export interface DataFormOptions<Value> {
  /** What the user left in the other layout. */
  typed?: Partial<Value>;
  onSaved: () => void;
}

interface Options<Value, Form> {
  createForm: () => Form;
  getSaved: (state: AccountVerificationBindingState) => Value | undefined;
  save: (state: AccountVerificationBindingState, value: Value) => Promise<Either<unknown>>;
  onSaved: () => void;
}

/**
 * One form for each mounted view, over the record as it is now. Saved data has to pass the review again, so `save` sends
 * only what the user has changed. For observing views.
 */
export function useDataForm<
  Value extends { [Name in keyof Value]?: string },
  Form extends DataFormState<Value> & { getValue(): Value },
>({ createForm, getSaved, save, onSaved }: Options<Value, Form>) {
  const root = useRoot();
  const way = useAppNavigation();
  const state = useAccountVerificationBindingState();
  const [formState] = useState(createForm);
  const saved = getSaved(state);
  useLayoutEffect(() => formState.setInitialValue(saved), [formState, saved]);
  useSaveDraft(() => way.keep(formState.typed));
  const [submit, isSaving] = useOneTaskAtATime(async () => {
    let answer: Either<unknown> = await state.load();
    if (answer.success) {
      // A quick user leaves out what has not arrived yet, and it must not be emptied.
      formState.setInitialValue(getSaved(state));
      answer = formState.isChanged ? await save(state, formState.getValue()) : success();
    }
    if (answer.success) {
      onSaved();
    } else {
      showError(root, answer.left);
    }
  });
  return { formState, save: submit, isSaving };
}
