import type { AddressDataValue } from "../accountData";
import { type DataFormOptions, useDataForm } from "../forms";
import { AddressFormState } from "./AddressFormState";

export function useAddressForm({ typed, ...options }: DataFormOptions<AddressDataValue>) {
  const { state } = options;
  const { save, ...form } = useDataForm({
    ...options,
    createForm: () => new AddressFormState(typed),
    getSaved: () => state.addressData?.data,
    save: (value: AddressDataValue) => state.saveAddressData(value),
  });
  return { ...form, handleSubmit: () => void save() };
}
