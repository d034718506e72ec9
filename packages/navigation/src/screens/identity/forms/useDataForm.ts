import { useLayoutEffect, useState } from "react";
import { useKeepTyped } from "../../../way";
import type { AccountVerificationBindingState } from "../verification";
import type { DataFormState } from "./DataFormState";
import { type SavedForm, useSaveData } from "./useSaveData";

/** What a form needs of the screen or card that shows it. */
export interface DataFormOptions<Value> {
  state: AccountVerificationBindingState;
  /** What the user left in the other layout, and what he leaves to it. */
  typed?: Partial<Value>;
  keep: (typed: Partial<Value>) => void;
  onSaved: () => void;
}

interface Options<Value, Form> extends Omit<SavedForm<Value>, "form"> {
  createForm: () => Form;
  keep: (typed: Partial<Value>) => void;
}

/** One form for each mounted view, over the record as it is now. */
export function useDataForm<
  Value extends { [Name in keyof Value]?: string },
  Form extends DataFormState<Value> & { getValue(): Value },
>({ createForm, keep, ...saving }: Options<Value, Form>) {
  const [formState] = useState(createForm);
  const saved = saving.getSaved();
  useLayoutEffect(() => formState.setInitialValue(saved), [formState, saved]);
  useKeepTyped(() => keep(formState.typed));
  const [save, isSaving] = useSaveData({ ...saving, form: formState });
  return { formState, save, isSaving };
}
