import { useKeepTyped } from "../../../helpers";
import type { AddressDataValue } from "../accountData";
import { useDataForm, useSaveData } from "../forms";
import type { AccountVerificationBindingState } from "../verification";
import { AddressFormState } from "./AddressFormState";

interface Props {
  state: AccountVerificationBindingState;
  /** What the user left in the other layout, and what he leaves to it. */
  typed?: Partial<AddressDataValue>;
  keep: (typed: Partial<AddressDataValue>) => void;
  onSaved: () => void;
}

/** Outlasts the choice of a country, for which another view takes the form's place. */
export function useAddressForm({ state, typed, keep, onSaved }: Props) {
  const getSaved = () => state.addressData?.data;
  const formState = useDataForm(() => new AddressFormState(typed), getSaved());
  useKeepTyped(() => keep(formState.typed));
  const [save, isSaving] = useSaveData({
    state,
    form: formState,
    getSaved,
    save: (value) => state.saveAddressData(value),
    onSaved,
  });
  return { formState, isSaving, handleSubmit: () => void save() };
}
