import { useKeepTyped } from "../../../helpers";
import type { PersonalDataValue } from "../accountData";
import { useDataForm, useSaveData } from "../forms";
import type { AccountVerificationBindingState } from "../verification";
import { PersonalFormState } from "./PersonalFormState";

export interface PersonalFormProps {
  state: AccountVerificationBindingState;
  /** What the user left in the other layout, and what he leaves to it. */
  typed?: Partial<PersonalDataValue>;
  keep: (typed: Partial<PersonalDataValue>) => void;
  onSaved: () => void;
}

export function usePersonalForm({ state, typed, keep, onSaved }: PersonalFormProps) {
  const getSaved = () => state.personalData?.data;
  const formState = useDataForm(() => new PersonalFormState(typed), getSaved());
  useKeepTyped(() => keep(formState.typed));
  const [save, isSaving] = useSaveData({
    state,
    form: formState,
    getSaved,
    save: (value) => state.savePersonalData(value),
    onSaved,
  });
  const handleSubmit = () => {
    formState.submit();
    if (formState.isValid) {
      void save();
    }
  };
  return { formState, isSaving, handleSubmit };
}
