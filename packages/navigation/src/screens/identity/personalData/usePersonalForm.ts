/*
 * Connects `PersonalFormState` to the shared form hook, which gets the saved personal data and the
 * method that stores it.
 */
import type { PersonalDataValue } from "../accountData";
import { type AccountDataFormOptions, useAccountDataForm } from "../forms";
import { PersonalFormState } from "./PersonalFormState";

export type PersonalFormProps = AccountDataFormOptions<PersonalDataValue>;

export function usePersonalForm({ typed, onSaved }: PersonalFormProps) {
  const { formState, save, isSaving } = useAccountDataForm({
    createForm: () => new PersonalFormState(typed),
    getSaved: ({ personalData }) => personalData?.data,
    save: (state, value: PersonalDataValue) => state.savePersonalData(value),
    onSaved,
  });
  // `submit` must come first: until then there are no errors, and `isValid` would be true even for
  // an empty form.
  const handleSubmit = () => {
    formState.submit();
    if (formState.isValid) {
      void save();
    }
  };
  return { formState, isSaving, handleSubmit };
}
