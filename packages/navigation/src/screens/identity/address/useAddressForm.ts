/*
 * Connects the shared account data form to the address: how to create its state, where the saved
 * address is found, and how to save it.
 */
import type { AddressDataValue } from "../accountData";
import { type AccountDataFormOptions, useAccountDataForm } from "../forms";
import { AddressFormState } from "./AddressFormState";

export function useAddressForm({ typed, onSaved }: AccountDataFormOptions<AddressDataValue>) {
  const { save, ...form } = useAccountDataForm({
    createForm: () => new AddressFormState(typed),
    // Undefined until an address has been saved.
    getSaved: ({ addressData }) => addressData?.data,
    save: (state, value: AddressDataValue) => state.saveAddressData(value),
    onSaved,
  });
  return { ...form, handleSubmit: () => void save() };
}
