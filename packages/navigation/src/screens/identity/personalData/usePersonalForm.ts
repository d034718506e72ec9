import type { PersonalDataValue } from "../accountData";
import { type DataFormOptions, useDataForm } from "../forms";
import { PersonalFormState } from "./PersonalFormState";

export type PersonalFormProps = DataFormOptions<PersonalDataValue>;

export function usePersonalForm({ typed, ...options }: PersonalFormProps) {
  const { state } = options;
  const { formState, save, isSaving } = useDataForm({
    ...options,
    createForm: () => new PersonalFormState(typed),
    getSaved: () => state.personalData?.data,
    save: (value: PersonalDataValue) => state.savePersonalData(value),
  });
  const handleSubmit = () => {
    formState.submit();
    if (formState.isValid) {
      void save();
    }
  };
  return { formState, isSaving, handleSubmit };
}
