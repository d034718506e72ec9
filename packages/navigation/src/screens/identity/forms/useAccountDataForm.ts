import { type Either, success } from "common";
import { showError, useRoot } from "core";
import { useLayoutEffect, useState } from "react";
import { useAppNavigation, useSaveDraft } from "../../../appNavigation";
import { useOneTaskAtATime } from "../../../parts";
import { type AccountVerificationBindingState, useAccountVerificationBindingState } from "../verification";
import type { AccountDataFormState } from "./AccountDataFormState";

/** The options that a screen or card passes to its form. */
export interface AccountDataFormOptions<Value> {
  /**
   * The user's unsaved input. The route keeps it, for example when the layout changes or the user leaves the form to
   * choose a country.
   */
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
 * Returns the state of a form for the user's personal data or address, and a function that saves the form. Fields that
 * the user hasn't edited contain the latest saved data. Unchanged data isn't saved, because it would have to be
 * reviewed again. Only use this in observer components.
 */
export function useAccountDataForm<
  Value extends { [Name in keyof Value]?: string },
  Form extends AccountDataFormState<Value> & { getValue(): Value },
>({ createForm, getSaved, save, onSaved }: Options<Value, Form>) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const state = useAccountVerificationBindingState();
  const [formState] = useState(createForm);
  const saved = getSaved(state);
  useLayoutEffect(() => formState.setInitialValue(saved), [formState, saved]);
  useSaveDraft(() => appNavigation.saveInRoute(formState.typed));
  const [submit, isSaving] = useOneTaskAtATime(async () => {
    let answer: Either<unknown> = await state.load();
    if (answer.success) {
      // Fill in the saved data first. Otherwise, if the user submits the form before the saved data has appeared in it,
      // the fields that they haven't edited would be saved as empty.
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
