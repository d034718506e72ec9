import { useLayoutEffect, useState } from "react";
import { useKeepTyped, useWay } from "../../../way";
import type { AccountVerificationBindingState } from "../verification";
import type { DataFormState } from "./DataFormState";
import { type SavedForm, useSaveData } from "./useSaveData";

/** What a form needs of the screen or card that shows it. */
export interface DataFormOptions<Value> {
  state: AccountVerificationBindingState;
  /** What the user left in the other layout. */
  typed?: Partial<Value>;
  onSaved: () => void;
}

interface Options<Value, Form> extends Omit<SavedForm<Value>, "form"> {
  createForm: () => Form;
}

/** One form for each mounted view, over the record as it is now. */
export function useDataForm<
  Value extends { [Name in keyof Value]?: string },
  Form extends DataFormState<Value> & { getValue(): Value },
>({ createForm, ...saving }: Options<Value, Form>) {
  const way = useWay();
  const [formState] = useState(createForm);
  const saved = saving.getSaved();
  useLayoutEffect(() => formState.setInitialValue(saved), [formState, saved]);
  useKeepTyped(() => way.keep(formState.typed));
  const [save, isSaving] = useSaveData({ ...saving, form: formState });
  return { formState, save, isSaving };
}
