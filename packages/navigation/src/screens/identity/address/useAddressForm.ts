import type { AddressDataValue } from "../accountData";
import { type DataFormOptions, useDataForm } from "../forms";
import { AddressFormState } from "./AddressFormState";

export function useAddressForm({ typed, onSaved }: DataFormOptions<AddressDataValue>) {
  const { save, ...form } = useDataForm({
    createForm: () => new AddressFormState(typed),
    getSaved: ({ addressData }) => addressData?.data,
    save: (state, value: AddressDataValue) => state.saveAddressData(value),
    onSaved,
  });
  return { ...form, handleSubmit: () => void save() };
}
